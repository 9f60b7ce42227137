import { type Clock, dateText } from '../clock';
import { numberFrom, timeAt } from './serviceDay';
import type { Call, Run, Train } from './trains';

/** How a train differs from the timetable on one day. */
export type Disruption = {
  /** In minutes, the same at all stops. */
  delay: number;
  /** Waits at its first stop, and nobody knows for how long. */
  isHeld: boolean;
  /** The part of the route that is cancelled. */
  cancelled: 'none' | 'all' | 'start' | 'end';
};

const onTime: Disruption = { delay: 0, isHeld: false, cancelled: 'none' };

/** The late and cancelled trains among every 40 of a line; all others are on time. */
const pattern: Readonly<Record<number, Pick<Disruption, 'delay' | 'cancelled'>>> = {
  3: { delay: 4, cancelled: 'none' },
  9: { delay: 17, cancelled: 'none' },
  14: { delay: 0, cancelled: 'all' },
  18: { delay: 7, cancelled: 'none' },
  23: { delay: 32, cancelled: 'none' },
  27: { delay: 0, cancelled: 'end' },
  31: { delay: 5, cancelled: 'none' },
  36: { delay: 0, cancelled: 'start' },
};

/**
 * Knows which trains are late or cancelled. Trains after today run on time unless `set` says
 * otherwise.
 */
export class Running {
  private readonly known = new Map<string, Disruption>();
  /** Cached for a minute, as one search reads it thousands of times. */
  private today = { minute: 0, date: '' };

  constructor(private readonly clock: Clock) {}

  /** Changes one train, for tests and developers. */
  set(rid: string, disruption: Partial<Disruption>) {
    this.known.set(rid, { ...onTime, ...disruption });
  }

  of({ rid, uid, date }: Run): Disruption {
    const known = this.known.get(rid);
    if (known || date > this.getToday()) {
      return known ?? onTime;
    }
    const place = numberFrom(date + uid.slice(0, 3)) + Number(uid.slice(3));
    return { ...onTime, ...pattern[place % 40] };
  }

  private getToday() {
    const minute = Math.floor(this.clock.time() / 60_000);
    if (minute !== this.today.minute) {
      this.today = { minute, date: dateText(this.clock.now()) };
    }
    return this.today.date;
  }

  isCancelledAt(train: Train, call: Call) {
    const { cancelled } = this.of(train);
    const isInFirstHalf = train.calls.indexOf(call) < train.calls.length / 2;
    return cancelled === 'all' || cancelled === (isInFirstHalf ? 'start' : 'end');
  }

  /** The scheduled and the expected times at a stop. */
  timesOf(train: Train, call: Call) {
    const { delay } = this.of(train);
    const write = (minutes: number | undefined, late: number) =>
      minutes === undefined ? undefined : timeAt(train.date, minutes + late);
    return {
      scheduled: { arrival: write(call.arrival, 0), departure: write(call.departure, 0) },
      expected: { arrival: write(call.arrival, delay), departure: write(call.departure, delay) },
    };
  }
}
