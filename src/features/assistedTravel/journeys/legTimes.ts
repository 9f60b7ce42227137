import { ServiceTime } from '@/model/ServiceTime';
import type { UP3Leg } from '../assistanceRecords';
import { formatTimeNumber } from '../conversions';

type Legs = readonly UP3Leg[] | null | undefined;

/** "2024-03-05" for "05/03/2024". */
const toIsoDay = (day = '') => day.split('/').reverse().join('-');

const toClock = (hour?: string, minutes?: string) =>
  hour && minutes ? `${formatTimeNumber(hour)}:${formatTimeNumber(minutes)}` : undefined;

const toTime = (day?: string, clock?: string) =>
  day && clock ? new ServiceTime(`${toIsoDay(day)}T${clock}:00`) : undefined;

/** When and where the first train leaves. */
export const getStart = (legs: Legs) => {
  const leg = legs?.[0];
  const clock = toClock(leg?.departureHour, leg?.departureMinutes);
  return {
    day: leg && toIsoDay(leg.departureDate),
    clock,
    time: toTime(leg?.departureDate, clock),
    nlc: leg?.departure?.nlc?.slice(0, 4),
  };
};

/** When and where the last train arrives. */
export const getEnd = (legs: Legs) => {
  const leg = legs?.at(-1);
  const clock = toClock(leg?.arrivalHour, leg?.arrivalMinutes);
  return {
    day: leg && toIsoDay(leg.arrivalDate),
    clock,
    time: toTime(leg?.arrivalDate, clock),
    nlc: leg?.arrival?.nlc?.slice(0, 4),
  };
};
