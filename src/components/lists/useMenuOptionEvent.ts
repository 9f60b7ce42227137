import { useFormatMessage } from '@/i18n/useFormatMessage';
import { mixpanelTrackEvent } from '@/services/telemetry/useMixpanel';

/** Returns a function that records which option of the menu the customer has chosen. */
export const useMenuOptionEvent = () => {
  const formatMessage = useFormatMessage();
  return (optionName: string) =>
    mixpanelTrackEvent(formatMessage('mixpanel.menuOption', { optionName }));
};
