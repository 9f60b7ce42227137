/*
 * Turns the planner's form into a `Search`, and a `Search` into the event that starts the machine.
 * `createSearch` copies the choices, and `getSearchEvent` picks the event by ticket type. `isOver`
 * returns a test for a single railcard, in the form that `dropRailcards` takes to remove railcards
 * from an existing search.
 */
import { produce } from 'immer';
import { TicketTypes, TimeTypes } from '@/config/journeyPlanner';
import type { CustomerDRC } from '@/features/digitalRailcards/railcardRecords';
import type {
  DateChoice,
  GeneralTicket,
  JourneyPlannerState,
} from '@/features/planner/plannerChoices';
import { isFormerRailcard } from '@/features/planner/tabs/favouriteRailcard';
import { Search } from '@/model/journeyPlan/Search';
import type { Railcard } from '@/model/order/Railcard';
import { ServiceTime } from '@/model/ServiceTime';
import type { StationRecord } from '@/model/Station';
import type { PointToPointEvent } from './pointToPointEvents';

/**
 * A choice without `isArriveBy` counts as a departure time.
 */
const toTimeband = ({ selectedDate, isArriveBy }: DateChoice) => ({
  datetime: ServiceTime.fromDate(selectedDate, true),
  arriveDepart: isArriveBy ? TimeTypes.ARRIVE : TimeTypes.DEPART,
});

/**
 * A station that is not chosen gives undefined fields, not an error.
 */
const toStation = (station?: StationRecord) => ({ nlc: station?.nlc, name: station?.name });

/** Builds the search request from the planner's choices. */
export const createSearch = (
  { ticketType, stations, generalTicket }: JourneyPlannerState,
  customerId?: number | null,
  realTime = false,
) => {
  const { outboundDate, inboundDate, adults, children, railcards, discount } = generalTicket;
  const { from, to, viaAvoid } = stations;
  // The single `viaAvoid` choice fills `via`, `avoid` or neither, depending on its flags: a
  // station with only `avoid` set leaves `via` null. The return time is passed on for every ticket
  // type, single tickets included.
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

/**
 * Finds the railcards of a search that are over. What else the form has lost says nothing: it begins anew when a
 * sign-in has expired.
 */
export const isOver =
  (form: Pick<GeneralTicket, 'railcards'>, customerDRCs: readonly CustomerDRC[]) =>
  (railcard: Railcard) =>
    !form.railcards.some(({ code }) => code === railcard.code) &&
    isFormerRailcard(customerDRCs, railcard);

/**
 * Immer applies the change to a draft, so the given search stays as it was. The filter makes a new
 * array, so a new search comes back even if nothing is dropped.
 */
export const dropRailcards = (search: Search, isDropped: (railcard: Railcard) => boolean) =>
  produce<Search>(search, (draft) => {
    draft.railcards = draft.railcards.filter((railcard) => !isDropped(railcard));
  });

/**
 * Open returns share the event of single tickets, because for them too only the outward journey is
 * chosen.
 */
const events: Partial<Record<string, 'SINGLE_SERVICES_REQUESTED' | 'RETURN_SERVICES_REQUESTED'>> = {
  [TicketTypes.SINGLE]: 'SINGLE_SERVICES_REQUESTED',
  [TicketTypes.OPEN_RETURN]: 'SINGLE_SERVICES_REQUESTED',
  [TicketTypes.RETURN]: 'RETURN_SERVICES_REQUESTED',
};

/** Undefined for tickets that are bought without choosing a train. */
export const getSearchEvent = (search: Search): PointToPointEvent | undefined => {
  // A ticket type that is not in the table gives undefined, which is returned in place of an
  // event.
  const type = events[search.ticketType];
  return type && { type, search };
};
