import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { Screen } from '@/components/layout/Screen';
import { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { useSession } from '@/services/session/useSession';
import { useReadOnReturn } from '@/services/useReadOnReturn';
import type { AmendAssistBookingParameters } from '../assistanceParameters';
import { MissingBooking } from '../booked/MissingBooking';
import { useAssistedBooking } from '../booked/useAssistedBooking';
import { convertAssistedBookingToProfile } from '../conversions';
import { ReadFailure } from '../home/ReadFailure';
import { EditableJourneyCard } from '../summary/EditableJourneyCard';
import { ProfileBreakdown } from '../summary/ProfileBreakdown';
import { useAmendedSections } from './useAmendedSections';

type EditAssistRequestProps = NativeStackScreenProps<
  AmendAssistBookingParameters,
  typeof Routes.EDIT_ASSIST_BOOKING
>;

/** What was booked, and the ways to change it; each change is saved at once. */
export const EditAssistRequest = ({ navigation, route }: EditAssistRequestProps) => {
  const formatMessage = useFormatMessage();
  const { sysId } = route.params;
  const { customerId } = useSession();
  const { booking, isLoading, isError, fetchAssistedBooking } = useAssistedBooking(
    customerId,
    sysId,
  );
  useReadOnReturn(fetchAssistedBooking);
  const sections = useAmendedSections(booking);

  const renderBooking = () => {
    if (!booking) {
      return <MissingBooking sysId={sysId} isLoading={isLoading} onRetry={fetchAssistedBooking} />;
    }
    const { outwardJourney, returnJourney } = booking.journeyDetails;
    return (
      <>
        <ProfileBreakdown
          profile={convertAssistedBookingToProfile(booking)}
          showParticipateSurvey
          onEditLocationPress={sections.editLocation}
          onEditReasonPress={sections.editReason}
          onEditContactPress={sections.editContact}
        />
        <EditableJourneyCard
          title={formatMessage('editAssistRequestScreen.outwardCard.title')}
          journey={outwardJourney}
          noReturn={!returnJourney?.length}
          onEdit={() => navigation.navigate(Routes.EDIT_ASSIST_BOOKING_OUTWARD, { sysId })}
        />
        <EditableJourneyCard
          title={formatMessage('editAssistRequestScreen.returnCard.title')}
          journey={returnJourney}
          onEdit={() => navigation.navigate(Routes.EDIT_ASSIST_BOOKING_RETURN, { sysId })}
        />
      </>
    );
  };
  return (
    <Screen
      title={formatMessage('editAssistRequestScreen.heading')}
      foot={
        isError &&
        booking && <ReadFailure text="assistedTravel.outdated" onRetry={fetchAssistedBooking} />
      }
      gap="md"
    >
      {renderBooking()}
    </Screen>
  );
};
