import { TransitModes } from '@/config/journeys';
import { GROUP_DISCOUNT_CODE } from '@/config/railcards';
import type { Fare } from '@/model/journeyPlan/Fare';
import type { Journey } from '@/model/journeyPlan/Journey';
import type { FareOrder } from '@/model/order/FareOrder';
import type { JourneyOrder } from '@/model/order/JourneyOrder';
import type { TripOrder } from '@/model/order/TripOrder';
import { ServiceTime } from '@/model/ServiceTime';
import type { ServiceSelection, TripSelection } from './serviceSelection';

/** What tells one ticket from another, whatever its id, its price or its seats. What is unknown is missing. */
export interface TicketLook {
  readonly ticketTypes?: string;
  readonly stations?: string;
  readonly passengers?: string;
  readonly railcards?: string;
  /** The length of a season ticket. */
  readonly duration?: string;
  /** The first day of its validity. */
  readonly day?: string;
  /** When the first train leaves by the timetable, on the way out and on the way back. */
  readonly outward?: string;
  readonly inward?: string;
}

export interface TicketSelection extends TripSelection {
  /** The fare as it was offered, if the services do not hold it. */
  readonly offeredFare?: Fare;
}

const describeFares = (fares: readonly (Fare | FareOrder)[]): TicketLook => {
  const list = (describe: (fare: Fare | FareOrder) => string | undefined) => {
    const parts = fares.map(describe);
    return parts.includes(undefined) ? undefined : parts.join();
  };
  return {
    ticketTypes: list((fare) => fare.getTicketTypeCode()),
    stations: list(({ origin, destination }) =>
      origin?.nlc && destination?.nlc ? `${origin.nlc}-${destination.nlc}` : undefined,
    ),
    passengers: list((fare) => `${fare.adults()}+${fare.children()}`),
    railcards: list((fare) =>
      [...new Set(fare.railcardCodes())]
        .filter((code) => code !== GROUP_DISCOUNT_CODE)
        .sort()
        .join('+'),
    ),
    duration: list((fare) =>
      fare.isSeason() && fare.duration() !== 'P' ? fare.duration() : undefined,
    ),
  };
};

const formatMoment = (time?: ServiceTime) =>
  time?.isValid ? `${time.formatDate()} ${time.formatTime()}` : undefined;

const isTrain = (mode?: string) => mode?.toLowerCase() === TransitModes.TRAIN.toLowerCase();

const getDeparture = (journey?: JourneyOrder) =>
  formatMoment(journey?.legs.find(({ mode }) => isTrain(mode))?.departure);

/** The trip of an order. */
export const getLookOfTrip = (trip: TripOrder): TicketLook => {
  const [fare, fareBack] = trip.getJourneyFares();
  return {
    ...describeFares(trip.getJourneyFares()),
    day: fare?.outwardJourney?.validFrom?.formatDate(),
    outward: getDeparture(fare?.outwardJourney),
    inward: getDeparture(fareBack?.outwardJourney ?? fare?.returnJourney),
  };
};

const getPlannedDeparture = (journey?: Journey) => {
  const leg = journey?.legs?.find(({ serviceDetails }) => isTrain(serviceDetails?.mode));
  const time = leg?.origin[0]?.time?.scheduledTime;
  return time ? formatMoment(new ServiceTime(time)) : undefined;
};

/** What the customer has chosen. Of a fare that is bought again by its id alone nothing is known. */
export const getLookOfSelection = ({
  outboundService,
  returnService,
  offeredFare,
}: TicketSelection): TicketLook => {
  const outward = offeredFare ?? outboundService?.fare;
  if (!outward?.ticketType?.code) {
    return {};
  }
  const { from } = outward.outwardValidity ?? {};
  const fareBack = outward.isReturn() ? undefined : returnService?.fare;
  const getTrain = (service?: ServiceSelection | null) => getPlannedDeparture(service?.journey);
  return {
    ...describeFares(fareBack ? [outward, fareBack] : [outward]),
    day: from && new ServiceTime(from).isValid ? new ServiceTime(from).formatDate() : undefined,
    outward: getTrain(outboundService),
    inward: getTrain(returnService),
  };
};

/** Whether both can be the same ticket, as far as they are known. */
export const isLike = (one: TicketLook, other: TicketLook) =>
  one.ticketTypes !== undefined &&
  Object.entries(one).every(([aspect, known]) => {
    const itsOwn = other[aspect as keyof TicketLook];
    return known === undefined || itsOwn === undefined || itsOwn === known;
  });

/** The names of a trip's stations, to show to the customer. */
export const getStations = (trip: TripOrder) => {
  const [fare] = trip.getJourneyFares();
  return { origin: fare?.origin?.name ?? '', destination: fare?.destination?.name ?? '' };
};
