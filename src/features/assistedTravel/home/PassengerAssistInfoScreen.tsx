import { Screen } from '@/components/layout/Screen';
import { PassengerAssistanceInfo } from '@/components/stations/PassengerAssistanceInfo';
import { useFormatMessage } from '@/i18n/useFormatMessage';

export const PassengerAssistInfoScreen = () => (
  <Screen title={useFormatMessage()('passengerAssistInfo.title')}>
    <PassengerAssistanceInfo />
  </Screen>
);
