import { useFailureText } from '@/i18n/useFailureText';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { showSystemAlert } from '@/platform/systemAlert';

/** Tells the customer what became of a request, by the code it failed with. */
export const useFailureAlert = () => {
  const formatMessage = useFormatMessage();
  const getFailureText = useFailureText();
  return (code: string) => showSystemAlert(formatMessage('api.error.title'), getFailureText(code));
};
