import type { Fare } from '@/model/journeyPlan/Fare';
import type { ServiceSelection, TripSelection } from './serviceSelection';

export interface TicketSelection extends TripSelection {
  /** The fare as it was offered, if the services do not hold it. */
  readonly offeredFare?: Fare;
}

const describeFare = (fare?: Fare) => [
  fare?.origin?.nlc,
  fare?.destination?.nlc,
  fare?.ticketType?.code,
  fare?.route?.code,
  fare?.outwardValidity?.from,
  fare?.totalPrice,
  // Two children may cost as much as one adult.
  fare?.tickets?.map(({ adults, children, railcard }) => [adults, children, railcard?.code]),
];

const describeService = (service?: ServiceSelection | null) => [
  describeFare(service?.fare),
  service?.journey?.origin?.time?.scheduledTime,
  service?.journey?.destination?.time?.scheduledTime,
];

/** Equal for the same ticket, even if a new search gave its fare another id. */
export const describeTicket = ({
  outboundService,
  returnService,
  offeredFare,
  fareOnly,
  reservationPreferences,
}: TicketSelection) =>
  JSON.stringify([
    describeService(outboundService),
    describeService(returnService),
    offeredFare ? describeFare(offeredFare) : fareOnly,
    reservationPreferences,
  ]);
