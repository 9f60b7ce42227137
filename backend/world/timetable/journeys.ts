/*
 * Answers journey queries by running the search once for each day of service that the time window
 * touches. The search returns trains and stops as indexes, which are completed here into real
 * trains, calls and times. With a `via` station, both parts are searched separately and joined
 * where the second can follow the first. At the end, journeys outside the window and those beaten
 * by a better one on the same day of service are dropped.
 */
import { requireStation, type Station } from '../stations';
import { getLines, kilometres } from './lines';
import { CHANGE_MINUTES, CHANGE_PENALTY, type FoundJourney, search } from './search';
import { dayKindOf, minutesAt, serviceDays } from './serviceDay';
import { type Call, findTrain, identify, type Run, type Train, type TrainKey } from './trains';
import { findTransfer, type Transfer } from './transfers';

export type TrainLeg = { train: Train; board: Call; alight: Call };
export type Leg = TrainLeg | Transfer;

/**
 * Only transfers have `minutes`, so a train leg must never get a property of that name.
 */
export const isTransfer = (leg: Leg): leg is Transfer => 'minutes' in leg;

export type Journey = {
  /** The day of service, to which the times are relative (in minutes). */
  date: string;
  departure: number;
  arrival: number;
  legs: readonly Leg[];
};

export type JourneyQuery = {
  origin: Station;
  destination: Station;
  /** London time. The journey departs in this window or, with `arriveBy`, arrives in it. */
  start: string;
  end: string;
  arriveBy?: boolean;
  via?: Station;
  avoid?: Station;
  directOnly?: boolean;
  operator?: string;
  /**
   * A train for which this returns false is not used at all; without the function, cancellations
   * play no part.
   */
  isRunning?: (run: Run) => boolean;
};

const groups: Readonly<Record<string, readonly Station[]>> = {
  '1072': 'BFR CHX CST EUS FST KGX LBG LST MYB PAD STP VIC WAE WAT'.split(' ').map(requireStation),
  '4452': 'BFR CTK EPH LBG STP ZFD'.split(' ').map(requireStation),
};

/** For a group, all its stations; otherwise the station itself. */
const stationsOf = (station: Station) => groups[station.nlc] ?? [station];

/**
 * For journeys to a group of stations: how much longer passengers stay on the train to reach its
 * last stop there.
 */
const GROUP_MINUTES = 10;

const complete = (
  date: string,
  { departure, legs }: FoundJourney,
  query: JourneyQuery,
): Journey => {
  const completed = legs.flatMap((leg): Leg[] => {
    if ('minutes' in leg) {
      return [leg];
    }
    const train = findTrain(date, leg.train);
    const board = train?.calls[leg.board];
    const alight = train?.calls[leg.alight];
    return train && board && alight ? [{ train, board, alight }] : [];
  });

  const first = completed[0];
  // The search prefers the latest departure, so it may board at a group's last stop. Passengers
  // would rather board at the first one, if it is at most 10 minutes earlier: for a departure at
  // 605, a stop at 597 is taken but not one at 594.
  if (first && !isTransfer(first)) {
    const start = first.board.departure ?? 0;
    const group = stationsOf(query.origin);
    first.board =
      first.train.calls.find(
        (call) => group.includes(call.station) && (call.departure ?? 0) >= start - GROUP_MINUTES,
      ) ?? first.board;
  }
  const last = completed.at(-1);
  // The same at the other end: with an arrival at 700, passengers stay on for a stop of the group
  // at 708, but not for one at 712.
  if (last && !isTransfer(last)) {
    const end = last.alight.arrival ?? 0;
    const group = stationsOf(query.destination);
    last.alight =
      last.train.calls.findLast(
        (call) => group.includes(call.station) && (call.arrival ?? 0) <= end + GROUP_MINUTES,
      ) ?? last.alight;
  }

  const start = first && !isTransfer(first) ? first.board.departure : undefined;
  // Legs are followed in order, since a transfer has a length but no times of its own. Leaving at
  // 600, a 10-minute transfer gives 610, a train then sets its own arrival, say 650, and a last
  // transfer of 5 minutes gives 655.
  let arrival = departure;
  for (const leg of completed) {
    arrival = isTransfer(leg) ? arrival + leg.minutes : (leg.alight.arrival ?? arrival);
  }
  return { date, departure: start ?? departure, arrival, legs: completed };
};

const isSameTrain = (one: Leg | undefined, other: Leg | undefined) =>
  one !== undefined &&
  other !== undefined &&
  !isTransfer(one) &&
  !isTransfer(other) &&
  one.train.rid === other.train.rid;

