import { useFailureText } from '@/i18n/useFailureText';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { showSystemAlert } from '@/platform/systemAlert';
import { isRefused } from '@/services/gateway/gatewayError';

/** Explains why a booking was not changed, or that this is not known. */
export const useChangeFailure = () => {
  const formatMessage = useFormatMessage();
  const getFailureText = useFailureText();
  return (failure: unknown) => {
    const reason = getFailureText(failure instanceof Error ? failure.message : undefined);
    showSystemAlert(
      formatMessage('api.error.title'),
      isRefused(failure) ? reason : `${reason}. ${formatMessage('assistedTravel.unknown')}`,
    );
  };
};
