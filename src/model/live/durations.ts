import type { MomentDate } from '../londonTime';
import { getDifferenceInMinutes } from './railTime';
import type { TimeText } from './records';

/** Such as "1 min" or "5 mins". */
export const formatMinutes = (minutes: number) => `${minutes} ${minutes === 1 ? 'min' : 'mins'}`;

/** Such as "1 hr 5 mins". Full hours end in a space: "1 hr ". */
export const formatDuration = (minutes: number) => {
  const total = Math.round(minutes);
  if (!(total > 0)) {
    return '';
  }
  const hours = Math.floor(total / 60);
  const rest = total % 60;
  const hoursPart = hours > 0 ? `${hours} ${hours === 1 ? 'hr' : 'hrs'} ` : '';
  return `${hoursPart}${rest > 0 ? formatMinutes(rest) : ''}`;
};

export const getDuration = (
  start: TimeText | MomentDate,
  end: TimeText | MomentDate,
  minutes?: number | null,
) => formatDuration(minutes || getDifferenceInMinutes(end, start));
