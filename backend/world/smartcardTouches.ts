import { getDay, set, subDays } from 'date-fns';
import { london } from './clock';

const HOME = 'TONBRIDGE';
const WORK = 'LONDON BRIDGE';
/** The journey to work and the way back, the latest touch first. */
const touches = [
  { hours: 18, minutes: 24, isIn: false, station: HOME },
  { hours: 17, minutes: 38, isIn: true, station: WORK },
  { hours: 8, minutes: 56, isIn: false, station: WORK },
  { hours: 8, minutes: 7, isIn: true, station: HOME },
] as const;

const DAYS = 14;
const weekend = [0, 6];

/** Where and when a commuter's card was held to the gates, up to yesterday. */
export const touchesOf = (now: Date) =>
  Array.from({ length: DAYS }, (_, index) => subDays(london(now), index + 1))
    .filter((day) => !weekend.includes(getDay(day)))
    .flatMap((day) =>
      touches.map(({ hours, minutes, isIn, station }) => ({
        dateTime: new Date(+set(day, { hours, minutes, seconds: 0 })).toISOString(),
        type: `Journey record - Check ${isIn ? 'in' : 'out'}`,
        attributes: { LocationName: station },
      })),
    );
