import { type ReactNode, useState } from 'react';
import { SecondaryText } from '@/components/text/presets';
import type { MessageId } from '@/i18n/dictionary';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { QuestionCircleEmpty } from '@/theme/icons/alerts';
import { Caret } from '@/theme/icons/controls';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';

interface ExampleHintProps {
  question: MessageId;
  /** The picture that answers the question. */
  children: ReactNode;
}

/** Shows, on request, where a number stands on a ticket or card. */
export const ExampleHint = ({ question, children }: ExampleHintProps) => {
  const { icon } = useTheme().semantic;
  const [isOpen, setIsOpen] = useState(false);
  const Icon = isOpen ? CaretUp : QuestionCircleEmpty;
  return (
    <>
      <Toggle
        role="button"
        aria-expanded={isOpen}
        hitSlop={15}
        onPress={() => setIsOpen((before) => !before)}
      >
        <Question>{useFormatMessage()(question)}</Question>
        <Icon width={20} height={20} color={icon.secondary} />
      </Toggle>
      {isOpen && <Answer>{children}</Answer>}
    </>
  );
};

const Toggle = styled.Pressable(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: theme.margins.sm,
  paddingVertical: theme.paddings.xs,
}));

const Answer = styled.View(({ theme }) => ({ marginBottom: theme.margins.sm }));

const Question = styled(SecondaryText)({ flexShrink: 1 });

const CaretUp = styled(Caret)({ transform: [{ rotate: '-90deg' }] });
