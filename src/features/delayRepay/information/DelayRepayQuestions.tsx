import { useState } from 'react';
import { InformationText } from '@/components/layout/InformationSection';
import { BoldText } from '@/components/text/presets';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { Caret } from '@/theme/icons/controls';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';

const questions = [1, 2, 3, 4, 5, 6] as const;

/** Frequent questions; at most one shows its answer. */
export const DelayRepayQuestions = () => {
  const formatMessage = useFormatMessage();
  const { icon } = useTheme().semantic;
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
          <InformationText>
            {formatMessage(`drInformation.faq.${question}.content`)}
          </InformationText>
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
}));

const Title = styled(BoldText)({ flex: 1 });

const CaretDown = styled(Caret)({ transform: [{ rotate: '90deg' }] });
const CaretUp = styled(Caret)({ transform: [{ rotate: '-90deg' }] });
