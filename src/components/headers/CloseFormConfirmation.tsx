import { ActionModal } from '@/components/modals/ActionModal';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { Cross } from '@/theme/icons/controls';

/** The close button of a form, for `rightItem` of `ProgressNavigationHeader`. */
export const CloseFormConfirmation = ({ onConfirm }: { onConfirm?: () => void }) => {
  const formatMessage = useFormatMessage();
  return (
    <ActionModal
      position="top"
      equalButtons={false}
      accessibilityRole="button"
      accessibilityLabel={formatMessage('closeFormConfirmation.cross.sr')}
      text={formatMessage('closeFormConfirmation.modal.label')}
      rightButton={formatMessage('closeFormConfirmation.modal.confirm')}
      onAgree={onConfirm}
    >
      <Cross width={29} height={29} />
    </ActionModal>
  );
};
