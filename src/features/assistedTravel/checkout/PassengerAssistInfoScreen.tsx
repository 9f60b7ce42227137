import { InformationPage } from '@/components/layout/InformationPage';
import { PassengerAssistanceInfo } from '@/features/live/PassengerAssistanceInfo';
import { useFormatMessage } from '@/i18n/useFormatMessage';

export const PassengerAssistInfoScreen = () => (
  <InformationPage title={useFormatMessage()('passengerAssistInfo.title')}>
    <PassengerAssistanceInfo />
  </InformationPage>
);
