import { TicketTypes, TimeTypes } from '@/config/journeyPlanner';
import type { DateChoice, JourneyPlannerState } from '@/features/planner/plannerChoices';
import { Search } from '@/model/journeyPlan/Search';
import { ServiceTime } from '@/model/ServiceTime';
import type { StationRecord } from '@/model/Station';
import type { PointToPointEvent } from './pointToPointEvents';

const toTimeband = ({ selectedDate, isArriveBy }: DateChoice) => ({
  datetime: ServiceTime.fromDate(selectedDate, true),
  arriveDepart: isArriveBy ? TimeTypes.ARRIVE : TimeTypes.DEPART,
});

const toStation = (station?: StationRecord) => ({ nlc: station?.nlc, name: station?.name });

/** Builds the search request from the planner's choices. */
export const createSearch = (
  { ticketType, stations, generalTicket }: JourneyPlannerState,
  customerId?: number | null,
  realTime = false,
) => {
  const { outboundDate, inboundDate, adults, children, railcards, discount } = generalTicket;
  const { from, to, viaAvoid } = stations;
  return new Search({
    ticketType,
    origin: toStation(from),
    destination: toStation(to),
    via: viaAvoid?.via ? viaAvoid : null,
    avoid: viaAvoid?.avoid ? viaAvoid : null,
    outboundTimeband: toTimeband(outboundDate),
    returnTimeband: toTimeband(inboundDate),
    sortByDeparture: !outboundDate.isArriveBy,
    adults,
    children,
    railcards,
    promoCode: discount?.promoCode ?? null,
    customerId,
    realTime,
    loadEarlier: true,
  });
};

const events: Partial<Record<string, 'SINGLE_SERVICES_REQUESTED' | 'RETURN_SERVICES_REQUESTED'>> = {
  [TicketTypes.SINGLE]: 'SINGLE_SERVICES_REQUESTED',
  [TicketTypes.OPEN_RETURN]: 'SINGLE_SERVICES_REQUESTED',
  [TicketTypes.RETURN]: 'RETURN_SERVICES_REQUESTED',
};

/** Undefined for tickets that are bought without choosing a train. */
export const getSearchEvent = (search: Search): PointToPointEvent | undefined => {
  const type = events[search.ticketType];
  return type && { type, search };
};
