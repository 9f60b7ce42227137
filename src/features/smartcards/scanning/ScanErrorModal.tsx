/*
 * Fills WarningModal with the translated texts for a failed scan. The caller's props are spread
 * last, so besides visibility and the dismiss handler they can replace each of these defaults.
 */
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { WarningModal, type WarningModalProps } from './WarningModal';

/** Says how to hold the card after a failed scan. */
export const ScanErrorModal = (props: WarningModalProps) => {
  const formatMessage = useFormatMessage();
  return (
    <WarningModal
      isWarningIconVisible
      textAlign="left"
      title={formatMessage('ticketsScreen.viewAndLoad.scanError.title')}
      text={formatMessage('ticketsScreen.viewAndLoad.scanError.message')}
      dismissText={formatMessage('ticketsScreen.viewAndLoad.scanError.cta.dismiss')}
      {...props}
    />
  );
};
