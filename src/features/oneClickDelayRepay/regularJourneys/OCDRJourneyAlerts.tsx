import { useState } from 'react';
import { FormCheckboxInput } from '@/components/forms/FormCheckboxInput';
import type { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { OneClickStep } from '../OneClickStep';
import type { RegularJourneyScreenProps } from '../oneClickParameters';
import { useSaveJourney } from './useSaveJourney';

type Props = RegularJourneyScreenProps<typeof Routes.OCDR_JOURNEY_ALERTS>;

/** Whether the customer also wants to hear of delays as they happen. Then the journey is stored. */
export const OCDRJourneyAlerts = ({ route }: Props) => {
  const formatMessage = useFormatMessage();
  const [hasAlert, setHasAlert] = useState(false);
  const [isWithStations, setIsWithStations] = useState(false);
  const { run: save, isRunning } = useSaveJourney(route.params);

  const chooseAlert = (isChosen: boolean) => {
    setHasAlert(isChosen);
    setIsWithStations(isChosen && isWithStations);
  };
  return (
    <OneClickStep
      title={formatMessage('oneClickDR.journeyAlerts.title')}
      heading={formatMessage('oneClickDR.journeyAlerts.subTitle')}
      buttonLabel={formatMessage('oneClickDR.days.next')}
      isBusy={isRunning}
      onNext={() => save({ hasAlert, isWithStations })}
    >
      <FormCheckboxInput
        label={formatMessage('oneClickDR.journeyAlerts.journeyAlertItem')}
        value={hasAlert}
        onValueChange={chooseAlert}
      />
      <FormCheckboxInput
        label={formatMessage('oneClickDR.journeyAlerts.facilityAlertItem')}
        value={isWithStations}
        disabled={!hasAlert}
        onValueChange={setIsWithStations}
      />
    </OneClickStep>
  );
};
