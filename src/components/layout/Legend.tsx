import type { ComponentType } from 'react';
import { BaseText } from '@/components/text/BaseText';
import { styled } from '@/theme/styled';

interface Sign {
  readonly Icon: ComponentType<{ width: number; height: number }>;
  readonly text: string;
}

export const Legend = ({ text, signs }: { text: string; signs: readonly Sign[] }) => (
  <>
    <Text>{text}</Text>
    {signs.map(({ Icon, text: meaning }) => (
      <Row key={meaning}>
        <Icon width={30} height={30} />
        <Meaning>{meaning}</Meaning>
      </Row>
    ))}
  </>
);

const Text = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.md,
}));

const Row = styled.View(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: theme.margins.sm,
}));

const Meaning = styled(Text)({ flex: 1 });
