import type { ComponentType } from 'react';
import { BodyText } from '@/components/text/presets';
import { styled } from '@/theme/styled';

interface Sign {
  readonly Icon: ComponentType<{ width: number; height: number }>;
  readonly text: string;
}

export const Legend = ({ text, signs }: { text: string; signs: readonly Sign[] }) => (
  <>
    <BodyText>{text}</BodyText>
    {signs.map(({ Icon, text: meaning }) => (
      <Row key={meaning}>
        <Icon width={30} height={30} />
        <Meaning>{meaning}</Meaning>
      </Row>
    ))}
  </>
);

const Row = styled.View(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: theme.margins.sm,
}));

const Meaning = styled(BodyText)({ flex: 1 });
