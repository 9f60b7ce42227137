import { ActionModal } from '@/components/modals/ActionModal';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { Cross } from '@/theme/icons/controls';

/** The cross of the screens on which a railcard is bought. */
export const CloseRailcards = ({ onClose }: { onClose: () => void }) => (
  <ActionModal
    modalType="CloseDRC"
    accessibilityRole="button"
    accessibilityLabel={useFormatMessage()('drc.close.sr')}
    onAgree={onClose}
  >
    <Cross width={29} height={29} />
  </ActionModal>
);
