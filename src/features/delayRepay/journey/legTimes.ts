import { format } from 'date-fns';
import type { LondonClockDate } from '@/model/londonTime';
import { getHoursMinutes } from '../drafts/claimJourney';
import type { DRService } from './getDelayRepayServices';

/*
 * The times of a claimed journey, in minutes of London's clock since the delayed day began: the back end
 * names no days, and trains run over midnight.
 */

const DAY = 24 * 60;
/** How much too early the customer may guess the departure of the next train. */
const GUESS = 6 * 60;

const toMinutes = (clock: string) => {
  const { hours, minutes } = getHoursMinutes(clock);
  return hours * 60 + minutes;
};

/** When a clock shows the time for the first time, from `earliest` on. */
const findNext = (clock: string, earliest: number) => {
  const minutes = toMinutes(clock);
  return minutes + DAY * Math.ceil((earliest - minutes) / DAY);
};

/** When the customer means; `lastArrival` is that of the train before. */
export const getSearchTime = (departingAround: LondonClockDate, lastArrival?: number) => {
  const clock = format(departingAround, 'HH:mm');
  return lastArrival === undefined ? toMinutes(clock) : findNext(clock, lastArrival - GUESS);
};

const getDeparture = ({ departureTime }: DRService, searchTime: number) =>
  findNext(departureTime, searchTime - DAY / 2);

interface TravelledLeg {
  readonly departingAround: LondonClockDate;
  readonly service: DRService;
}

/** Undefined without a leg. */
export const getLastArrival = (legs: readonly TravelledLeg[]) =>
  legs.reduce<number | undefined>((lastArrival, { departingAround, service }) => {
    const departure = getDeparture(service, getSearchTime(departingAround, lastArrival));
    return findNext(service.arrivalTime, departure);
  }, undefined);

/** Leaves out trains that had gone when the last one arrived. The first must leave on the delayed day. */
export const selectServices = (
  services: readonly DRService[],
  searchTime: number,
  lastArrival?: number,
) =>
  services.filter((service) => {
    const departure = getDeparture(service, searchTime);
    return lastArrival === undefined ? departure >= 0 && departure < DAY : departure >= lastArrival;
  });

/** "yyyy-MM-ddTHH:mm:ss" */
export const toDateTime = (delayedDay: string, minutes: number) =>
  new Date(Date.parse(`${delayedDay}T00:00:00Z`) + minutes * 60_000).toISOString().slice(0, 19);
