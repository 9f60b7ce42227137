import { Screen, type ScreenProps } from '@/components/layout/Screen';
import { useFormatMessage } from '@/i18n/useFormatMessage';

/** The frame of the screens about alerts that are not forms. */
export const AlertsPage = (page: ScreenProps) => {
  const formatMessage = useFormatMessage();
  return (
    <Screen
      titleSRLabel={formatMessage('journeyAlerts.sr.title')}
      goBackSRLabel={formatMessage('journeyAlerts.sr.goBack')}
      gap="md"
      {...page}
    />
  );
};
