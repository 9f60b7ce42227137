import { TZDate, tz } from '@date-fns/tz';
import { format, parseISO } from 'date-fns';

const zone = 'Europe/London';

/** Lets date-fns read and calculate in London time. */
export const london = (moment: Date | number) => new TZDate(+moment, zone);

/** Such as "2026-07-01T09:30:00", the format in nearly all requests and responses. */
export const timeText = (moment: Date | number) => format(london(moment), "yyyy-MM-dd'T'HH:mm:ss");

export const dateText = (moment: Date | number) => format(london(moment), 'yyyy-MM-dd');

/** Reads a date or date-time as London time. */
export const fromText = (text: string) => london(parseISO(text, { in: tz(zone) }));

/** The back end's clock. It runs like the real one, but can be set to another time. */
export class Clock {
  private shiftedBy = 0;

  constructor(begin?: string) {
    if (begin) this.set(begin);
  }

  time() {
    return Date.now() + this.shiftedBy;
  }

  now() {
    return london(this.time());
  }

  shift(milliseconds: number) {
    this.shiftedBy += milliseconds;
  }

  /** Continues from this London time, such as "2026-07-01T09:30:00". */
  set(text: string) {
    this.shiftedBy = +fromText(text) - Date.now();
  }

  reset() {
    this.shiftedBy = 0;
  }
}
