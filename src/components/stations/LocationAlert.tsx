/*
 * Wraps an error modal with two ways out: the primary button closes it and opens the phone's
 * settings for the app, the other one just closes it. It keeps no state, so the parent must turn
 * `isVisible` off in `onClose`.
 */
import { ErrorModal } from '@/components/modals/ErrorModal';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { openAppSettings } from '@/platform/system';

/** Says that the phone's position is not available, and links to the phone's settings. */
export const LocationAlert = ({
  isVisible,
  onClose,
}: {
  isVisible: boolean;
  onClose: () => void;
}) => {
  const formatMessage = useFormatMessage();
  return (
    <ErrorModal
      isVisible={isVisible}
      showWarningIcon
      title={formatMessage('stationSelector.locationAlert.title')}
      text={formatMessage('stationSelector.locationAlert.description')}
      primaryTitle={formatMessage('stationSelector.locationAlert.button.goToSettings')}
      onPrimaryPress={() => {
        // Closes before the app hands over to the settings, so that the alert is not left open
        // behind them.
        onClose();
        openAppSettings();
      }}
      dismissTitle={formatMessage('stationSelector.locationAlert.button.cancel')}
      onDismiss={onClose}
    />
  );
};
