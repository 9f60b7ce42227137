import { ActionModal } from '@/components/modals/ActionModal';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { Cross } from '@/theme/icons/controls';

/** The close button of a form, for `rightItem` of `ProgressNavigationHeader`. */
export const CloseFormConfirmation = ({ onConfirm }: { onConfirm?: () => void }) => {
  const formatMessage = useFormatMessage();
  const question = formatMessage('closeFormConfirmation.modal.label');

  return (
    <ActionModal
      position="top"
      equalButtons={false}
      accessibilityLabel={question}
      text={question}
      rightButton={formatMessage('closeFormConfirmation.modal.confirm')}
      onAgree={onConfirm}
    >
      <Cross
        width={29}
        height={29}
        role="button"
        aria-label={formatMessage('closeFormConfirmation.cross.sr')}
      />
    </ActionModal>
  );
};
