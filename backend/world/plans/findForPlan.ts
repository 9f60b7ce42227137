import { findJourneys, type Journey, type Wish } from '../timetable/journeys';
import { timeAt } from '../timetable/serviceDay';

export type PlanWish = {
  outward: Wish;
  /** The way back; its stations are those of the way out. */
  inward?: Pick<Wish, 'start' | 'end' | 'arriveBy'>;
  isOpenReturn: boolean;
  /** For each direction. */
  count: number;
  /** London time. */
  now: string;
  /** When few journeys arrive in the window, earlier ones are listed as well. */
  reachesBack: boolean;
};

const HOUR = 60;
/** How far before the window, and before this moment. */
const REACH_BACK = 6 * HOUR;
const OLDEST = 4 * HOUR;

/** Tickets are sold so many days ahead. */
const BOOKING_DAYS = 12 * 7;

const isTooFarAhead = (time: string, now: string) => time > timeAt(now, BOOKING_DAYS * 24 * HOUR);

/** The first journeys after a time, or the last ones before it. */
const findSome = (wish: Wish, { count, now, reachesBack }: PlanWish) => {
  if (wish.start > wish.end || isTooFarAhead(wish.start, now)) {
    return [];
  }
  const found = findJourneys(wish);
  if (!wish.arriveBy) {
    return found.slice(0, count);
  }
  const [, start = wish.start] = [timeAt(wish.start, -REACH_BACK), timeAt(now, -OLDEST)].sort();
  return reachesBack && found.length < count && start < wish.start
    ? findJourneys({ ...wish, start }).slice(-count)
    : found.slice(-count);
};

const departureOf = ({ date, departure }: Journey) => timeAt(date, departure);

/** Both directions of a search, and what the app is told about ways back that were left out. */
export const findForPlan = (wish: PlanWish) => {
  const outward = findSome(wish.outward, wish);
  if (!wish.inward) {
    return { outward, inward: [] };
  }
  const { origin, destination } = wish.outward;
  const way = { ...wish.outward, ...wish.inward, origin: destination, destination: origin };
  const all = findSome(way, wish);
  const [first] = outward;
  const arrival = first ? timeAt(first.date, first.arrival) : '';
  const inward = all.filter((journey) => departureOf(journey) > arrival);
  return {
    outward,
    inward,
    errorCode: isTooFarAhead(way.start, wish.now)
      ? 'ReturnJourneyDateOutOfRange'
      : inward.length < all.length
        ? 'IptisRemovedReturnBeforeOutward'
        : undefined,
  };
};
