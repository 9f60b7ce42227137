/*
 * Offers the two changes to a booking, cancelling and amending, side by side. Amending calls its
 * handler at once, while cancelling first asks in a modal and calls its handler on agreement.
 */
import { TransparentButton } from '@/components/buttons/TransparentButton';
import { ActionModal } from '@/components/modals/ActionModal';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { Delete } from '@/theme/icons/controls';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';

interface RequestActionsProps {
  onCancel: () => void;
  onAmend: () => void;
}

/** What can still be done with a booking. */
export const RequestActions = ({ onCancel, onAmend }: RequestActionsProps) => {
  const formatMessage = useFormatMessage();
  const { text } = useTheme().semantic;
  // The delete button has no handler of its own, because the modal wrapped around it is what opens
  // the question. That is also why the role and the spoken label are set on the modal and not on
  // the button.
  return (
    <Row>
      <ActionModal
        accessibilityRole="button"
        accessibilityLabel={formatMessage('assistRequestScreen.deleteButton.label.sr')}
        text={formatMessage('assistRequestScreen.deleteModal.text')}
        rightButton={formatMessage('assistRequestScreen.deleteModal.rightButton')}
        onAgree={onCancel}
      >
        <TransparentButton
          icon={Delete}
          iconSize={16}
          labelColor={text.negative}
          paddingHorizontal={0}
        >
          {formatMessage('assistRequestScreen.deleteButton.label')}
        </TransparentButton>
      </ActionModal>
      <TransparentButton
        paddingHorizontal={0}
        accessibilityLabel={formatMessage('assistRequestScreen.editButton.label.sr')}
        onPress={onAmend}
      >
        {formatMessage('assistRequestScreen.editButton.label')}
      </TransparentButton>
    </Row>
  );
};

/**
 * Lets the second button move to a new line when large text leaves no room for both.
 */
const Row = styled.View(({ theme }) => ({
  flexDirection: 'row',
  flexWrap: 'wrap',
  justifyContent: 'space-between',
  gap: theme.margins.md,
}));
