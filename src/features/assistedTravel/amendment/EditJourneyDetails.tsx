import { useNavigation } from '@react-navigation/native';
import { SaveButton } from '@/components/buttons/SaveButton';
import { useKeptRecord } from '@/components/forms/useKeptRecord';
import { Screen } from '@/components/layout/Screen';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { useSession } from '@/services/session/useSession';
import type { AssistedTravelRequest } from '../assistanceRecords';
import { MissingBooking } from '../booked/MissingBooking';
import { useAssistedBooking } from '../booked/useAssistedBooking';
import { useChangeTask } from '../booked/useChangeTask';
import { JourneyForm } from '../journeys/JourneyForm';
import { startWithLegs } from '../journeys/journeyStart';
import { useChosenTrain } from '../journeys/useChosenTrain';
import { useEditAssistedBooking } from './useEditAssistedBooking';

interface AmendedJourney {
  isReturn: boolean;
}

const Form = ({ booking, isReturn }: AmendedJourney & { booking: AssistedTravelRequest }) => {
  const formatMessage = useFormatMessage();
  const navigation = useNavigation();
  const { editAssistedBooking } = useEditAssistedBooking();
  const { outwardJourney, returnJourney } = booking.journeyDetails;
  const { run: save, isRunning: isSaving } = useChangeTask(editAssistedBooking, {
    isStep: true,
    onDone: navigation.goBack,
  });
  const { choice, isChosen, isConverting, proceed } = useChosenTrain({
    isReturn,
    otherJourney: isReturn ? outwardJourney : returnJourney,
    needsAllTimes: true,
    isSaved: true,
    onConverted: (legs) =>
      save(booking, (held) => ({
        ...held,
        journeyDetails: {
          ...held.journeyDetails,
          [isReturn ? 'returnJourney' : 'outwardJourney']: legs,
        },
      })),
  });

  const isBusy = isConverting || isSaving;
  const screen = isReturn ? 'editReturnDetailsScreen' : 'editOutwardDetailsScreen';
  return (
    <>
      <JourneyForm
        {...choice}
        initialState={startWithLegs(isReturn ? returnJourney : outwardJourney)}
      />
      <SaveButton
        accessibilityLabel={formatMessage(`${screen}.saveButton.sr`)}
        disabled={!isChosen || isBusy}
        loading={isBusy}
        onPress={proceed}
      />
    </>
  );
};

/** Chooses another train for one journey of a booking, on the same day. */
export const EditJourneyDetails = ({ sysId, isReturn }: AmendedJourney & { sysId: string }) => {
  const formatMessage = useFormatMessage();
  const { customerId } = useSession();
  const { isLoading, fetchAssistedBooking, ...read } = useAssistedBooking(customerId, sysId);
  const booking = useKeptRecord(read.booking);
  return (
    <Screen
      title={formatMessage(
        isReturn ? 'editReturnDetailsScreen.heading' : 'editOutwardDetailsScreen.heading',
      )}
    >
      {booking ? (
        <Form booking={booking} isReturn={isReturn} />
      ) : (
        <MissingBooking sysId={sysId} isLoading={isLoading} onRetry={fetchAssistedBooking} />
      )}
    </Screen>
  );
};
