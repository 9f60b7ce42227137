import { TransparentButton } from '@/components/buttons/TransparentButton';
import { ActionModal } from '@/components/modals/ActionModal';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { Delete } from '@/theme/icons/controls';
import { useTheme } from '@/theme/ThemeProvider';

interface DeleteAlertProps {
  origin?: string;
  destination?: string;
  /** Whether an alert is being deleted, this or another. */
  isDeleting: boolean;
  onDelete: () => void;
}

export const DeleteAlert = ({ origin, destination, isDeleting, onDelete }: DeleteAlertProps) => {
  const formatMessage = useFormatMessage();
  const { text } = useTheme().semantic;
  return (
    <ActionModal
      accessibilityRole="button"
      accessibilityLabel={formatMessage('manageAlert.deleteAlert.sr')}
      text={formatMessage('manageAlert.deleteMessage', { origin, destination })}
      rightButton={formatMessage('manageAlert.delete')}
      loading={isDeleting}
      onAgree={isDeleting ? undefined : onDelete}
    >
      <TransparentButton
        icon={Delete}
        labelColor={text.negative}
        paddingHorizontal={0}
        loading={isDeleting}
        disabled={isDeleting}
      >
        {formatMessage('manageAlert.deleteAlert')}
      </TransparentButton>
    </ActionModal>
  );
};
