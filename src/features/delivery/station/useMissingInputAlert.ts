import type { MessageId } from '@/i18n/dictionary';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { showSystemAlert } from '@/platform/systemAlert';

/** Names an input that the checkout needs and the customer has not given. */
export const useMissingInputAlert = () => {
  const formatMessage = useFormatMessage();
  return (name: MessageId) =>
    showSystemAlert(
      formatMessage('forms.alert.validationErrorTitle'),
      formatMessage('forms.alert.validationErrorMessage', { inputs: formatMessage(name) }),
      [{ text: formatMessage('forms.alert.ok') }],
    );
};