/** Joins two journeys; if the second continues on the same train, there is no change. */
const join = (first: Journey, second: Journey): Journey => {
  const last = first.legs.at(-1);
  const next = second.legs[0];
  // On the same train, the two legs at the meeting point become one, which boards where the first
  // did and alights where the second does.
  const legs =
    last && next && isSameTrain(last, next)
      ? [...first.legs.slice(0, -1), { ...next, board: (last as TrainLeg).board } as TrainLeg]
      : [...first.legs, ...second.legs.slice(0, 1)];
  return { ...first, arrival: second.arrival, legs: [...legs, ...second.legs.slice(1)] };
};

/**
 * Staying on the same train needs no time to change. Otherwise an arrival at 600 allows a
 * departure from 605 on.
 */
const follows = (first: Journey, second: Journey) =>
  isSameTrain(first.legs.at(-1), second.legs[0]) ||
  second.departure >= first.arrival + CHANGE_MINUTES;

/** Whether nobody would take `journey` if they could take `other`. */
const isWorse = (journey: Journey, other: Journey) => {
  // Each leg saved counts as 15 minutes of later departure. A direct train at 590 therefore beats
  // a journey with two legs at 600 if both arrive at 700, as 590 + 15 is more than 600. The last
  // condition demands a real advantage, so two equal journeys do not remove each other.
  const gained = (journey.legs.length - other.legs.length) * CHANGE_PENALTY;
  return (
    journey !== other &&
    other.arrival <= journey.arrival &&
    other.departure + gained >= journey.departure &&
    (other.arrival < journey.arrival || other.departure + gained > journey.departure)
  );
};

/** An upper limit in minutes, beyond which nobody would take a journey. */
const longestJourney = (origin: Station, destination: Station) =>
  150 + 1.5 * kilometres(origin, destination);

const findOnDay = (date: string, query: JourneyQuery): Journey[] => {
  const { origin, destination, via, arriveBy = false } = query;
  const start = minutesAt(date, query.start);
  const end = minutesAt(date, query.end);
  // The search knows nothing of operators or cancellations and asks this about a train before
  // using it.
  const isAllowed = (key: TrainKey) =>
    (!query.operator || getLines()[key.line]?.operator === query.operator) &&
    (query.isRunning?.(identify(date, key)) ?? true);
  const ask = (from: Station, to: Station, earliest: number, latest: number, until: number) =>
    search({
      kind: dayKindOf(date),
      origins: stationsOf(from),
      destinations: stationsOf(to),
      earliest,
      latest,
      latestArrival: until,
      avoid: query.avoid,
      // Between stations within a walk or Underground ride, only a direct train makes sense.
      directOnly: query.directOnly || findTransfer(from, to) !== undefined,
      isAllowed,
    }).map((found) => complete(date, found, { ...query, origin: from, destination: to }));

  const first = longestJourney(origin, via ?? destination);
  const second = via ? longestJourney(via, destination) : 0;
  // When the arrival is given, departures must be looked for earlier by the longest time the whole
  // journey may take. Otherwise the limit is added to the end: for stations 20 kilometres apart it
  // is 180 minutes, so a window up to 660 allows arrivals until 840.
  const earliest = arriveBy ? start - first - second : start;
  const until = arriveBy ? end : end + first;
  if (!via) {
    return ask(origin, destination, earliest, end, until);
  }
  const onwards = ask(via, destination, earliest, until, arriveBy ? end : until + second);
  return ask(origin, via, earliest, end, until).flatMap((journey) => {
    // The search returns the earliest departures first, so this takes the first onward journey
    // that can be reached. A first part without one is dropped.
    const next = onwards.find((onward) => follows(journey, onward));
    return next ? join(journey, next) : [];
  });
};

/** The journeys worth taking, by departure. */
export const findJourneys = (query: JourneyQuery) =>
  serviceDays(query.start, query.end).flatMap((date) => {
    // Relative to the day of service, so half past midnight on the next calendar day is minute
    // 1470.
    const start = minutesAt(date, query.start);
    const end = minutesAt(date, query.end);
    const journeys = findOnDay(date, query);
    return journeys.filter((journey) => {
      const time = query.arriveBy ? journey.arrival : journey.departure;
      // The window is checked again because an `arriveBy` search also finds arrivals before it,
      // and because boarding or alighting elsewhere in a group shifts the times. The comparison
      // includes journeys outside the window, so one of those can still rule out a worse one
      // inside.
      return time >= start && time <= end && !journeys.some((other) => isWorse(journey, other));
    });
  });
