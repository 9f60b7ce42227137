import { TripOrderTypes } from '@/config/ticketTypes';
import type { MessageId } from '@/i18n/dictionary';
import type { TripOrder } from '@/model/order/TripOrder';
import type { ServiceTime } from '@/model/ServiceTime';

/** Such as "1 May 2024", or "-". */
export const formatValidDate = (time?: ServiceTime | null) =>
  time?.isValid ? time.formatLongDate() : '-';

const ticketTypes: Readonly<Partial<Record<TripOrderTypes, MessageId>>> = {
  [TripOrderTypes.SINGLE]: 'ticketType.single',
  [TripOrderTypes.RETURN]: 'ticketType.return',
  [TripOrderTypes.SEASON]: 'ticketType.season',
  [TripOrderTypes.DAYPASS]: 'ticketType.daypass',
  [TripOrderTypes.FARE_ONLY]: 'ticketType.fareOnly',
  [TripOrderTypes.ROVERSRANGERS]: 'ticketType.roversRangers',
};

/** The values of a sentence about a trip. `ticketType` is a message id. */
export const getTripAccessibilityLabels = (trip: TripOrder) => {
  const [fare] = trip.getJourneyFares();
  const time = trip.getEarliestTime();
  return {
    ticketType: ticketTypes[trip.getType()] ?? 'ticketType.unknown',
    origin: fare?.origin?.name,
    destination: fare?.destination?.name,
    validOn: time?.isValid ? time.formatLongDate() : 'ticket.validOn.unknown',
    numPassengers: trip.getTotalMaxAdults() + trip.getTotalMaxChildren(),
  };
};
