import { useFailureText } from '@/i18n/useFailureText';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { showSystemAlert } from '@/platform/systemAlert';

/** Shows an alert that explains a failed request, by its error code. */
export const useFailureAlert = () => {
  const formatMessage = useFormatMessage();
  const getFailureText = useFailureText();
  return (code: string) => showSystemAlert(formatMessage('api.error.title'), getFailureText(code));
};
