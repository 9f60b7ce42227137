/*
 * Lists the assistance bookings of the signed-in customer and opens one when its card is pressed.
 * The hook supplies the bookings and the function that reads them, which serves the return to the
 * screen, the pull to refresh and both retry buttons. Without a customer a sign-in prompt stands
 * in place of the list.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { Screen } from '@/components/layout/Screen';
import { LoadingIndicator } from '@/components/status/LoadingIndicator';
import { SecondaryText, TitleText } from '@/components/text/presets';
import { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { useSession } from '@/services/session/useSession';
import { useReadOnReturn } from '@/services/useReadOnReturn';
import type { AssistedTravelParameters } from '../assistanceParameters';
import { HelplineButton } from '../home/HelplineButton';
import { ReadFailure } from '../home/ReadFailure';
import { AssistedBookingCard } from './AssistedBookingCard';
import { SignInForRequests } from './SignInForRequests';
import { useAssistedBookings } from './useAssistedBookings';

type AssistRequestsProps = NativeStackScreenProps<
  AssistedTravelParameters,
  typeof Routes.ASSIST_BOOKING_REQUESTS
>;

/** The help that the customer has booked. */
export const AssistRequests = ({ navigation }: AssistRequestsProps) => {
  const formatMessage = useFormatMessage();
  const { customerId } = useSession();
  const { bookings, isLoading, isError, fetchAssistedBookings } = useAssistedBookings(customerId);
  useReadOnReturn(fetchAssistedBookings);

  const renderBookings = () => {
    // Asked before the bookings, so that a list still on its way is not shown as a failure.
    if (isLoading) {
      return <LoadingIndicator />;
    }
    // An empty array is truthy and so draws no cards; the failure appears only when there is no
    // list at all. A customer without bookings is therefore not told that reading failed.
    return bookings ? (
      bookings.map((booking) => (
        <AssistedBookingCard
          key={booking.sysId}
          booking={booking}
          onPress={() =>
            navigation.navigate(Routes.ASSIST_BOOKING_REQUEST, { sysId: booking.sysId })
          }
        />
      ))
    ) : (
      <ReadFailure onRetry={fetchAssistedBookings} />
    );
  };
  // After a failed read the earlier cards stay, with a note in the foot. Without earlier cards the
  // failure stands in their place, so the two notes do not appear together.
  return (
    <Screen
      title={formatMessage('assistRequestsScreen.screenTitle')}
      rightSection={
        <HelplineButton onPress={() => navigation.navigate(Routes.ASSISTANCE_HELPLINES)} />
      }
      gap="md"
      foot={
        isError &&
        bookings && <ReadFailure text="assistedTravel.outdated" onRetry={fetchAssistedBookings} />
      }
      onGoBack={() => navigation.popTo(Routes.ASSISTED_TRAVEL)}
      refresh={customerId ? fetchAssistedBookings : undefined}
    >
      <TitleText role="heading">{formatMessage('assistRequestsScreen.screenHeading')}</TitleText>
      <SecondaryText>{formatMessage('assistRequestsScreen.displayLimits')}</SecondaryText>
      {customerId ? renderBookings() : <SignInForRequests />}
    </Screen>
  );
};
