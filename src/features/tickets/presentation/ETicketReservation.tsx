/*
 * Draws the row of departure time and seat on an e-ticket, leaving out the parts that have no
 * value.
 */
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { ETicket } from '../ETicket';
import { Field } from './Field';
import { TicketRow } from './ticketFace';

interface ETicketReservationProps {
  eTicket: ETicket;
  /** The seats of several trains stand in the itinerary. */
  hasSeveralSeats: boolean;
}

/**
 * Without several seats, coach and seat get a field each, such as B and 12. With several, a single
 * field refers to the itinerary, and coach then just decides whether that field appears; its value
 * is not shown.
 */
export const ETicketReservation = ({ eTicket, hasSeveralSeats }: ETicketReservationProps) => {
  const formatMessage = useFormatMessage();
  const { departureTime, coach, seat } = eTicket;
  return (
    <TicketRow>
      {departureTime && (
        <Field allowFontScaling label={formatMessage('tickets.coupon.departureTime')}>
          {departureTime}
        </Field>
      )}
      {hasSeveralSeats && coach && (
        <Field align="right" label={formatMessage('tickets.coupon.reservations')}>
          {formatMessage('tickets.coupon.seeItinerary')}
        </Field>
      )}
      {!hasSeveralSeats && coach && (
        <Field align="center" label={formatMessage('tickets.coupon.coach')}>
          {coach}
        </Field>
      )}
      {!hasSeveralSeats && seat && (
        <Field align="right" label={formatMessage('tickets.coupon.seat')}>
          {seat}
        </Field>
      )}
    </TicketRow>
  );
};
