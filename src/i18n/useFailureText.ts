import { useCallback } from 'react';
import { Config } from '@/config/Config';
import { asMessageId } from './formatMessage';
import { useFormatMessage } from './useFormatMessage';

/** The text that tells a failure, by its code; codes without a text read as an unknown error. */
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
