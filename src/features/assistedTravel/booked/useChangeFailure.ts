import { useRef } from 'react';
import type { MessageId } from '@/i18n/dictionary';
import { useFailureText } from '@/i18n/useFailureText';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { showSystemAlert } from '@/platform/systemAlert';
import { isRefused, wasOffline } from '@/services/gateway/gatewayError';

/** Explains why something was not changed, or, with `unknown`, that it may have been. */
export const useChangeFailure = (unknown: MessageId = 'assistedTravel.unknown') => {
  const formatMessage = useFormatMessage();
  const getFailureText = useFailureText();
  const isUnknown = useRef(false);
  return (failure: unknown) => {
    // Without a connection, what an earlier press has done is as unknown as before.
    isUnknown.current = !isRefused(failure) && (isUnknown.current || !wasOffline(failure));
    const reason = getFailureText(failure instanceof Error ? failure.message : undefined);
    showSystemAlert(
      formatMessage('api.error.title'),
      isUnknown.current ? `${reason}. ${formatMessage(unknown)}` : reason,
    );
  };
};
