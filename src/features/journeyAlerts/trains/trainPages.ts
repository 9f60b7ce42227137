import { HOURS_2_TO_MINS, HOURS_22_TO_MINS } from '@/config/oneClickDelayRepay';
import { ServiceTime } from '@/model/ServiceTime';
import type { FoundJourney } from './getPassengerAssistServices';
import { getArrival, getClock, getDeparture } from './journeyTimes';

export interface TrainQuery {
  /** A London time in the back end's format. */
  readonly time: string;
  readonly isDepart: boolean;
}

interface Page extends TrainQuery {
  /** Whether there is no page beyond it. */
  readonly isLast: boolean;
}

/** How many minutes before its time a search reaches without leaving the day. */
export const getWindow = (time: string) => {
  const [hours = 0, minutes = 0] = getClock(time).split(':').map(Number);
  const sinceMidnight = hours * 60 + minutes;
  if (sinceMidnight > HOURS_22_TO_MINS) {
    return 24 * 60 - sinceMidnight;
  }
  return Math.min(sinceMidnight, HOURS_2_TO_MINS);
};

const isPast = (time: ServiceTime) =>
  ServiceTime.now().getTimestamp() - time.getTimestamp() >= 60_000;

/** The search for the trains before the listed ones; `date` is the day that is listed. */
export const getEarlierPage = (
  services: readonly FoundJourney[],
  date: string,
  listedTime: string,
): Page | undefined => {
  const [first] = services;
  if (!first) {
    return undefined;
  }
  const arrival = new ServiceTime(getArrival(first));
  const dayStart = new ServiceTime(`${date}T00:30:00`);
  if (arrival < dayStart) {
    return { time: dayStart.formatISOForAPI(), isDepart: false, isLast: true };
  }
  const time = isPast(arrival) ? ServiceTime.now() : arrival;
  return {
    time: time.formatISOForAPI(),
    isDepart: false,
    isLast: isPast(time.minus({ minutes: getWindow(listedTime) })),
  };
};

/** The same for the trains after the listed ones. */
export const getLaterPage = (services: readonly FoundJourney[], date: string): Page | undefined => {
  const last = services.at(-1);
  // A train of the next day tells that none is missing on this one.
  if (!last || getDeparture(last).slice(0, 10) > date) {
    return undefined;
  }
  const next = new ServiceTime(getDeparture(last)).plus({ minutes: 1 });
  const dayEnd = new ServiceTime(`${date}T23:00:00`);
  const isLast = next >= dayEnd;
  return { time: (isLast ? dayEnd : next).formatISOForAPI(), isDepart: true, isLast };
};
