import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { FormStep } from '@/components/forms/FormStep';
import { useFormDraft } from '@/components/forms/useFormDraft';
import { BannerComponent } from '@/components/status/BannerComponent';
import { SecondaryText } from '@/components/text/presets';
import { BannerState } from '@/config/home';
import { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { shallowEqual, useSelector } from '@/store/hooks';
import { type AssistBookingParameters, bookingFlow } from '../assistanceParameters';
import { getTravelAssistSelectedDays } from '../assistedTravelSlice';
import { leaveAssistanceForm } from '../steps/useAssistStep';
import { JourneyForm } from './JourneyForm';
import { startReversed, startWithLegs, startWithPrevious } from './journeyStart';
import { useChosenTrain } from './useChosenTrain';

type ReturnDetailsProps = NativeStackScreenProps<
  AssistBookingParameters,
  typeof Routes.ASSIST_BOOKING_RETURN_DETAILS
>;

const Question = (props: ReturnDetailsProps) => {
  const formatMessage = useFormatMessage();
  const { isEdit, goOn } = useFormDraft(props, bookingFlow);
  const { returnSelectedDay } = useSelector(getTravelAssistSelectedDays, shallowEqual);
  const { step, outwardJourney, returnJourney, selectedJourney, hasNotFoundService } =
    props.route.params ?? {};
  const { choice, isChosen, isConverting, proceed } = useChosenTrain({
    isReturn: true,
    otherJourney: outwardJourney,
    onConverted: (legs) =>
      goOn(Routes.ASSIST_BOOKING_CONTACT_PREFERENCES, undefined, { returnJourney: legs }),
  });

  const getInitialState = () => {
    if (returnJourney?.length) {
      return startWithLegs(returnJourney);
    }
    return selectedJourney
      ? startWithPrevious(returnSelectedDay, selectedJourney)
      : startReversed(returnSelectedDay, outwardJourney);
  };
  return (
    <FormStep
      title={formatMessage('returnDetailsScreen.heading')}
      progress={step}
      onClose={leaveAssistanceForm}
      isEdit={isEdit}
      isIncomplete={!isChosen}
      isBusy={isConverting}
      onNext={proceed}
    >
      {hasNotFoundService && (
        <BannerComponent
          state={BannerState.WARNING}
          title={formatMessage('returnDetailsScreen.noPreviousJourneys')}
          withoutMarginBottom
        />
      )}
      <JourneyForm {...choice} initialState={getInitialState()} bookingInformation={false} />
      <SecondaryText>{formatMessage('journeyPlaner.passengerAssistAttention')}</SecondaryText>
    </FormStep>
  );
};

/** With which train the passenger comes back. Asks anew once the review has changed the train. */
export const ReturnDetails = (props: ReturnDetailsProps) => (
  <Question key={JSON.stringify(props.route.params?.returnJourney)} {...props} />
);
