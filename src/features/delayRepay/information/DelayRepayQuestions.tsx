import { useState } from 'react';
import { HTMLRenderer } from '@/components/layout/HTMLRenderer';
import { BoldText } from '@/components/text/presets';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { Caret } from '@/theme/icons/controls';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';

const questions = [1, 2, 3, 4, 5, 6] as const;

/** Frequent questions; at most one shows its answer. */
export const DelayRepayQuestions = () => {
  const formatMessage = useFormatMessage();
  const { fontSizes, semantic } = useTheme();
  const { icon, text } = semantic;
  const [open, setOpen] = useState<number>();
  return questions.map((question) => {
    const isOpen = question === open;
    const Icon = isOpen ? CaretUp : CaretDown;
    return (
      <Entry key={question}>
        <Question
          role="button"
          aria-expanded={isOpen}
          onPress={() => setOpen(isOpen ? undefined : question)}
        >
          <Title>{formatMessage(`drInformation.faq.${question}.title`)}</Title>
          <Icon width={16} height={16} color={icon.secondary} />
        </Question>
        {isOpen && (
          <HTMLRenderer
            source={formatMessage(`drInformation.faq.${question}.content`)}
            baseFontStyle={{ color: text.primary, fontSize: fontSizes.md, lineHeight: 22 }}
          />
        )}
      </Entry>
    );
  });
};

const Entry = styled.View(({ theme }) => ({
  paddingBottom: theme.paddings.sm,
  borderBottomWidth: 1,
  borderBottomColor: theme.semantic.border.primary,
}));

const Question = styled.Pressable(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: theme.margins.sm,
  minHeight: 48,
  paddingVertical: theme.paddings.sm,
}));

const Title = styled(BoldText)({ flex: 1 });

const CaretDown = styled(Caret)({ transform: [{ rotate: '90deg' }] });
const CaretUp = styled(Caret)({ transform: [{ rotate: '-90deg' }] });
