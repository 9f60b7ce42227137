import { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { FaultFormScreen } from '../FaultFormScreen';
import type { FaultStepProps } from '../reportFaultParameters';
import { useEntered, useFaultStep } from '../useFaultStep';
import { JourneyForm } from './JourneyForm';
import type { JourneySearch } from './JourneySearch';

/** Asks on which train the fault is. */
export const Journey = (props: FaultStepProps) => {
  const formatMessage = useFormatMessage();
  const { isEdit, frame, backToReview, goOn } = useFaultStep(props);
  const { journey: found } = props.route.params;
  const [journey, setJourney] = useEntered<JourneySearch>(found, found ?? {});
  const { from, to, train } = journey;

  const proceed = () =>
    goOn(
      Routes.REPORT_FAULT_COACH,
      {
        origin: train?.origin ?? '',
        destination: train?.destination ?? '',
        departureStation: from?.name ?? '',
        arrivalStation: to?.name ?? '',
        scheduledDepartureDate: train?.departureDate ?? '',
        scheduledDepartureTime: train?.departureTime ?? '',
      },
      { journey },
    );

  return (
    <FaultFormScreen
      {...frame}
      title={formatMessage('faultJourneyScreen.screenTitle')}
      isIncomplete={!train}
      buttonLabel={isEdit ? formatMessage('faultJourneyScreen.saveButton.label.sr') : undefined}
      onGoBack={backToReview}
      onNext={proceed}
    >
      <JourneyForm journey={journey} onChange={setJourney} />
    </FaultFormScreen>
  );
};
