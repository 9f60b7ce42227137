import { hasArrivedAtStation, hasDepartedStation, isInUnknownDelay } from './callingPoints';
import { getTimestampNow } from './railTime';
import type { LiveCallingPoint } from './records';

/** The position of a stop on the line, and when the train is expected there. */
export interface StopPosition {
  readonly name?: string;
  readonly position: number;
  /** Unix time in seconds. */
  readonly realTimestamp?: number;
}

export interface TrainPosition {
  readonly position: number;
  /** The stop that the train is at or left last. */
  readonly location?: string;
  readonly isAtStation: boolean;
}

const isAtStop = (point?: LiveCallingPoint, next?: LiveCallingPoint) =>
  hasArrivedAtStation(point).arrived &&
  (next?.isCancelled || !(hasDepartedStation(point).departed || hasDepartedStation(next).departed));

const placeBetween = (
  previous: StopPosition | undefined,
  stop: StopPosition,
): TrainPosition | undefined => {
  const start = previous?.realTimestamp ?? Number.NaN;
  const end = stop.realTimestamp ?? Number.NaN;
  const now = getTimestampNow();
  if (!previous || !(start < now && now < end)) {
    return undefined;
  }
  const share = (now - start) / (end - start);
  return {
    position: previous.position + (stop.position - previous.position) * share,
    location: previous.name,
    isAtStation: false,
  };
};

/**
 * Finds the last stop that the train can have reached by now. Stops that are not laid out yet are
 * skipped.
 */
export const moveTrainIcon = (
  stops: readonly (StopPosition | undefined)[],
  points: readonly LiveCallingPoint[],
): TrainPosition | undefined => {
  for (let index = stops.length - 1; index >= 0; index -= 1) {
    const stop = stops[index];
    if (stop && isAtStop(points[index], points[index + 1])) {
      return { position: stop.position, location: stop.name, isAtStation: true };
    }
    const between = stop && placeBetween(stops[index - 1], stop);
    if (between) {
      return between;
    }
  }
  return undefined;
};

const isServed = (point: LiveCallingPoint) => !point.isCancelled && !isInUnknownDelay(point);

/** Whether nothing tells where the train is: it is not under way, or runs nowhere as planned. */
export const isTrainLost = (points: readonly LiveCallingPoint[]) => {
  const [first, ...others] = points;
  const hasStarted = hasArrivedAtStation(first).arrived || hasDepartedStation(first).departed;
  return !(first && isServed(first) && hasStarted) && !others.some(isServed);
};

/** Places the train like `moveTrainIcon`, but not beyond the last stop that it still serves. */
export const placeTrain = (
  stops: readonly (StopPosition | undefined)[],
  points: readonly LiveCallingPoint[],
): TrainPosition | undefined => {
  const place = moveTrainIcon(stops, points);
  const last = points.findLastIndex(isServed);
  if (last < 0 || last === points.length - 1) {
    return place;
  }
  const end = stops[last];
  if (!place || !end || place.position < end.position) {
    return end && place;
  }
  return { position: end.position, location: end.name, isAtStation: true };
};
