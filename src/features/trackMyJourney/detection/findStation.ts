import { hasArrivedAtStation } from '@/model/live/callingPoints';
import type { LiveCallingPoint } from '@/model/live/records';

/** The stop where the train was last, and the one after it. */
export const findStation = (stops: readonly LiveCallingPoint[] = []) => {
  const last = stops.length - 1;
  // Where the train starts today: it may leave out its first stops.
  const start = stops.findIndex(({ isCancelled }) => !isCancelled);
  const place = Math.max(
    stops.findLastIndex((stop, index) => index > 0 && hasArrivedAtStation(stop).arrived),
    start,
    0,
  );
  return {
    prev: stops[place],
    next: stops[place + 1],
    isPrevLastStation: place === last,
    isNextlastStation: place + 1 === last,
  };
};
