import { findJourneys, type Journey, type JourneyQuery } from '../timetable/journeys';
import { timeAt } from '../timetable/serviceDay';

export type PlanQuery = {
  outward: JourneyQuery;
  /** The return journey, between the same stations. */
  inward?: Pick<JourneyQuery, 'start' | 'end' | 'arriveBy'>;
  isOpenReturn: boolean;
  /** The number of journeys in each direction. */
  count: number;
  /** London time. */
  now: string;
  /** Whether to add earlier journeys when the window has too few. */
  reachesBack: boolean;
};

const HOUR = 60;
/** How far to look back: before the window, and before now. */
const REACH_BACK = 6 * HOUR;
const OLDEST = 4 * HOUR;

/** How many days ahead tickets are sold. */
const BOOKING_DAYS = 12 * 7;

const isTooFarAhead = (time: string, now: string) => time > timeAt(now, BOOKING_DAYS * 24 * HOUR);

/** The first journeys of the window or, when searching by arrival, the last. */
const findSome = (query: JourneyQuery, { count, now, reachesBack }: PlanQuery) => {
  if (query.start > query.end || isTooFarAhead(query.start, now)) {
    return [];
  }
  const found = findJourneys(query);
  if (!query.arriveBy) {
    return found.slice(0, count);
  }
  const [, start = query.start] = [timeAt(query.start, -REACH_BACK), timeAt(now, -OLDEST)].sort();
  return reachesBack && found.length < count && start < query.start
    ? findJourneys({ ...query, start }).slice(-count)
    : found.slice(-count);
};

const departureOf = ({ date, departure }: Journey) => timeAt(date, departure);

/** Searches both directions; `errorCode` tells the app why return journeys were left out. */
export const findForPlan = (query: PlanQuery) => {
  const outward = findSome(query.outward, query);
  if (!query.inward) {
    return { outward, inward: [] };
  }
  const { origin, destination } = query.outward;
  const way = { ...query.outward, ...query.inward, origin: destination, destination: origin };
  const all = findSome(way, query);
  const [first] = outward;
  const arrival = first ? timeAt(first.date, first.arrival) : '';
  const inward = all.filter((journey) => departureOf(journey) > arrival);
  return {
    outward,
    inward,
    errorCode: isTooFarAhead(way.start, query.now)
      ? 'ReturnJourneyDateOutOfRange'
      : inward.length < all.length
        ? 'IptisRemovedReturnBeforeOutward'
        : undefined,
  };
};
