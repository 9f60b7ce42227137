import { type LondonClockDate, toLondonClockDate } from './londonTime';
import { ServiceTime } from './ServiceTime';

/** Turns the back end's date into one for a date picker; null if there is none. */
export const toPickerDate = (text?: string | null): LondonClockDate | null => {
  const time = text ? new ServiceTime(text) : undefined;
  return time?.isValid ? toLondonClockDate(time.getTimestamp()) : null;
};
