import { useCallback } from 'react';
import { Config } from '@/config/Config';
import { asMessageId } from './formatMessage';
import { useFormatMessage } from './useFormatMessage';

/** Returns the text for a failed request, by its error code; unknown codes get a general text. */
export const useFailureText = () => {
  const formatMessage = useFormatMessage();
  return useCallback(
    (code?: string) =>
      formatMessage(
        asMessageId(`api.error.${code}`),
        { phone: Config.customerServicePhoneNumber },
        formatMessage('api.error.unknown'),
      ),
    [formatMessage],
  );
};
