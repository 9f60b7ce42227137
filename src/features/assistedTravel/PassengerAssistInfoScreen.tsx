import { PassengerAssistanceInfo } from '@/features/live/PassengerAssistanceInfo';
import { InformationPage } from '@/features/menu/InformationPage';
import { useFormatMessage } from '@/i18n/useFormatMessage';

export const PassengerAssistInfoScreen = () => (
  <InformationPage title={useFormatMessage()('passengerAssistInfo.title')}>
    <PassengerAssistanceInfo />
  </InformationPage>
);
