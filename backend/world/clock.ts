import { TZDate, tz } from '@date-fns/tz';
import { format, parseISO } from 'date-fns';

const zone = 'Europe/London';

/** A moment that date-fns reads and reckons with on the London wall clock. */
export const london = (moment: Date | number) => new TZDate(+moment, zone);

/** "2026-07-01T09:30:00", the form of times in nearly every body. */
export const timeText = (moment: Date | number) => format(london(moment), "yyyy-MM-dd'T'HH:mm:ss");

export const dateText = (moment: Date | number) => format(london(moment), 'yyyy-MM-dd');

/** Reads a time or date text as London time. */
export const fromText = (text: string) => london(parseISO(text, { in: tz(zone) }));

/** The world's time: it runs with the real one, and can be shifted. */
export class Clock {
  private shiftedBy = 0;

  /** In milliseconds. */
  time() {
    return Date.now() + this.shiftedBy;
  }

  now() {
    return london(this.time());
  }

  shift(milliseconds: number) {
    this.shiftedBy += milliseconds;
  }

  /** Goes on from the given London time, for example "2026-07-01T09:30:00". */
  set(text: string) {
    this.shiftedBy = +fromText(text) - Date.now();
  }

  reset() {
    this.shiftedBy = 0;
  }
}
