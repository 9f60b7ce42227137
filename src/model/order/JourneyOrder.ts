/*
 * Holds a journey as an ordered list of legs and derives its ends, times and duration from them.
 * Legs with a timetable fix the clock times. Transfers at either end add minutes, which extend the
 * journey outwards from the first departure and the last arrival.
 */
import { construct, fields, Model, resolveAllWith } from '../build';
import { ServiceTime } from '../ServiceTime';
import { LegOrder } from './LegOrder';

const MINUTE = 60_000;

export class JourneyOrder extends Model {
  readonly id?: string;
  readonly validFrom?: ServiceTime;
  readonly validTo?: ServiceTime;
  readonly legs: readonly LegOrder[] = [];
  /** Four digits: two for months, then two for days. */
  readonly validityPeriod?: string;

  constructor(record?: object) {
    super();
    construct<JourneyOrder>(this, record, {
      id: fields.string,
      validFrom: fields.serviceTime,
      validTo: fields.serviceTime,
      legs: resolveAllWith(LegOrder),
      validityPeriod: fields.string,
    });
  }

  getDepartureTime() {
    let transfers = 0;
    // A 10-minute walk before a 10:00 train gives 09:50. The default of 0 matters, as adding
    // undefined would turn the sum into NaN.
    for (const { departure, transferTime = 0 } of this.legs) {
      if (departure) {
        return ServiceTime.fromTimestamp(departure.getTimestamp() - transfers * MINUTE);
      }
      transfers += transferTime;
    }
    return undefined;
  }

  getArrivalTime() {
    let transfers = 0;
    // Copied first because reverse works in place and would leave the legs back to front for the
    // other methods.
    for (const { arrival, transferTime = 0 } of [...this.legs].reverse()) {
      if (arrival) {
        return ServiceTime.fromTimestamp(arrival.getTimestamp() + transfers * MINUTE);
      }
      transfers += transferTime;
    }
    return undefined;
  }

  getOrigin() {
    return this.legs[0]?.origin;
  }

  getDestination() {
    return this.legs.at(-1)?.destination;
  }

  hasOrigin() {
    return this.getOrigin() !== undefined;
  }

  hasDestination() {
    return this.getDestination() !== undefined;
  }

  hasLegs() {
    return this.legs.length > 0;
  }

  getDuration() {
    const departure = this.getDepartureTime();
    const arrival = this.getArrivalTime();
    return departure && arrival ? ServiceTime.getDuration(arrival, departure) : undefined;
  }

  getChanges() {
    // Counts the joins between legs, transfers included: walk, train, walk gives 2.
    return this.legs.length - 1;
  }

  getLegsWithSeats() {
    return this.legs.filter((leg) => leg.hasSeats());
  }

  isExpired() {
    // A journey without an end date does not expire. At the exact end it is still valid, and the
    // device's clock decides.
    return this.validTo !== undefined && this.validTo.getTimestamp() < Date.now();
  }
}
