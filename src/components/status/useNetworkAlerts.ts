import { useCallback } from 'react';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { showSystemAlert } from '@/platform/systemAlert';

export const useNetworkAlerts = () => {
  const formatMessage = useFormatMessage();

  const showCheckYourNetworkAlert = useCallback(
    () =>
      showSystemAlert(
        formatMessage('common.errors.alert.network.title'),
        formatMessage('common.errors.alert.network.text'),
        undefined,
        // It may lie over a ticket: a press anywhere else closes it, too.
        () => {},
      ),
    [formatMessage],
  );

  return { showCheckYourNetworkAlert };
};
