import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { FormStep } from '@/components/forms/FormStep';
import { useFormDraft } from '@/components/forms/useFormDraft';
import { useNoWayBack } from '@/components/forms/useNoWayBack';
import { useRedrawAfterAMinute } from '@/components/status/useRedrawAfterAMinute';
import { SecondaryText } from '@/components/text/presets';
import { PASSENGER_ASSIST_MIN_HOURS_AHEAD } from '@/config/assistedTravel';
import { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { type AssistBookingParameters, bookingFlow } from '../assistanceParameters';
import { EarlyJourneyError } from '../checkout/EarlyJourneyError';
import { getStart } from '../journeys/legTimes';
import { leaveAssistanceForm } from '../steps/useAssistStep';
import { EditableJourneyCard } from '../summary/EditableJourneyCard';
import { ProfileBreakdown } from '../summary/ProfileBreakdown';
import { useSubmitBooking } from './useSubmitBooking';

type ConfirmationProps = NativeStackScreenProps<
  AssistBookingParameters,
  typeof Routes.ASSIST_BOOKING_CONFIRMATION
>;

const HOUR = 3_600_000;

/** All answers, before help is booked. */
export const Confirmation = (props: ConfirmationProps) => {
  const {
    step,
    outwardJourney = [],
    returnJourney = [],
    shouldSaveProfile,
  } = props.route.params ?? {};
  const formatMessage = useFormatMessage();
  useRedrawAfterAMinute();
  const { draft: profile = {}, edit } = useFormDraft(props, bookingFlow);
  const { submit, isSending } = useSubmitBooking({
    profile,
    outwardJourney,
    returnJourney,
    shouldSaveProfile,
  });

  useNoWayBack(isSending);
  const editUnlessSending = (question: keyof AssistBookingParameters) => () => {
    if (!isSending) {
      edit(question);
    }
  };

  const departure = getStart(outwardJourney).time?.getTimestamp();
  const isEarly =
    departure !== undefined && departure < Date.now() + PASSENGER_ASSIST_MIN_HOURS_AHEAD * HOUR;

  return (
    <FormStep
      title={formatMessage('confirmationScreen.heading')}
      progress={Math.min(step ?? 1, 1)}
      onClose={() => leaveAssistanceForm()}
      button={
        <PrimaryButton
          accessibilityLabel={formatMessage('confirmationScreen.submitButton.label.sr')}
          disabled={isSending}
          loading={isSending}
          onPress={submit}
        >
          {formatMessage('confirmationScreen.submitButton.label')}
        </PrimaryButton>
      }
    >
      <ProfileBreakdown
        profile={profile}
        onEditDetailsPress={editUnlessSending(Routes.ASSIST_BOOKING_CUSTOMER_DETAILS)}
        onEditLocationPress={editUnlessSending(Routes.ASSIST_BOOKING_CHOOSE_POINTS)}
        onEditReasonPress={editUnlessSending(Routes.ASSIST_BOOKING_REASON)}
        onEditContactPress={editUnlessSending(Routes.ASSIST_BOOKING_CONTACT_PREFERENCES)}
      />
      <EditableJourneyCard
        title={formatMessage('confirmationScreen.outwardCard.title')}
        journey={outwardJourney}
        noReturn={returnJourney.length === 0}
        onEdit={editUnlessSending(Routes.ASSIST_BOOKING_OUTWARD_DETAILS)}
      >
        <EarlyJourneyError showEarlyJourneyError={isEarly} />
      </EditableJourneyCard>
      <EditableJourneyCard
        title={formatMessage('confirmationScreen.returnCard.title')}
        journey={returnJourney}
        onEdit={editUnlessSending(Routes.ASSIST_BOOKING_RETURN_DETAILS)}
      />
      <SecondaryText>{formatMessage('journeyPlaner.passengerAssistAttention')}</SecondaryText>
      <SecondaryText>{formatMessage('confirmationScreen.privacyPolicy')}</SecondaryText>
    </FormStep>
  );
};
