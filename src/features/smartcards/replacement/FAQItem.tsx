import { useState } from 'react';
import { BodyText } from '@/components/text/presets';
import { Caret } from '@/theme/icons/controls';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';

interface FAQItemProps {
  title: string;
  content: string;
}

/** A question that shows its answer when it is pressed. */
export const FAQItem = ({ title, content }: FAQItemProps) => {
  const { secondary } = useTheme().semantic.icon;
  const [isExpanded, setIsExpanded] = useState(false);
  return (
    <Item role="button" aria-expanded={isExpanded} onPress={() => setIsExpanded(!isExpanded)}>
      <Row>
        <Title>{title}</Title>
        <Direction $isUp={isExpanded}>
          <Caret width={24} height={24} color={secondary} />
        </Direction>
      </Row>
      {isExpanded && <BodyText>{content}</BodyText>}
    </Item>
  );
};

const Item = styled.Pressable(({ theme }) => ({
  gap: theme.margins.sm,
  paddingVertical: theme.paddings.md,
  borderBottomWidth: 1,
  borderColor: theme.semantic.border.primary,
}));

const Row = styled.View(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: theme.margins.sm,
}));

const Direction = styled.View<{ $isUp: boolean }>(({ $isUp }) => ({
  transform: [{ rotate: $isUp ? '-90deg' : '90deg' }],
}));

const Title = styled(BodyText)({ flex: 1, fontWeight: 600 });
