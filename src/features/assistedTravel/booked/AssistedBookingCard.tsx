/*
 * Draws a booking as a pressable card with its status, its route and the start of each journey.
 * The status text comes from getRequestStatus and also decides its colour, while isCancelled
 * decides whether the card is grey.
 */
import { CaretButton } from '@/components/buttons/CaretButton';
import { BodyText } from '@/components/text/presets';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import type { AssistedTravelRequest, UP3Leg } from '../assistanceRecords';
import { formatDate, formatTimeNumber } from '../conversions';
import { getPassengerAssistStatusColor, getRequestStatus, isCancelled } from './requestStatus';

interface AssistedBookingCardProps {
  booking: AssistedTravelRequest;
  onPress: () => void;
}

/** One booking of the list. */
export const AssistedBookingCard = ({ booking, onPress }: AssistedBookingCardProps) => {
  const formatMessage = useFormatMessage();
  const theme = useTheme();
  const { background, border } = theme.semantic;
  // The route runs from the departure of the first leg to the arrival of the last: legs A to B and
  // B to C read as A to C. With a single leg both are the same one.
  const { outwardJourney, returnJourney } = booking.journeyDetails;
  const status = getRequestStatus(booking);
  // A grey card keeps its colour when pressed, yet onPress still opens the booking.
  const isGrey = isCancelled(booking);

  // Gives nothing without a leg, as for a booking without a return. Hour "10" and minutes "04"
  // read 10:04. Note that map also passes the index, so a second parameter of formatTimeNumber
  // would receive 0 and 1.
  const renderStart = (label: 'outward' | 'return', leg?: UP3Leg) =>
    leg && (
      <BodyText>
        <Bold>{formatMessage(`assistedTravelCard.${label}`)}</Bold>
        {formatDate(leg.departureDate)}
        {formatMessage('assistedTravelCard.separator.at')}
        {[leg.departureHour, leg.departureMinutes].map(formatTimeNumber).join(':')}
      </BodyText>
    );
  return (
    <CaretButton
      backgroundColor={isGrey ? background.disabled : background.component}
      backgroundColorPressed={isGrey ? background.disabled : border.primary}
      label={
        <Lines>
          <Status $color={getPassengerAssistStatusColor(theme, status)}>{status}</Status>
          <Bold>
            {outwardJourney[0]?.departure?.name}
            {formatMessage('assistedTravelCard.separator.to')}
            {outwardJourney.at(-1)?.arrival?.name}
          </Bold>
          {renderStart('outward', outwardJourney[0])}
          {renderStart('return', returnJourney?.[0])}
        </Lines>
      }
      onPress={onPress}
    />
  );
};

const Lines = styled.View(({ theme }) => ({ flex: 1, gap: theme.margins.xs }));

const Bold = styled(BodyText)({ fontWeight: 700 });

const Status = styled(Bold)<{ $color: string }>(({ $color }) => ({ color: $color }));
