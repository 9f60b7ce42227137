import { ServiceTime } from '@/model/ServiceTime';
import type { FoundJourney } from './getPassengerAssistServices';

type Ends = Pick<FoundJourney, 'origin' | 'destination'>;

export const getDeparture = ({ origin }: Ends) => origin.time?.scheduledTime ?? '';
export const getArrival = ({ destination }: Ends) => destination.time?.scheduledTime ?? '';

/** "HH:mm" of a date-time or of a time with seconds. */
export const getClock = (time = '') => /(?:^|T)(\d\d:\d\d)/.exec(time)?.[1] ?? '--:--';

export const getMinutes = (journey: Ends) =>
  Math.trunc(
    new ServiceTime(getArrival(journey)).diff(new ServiceTime(getDeparture(journey)), 'minutes')
      .minutes,
  );

/** The clock time of the first journey to leave. */
export const getEarliestClock = (journeys: readonly Ends[]) =>
  getClock(journeys.map(getDeparture).sort()[0]);
