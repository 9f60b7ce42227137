import { type Station, stations } from '../stations';
import { connectionsOf, indexOfStation, transfersTo } from './connections';
import type { DayKind } from './serviceDay';
import type { TrainKey } from './trains';
import type { Transfer } from './transfers';

/** Minimum minutes between two trains. */
export const CHANGE_MINUTES = 5;
/** A journey with one more change must arrive this many minutes earlier to be worth it. */
export const CHANGE_PENALTY = 15;

export type SearchQuery = {
  kind: DayKind;
  origins: readonly Station[];
  destinations: readonly Station[];
  /** Departures between these minutes of the day of service. */
  earliest: number;
  latest: number;
  latestArrival: number;
  avoid?: Station;
  directOnly?: boolean;
  isAllowed?: (train: TrainKey) => boolean;
};

export type FoundRide = { train: TrainKey; board: number; alight: number };
export type FoundLeg = FoundRide | Transfer;

export type FoundJourney = { departure: number; legs: readonly FoundLeg[] };

/** The rest of a journey, from one station on. */
type Step = {
  departure: number;
  /** The arrival time plus the penalties for all later changes. */
  cost: number;
  leg: FoundLeg;
  next?: Step;
};

/** The best way to continue for a passenger on a train. */
type Ride = { cost: number; alight: number; next?: Step };

/**
 * Adds a step to those of its station unless another one is at least as good. Steps are sorted by
 * departure, latest first, and each earlier one also arrives earlier.
 */
const keep = (steps: Step[], step: Step) => {
  let place = steps.length;
  while (place > 0 && (steps[place - 1]?.departure ?? 0) < step.departure) {
    place -= 1;
  }
  if ((steps[place - 1]?.cost ?? Number.POSITIVE_INFINITY) <= step.cost) {
    return false;
  }
  let end = place;
  while (end < steps.length && (steps[end]?.cost ?? 0) >= step.cost) {
    end += 1;
  }
  steps.splice(place, end - place, step);
  return true;
};

const firstFrom = (steps: readonly Step[], time: number) => {
  for (let place = steps.length - 1; place >= 0; place -= 1) {
    const step = steps[place];
    if (step && step.departure >= time) {
      return step;
    }
  }
  return undefined;
};

/** The shortest transfer to a destination, by the station where it starts. */
const findLastTransfers = (destinations: ReadonlySet<number>) => {
  const transfers = new Map<number, Transfer>();
  for (const transfer of [...destinations].flatMap(transfersTo)) {
    const from = indexOfStation.get(transfer.from) ?? -1;
    const known = transfers.get(from);
    if (!destinations.has(from) && !(known && known.minutes <= transfer.minutes)) {
      transfers.set(from, transfer);
    }
  }
  return transfers;
};

const follow = (first: Step): FoundJourney => {
  const legs: FoundLeg[] = [];
  for (let step: Step | undefined = first; step; step = step.next) {
    legs.push(step.leg);
  }
  return { departure: first.departure, legs };
};

/**
 * Finds the journeys for which no other one leaves later and arrives earlier. It goes through all
 * rides once, from the latest to the earliest, so the best way to continue is always known already.
 */
export const search = (query: SearchQuery) => {
  const rides = connectionsOf(query.kind);
  const indexOf = (station: Station | undefined) => (station && indexOfStation.get(station)) ?? -1;
  const destinations = new Set(query.destinations.map(indexOf));
  const avoided = indexOf(query.avoid);
  const lastTransfers = findLastTransfers(destinations);
  const forbidden = new Set<number>();
  const aboard: (Ride | undefined)[] = new Array(rides.trains.length);
  const steps: Step[][] = Array.from(stations, () => []);

  const start = rides.startOf(query.earliest);
  for (let ride = rides.startOf(query.latestArrival) - 1; ride >= start; ride -= 1) {
    const train = rides.train[ride] as number;
    const from = rides.from[ride] as number;
    const to = rides.to[ride] as number;
    const arrival = rides.arrivals[ride] as number;
    if (from === avoided || to === avoided) {
      aboard[train] = undefined;
      continue;
    }
    let best = aboard[train];
    const alight = (rides.call[ride] as number) + 1;
    if (destinations.has(to)) {
      if (arrival <= query.latestArrival && !(best && best.cost <= arrival)) {
        best = { cost: arrival, alight };
      }
    } else if (!query.directOnly) {
      const next = firstFrom(steps[to] as Step[], arrival + CHANGE_MINUTES);
      if (next && !(best && best.cost <= next.cost + CHANGE_PENALTY)) {
        best = { cost: next.cost + CHANGE_PENALTY, alight, next };
      }
      const transfer = lastTransfers.get(to);
      const cost = arrival + (transfer?.minutes ?? 0) + CHANGE_PENALTY;
      if (transfer && !(best && best.cost <= cost)) {
        best = { cost, alight, next: { departure: arrival, cost, leg: transfer } };
      }
    }
    const key = rides.trains[train] as TrainKey;
    if (!best || forbidden.has(train)) {
      continue;
    }
    if (!aboard[train] && query.isAllowed?.(key) === false) {
      forbidden.add(train);
      continue;
    }
    aboard[train] = best;
    const step: Step = {
      departure: rides.departures[ride] as number,
      cost: best.cost,
      leg: { train: key, board: alight - 1, alight: best.alight },
      next: best.next,
    };
    if (keep(steps[from] as Step[], step) && !query.directOnly) {
      for (const transfer of transfersTo(from)) {
        const departure = step.departure - transfer.minutes;
        const cost = step.cost + CHANGE_PENALTY;
        keep(steps[indexOf(transfer.from)] as Step[], {
          departure,
          cost,
          leg: transfer,
          next: step,
        });
      }
    }
  }

  const found: Step[] = [];
  for (const step of query.origins.flatMap((origin) => steps[indexOf(origin)] ?? [])) {
    const startsWithTransfer = query.origins.length > 1 && 'minutes' in step.leg;
    if (step.departure >= query.earliest && step.departure <= query.latest && !startsWithTransfer) {
      keep(found, step);
    }
  }
  return found.reverse().map(follow);
};
