import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { FormStep } from '@/components/forms/FormStep';
import { useFormDraft } from '@/components/forms/useFormDraft';
import { BannerComponent } from '@/components/status/BannerComponent';
import { PASSENGER_ASSIST_MIN_HOURS_AHEAD } from '@/config/assistedTravel';
import { BannerState } from '@/config/home';
import { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { shallowEqual, useSelector } from '@/store/hooks';
import { type AssistBookingParameters, bookingFlow } from '../assistanceParameters';
import { getTravelAssistSelectedDays } from '../assistedTravelSlice';
import { leaveAssistanceForm } from '../steps/useAssistStep';
import { JourneyForm } from './JourneyForm';
import { startWithLegs, startWithPrevious } from './journeyStart';
import { useChosenTrain } from './useChosenTrain';

type OutwardDetailsProps = NativeStackScreenProps<
  AssistBookingParameters,
  typeof Routes.ASSIST_BOOKING_OUTWARD_DETAILS
>;

const Question = (props: OutwardDetailsProps) => {
  const formatMessage = useFormatMessage();
  const { isEdit, goOn } = useFormDraft(props, bookingFlow);
  const { selectedDay } = useSelector(getTravelAssistSelectedDays, shallowEqual);
  const {
    step,
    outwardJourney,
    returnJourney = [],
    selectedJourney,
    hasNotFoundService,
    isTooEarlyService,
  } = props.route.params ?? {};
  const { choice, isChosen, isConverting, proceed } = useChosenTrain({
    isReturn: false,
    otherJourney: returnJourney,
    useJourneyTimeFallback: true,
    onConverted: (legs) =>
      goOn(Routes.ASSIST_BOOKING_RETURN_JOURNEY, undefined, {
        outwardJourney: legs,
        ...(!isEdit && { returnJourney: [] }),
      }),
  });

  return (
    <FormStep
      title={formatMessage('outwardDetailsScreen.heading')}
      progress={step}
      onClose={leaveAssistanceForm}
      isEdit={isEdit}
      isIncomplete={!isChosen}
      isBusy={isConverting}
      onNext={proceed}
    >
      {isTooEarlyService && (
        <BannerComponent
          state={BannerState.WARNING}
          title={formatMessage('outwardDetailsScreen.tooEarlyPreviousJourneys', {
            num: PASSENGER_ASSIST_MIN_HOURS_AHEAD,
          })}
          withoutMarginBottom
        />
      )}
      {hasNotFoundService && (
        <BannerComponent
          state={BannerState.WARNING}
          title={formatMessage('outwardDetailsScreen.noPreviousJourneys')}
          withoutMarginBottom
        />
      )}
      <JourneyForm
        {...choice}
        initialState={
          outwardJourney?.length
            ? startWithLegs(outwardJourney)
            : startWithPrevious(selectedDay, selectedJourney)
        }
      />
    </FormStep>
  );
};

/** With which train the passenger travels. Asks anew once the review has changed the train. */
export const OutwardDetails = (props: OutwardDetailsProps) => (
  <Question key={JSON.stringify(props.route.params?.outwardJourney)} {...props} />
);
