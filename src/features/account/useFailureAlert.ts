import { Config } from '@/config/Config';
import { asMessageId } from '@/i18n/formatMessage';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { showSystemAlert } from '@/platform/systemAlert';

/** Tells the customer what became of a request, by the code it failed with. */
export const useFailureAlert = () => {
  const formatMessage = useFormatMessage();
  return (code: string) =>
    showSystemAlert(
      formatMessage('api.error.title'),
      formatMessage(
        asMessageId(`api.error.${code}`),
        { phone: Config.customerServicePhoneNumber },
        formatMessage('api.error.unknown'),
      ),
    );
};
