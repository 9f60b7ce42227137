import { ServiceTime } from '@/model/ServiceTime';
import type { ReceivedAlert } from './records';

const MINUTE = 60;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;
const MONTH = 30 * DAY;
const YEAR = 365 * DAY;

const units = [
  ['second', 1, MINUTE],
  ['minute', MINUTE, HOUR],
  ['hour', HOUR, DAY],
  ['day', DAY, MONTH],
  ['month', MONTH, YEAR],
  ['year', YEAR, Number.POSITIVE_INFINITY],
] as const;

/** How long ago the alert was sent, for example "5 minutes". */
export const getAge = ({ datetimeSent }: Pick<ReceivedAlert, 'datetimeSent'>) => {
  const seconds = ServiceTime.now().diff(new ServiceTime(datetimeSent), 'seconds').seconds;
  const [unit, length] = units.find(([, , limit]) => seconds < limit) ?? units[0];
  const count = Math.max(Math.round(seconds / length), 0);
  if (unit === 'month' && count === 12) {
    return '1 year';
  }
  return `${count} ${unit}${count === 1 ? '' : 's'}`;
};

/** Those sent in the same second keep their order. */
export const sortNewestFirst = (alerts: readonly ReceivedAlert[]) =>
  [...alerts].sort((a, b) => b.datetimeSent.localeCompare(a.datetimeSent));
