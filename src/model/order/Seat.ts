/*
 * Describes a reserved place on a train and recognises a reservation that names no particular
 * seat. The marker for such a place comes from the configuration.
 */
import { SEAT_COUNTED_PLACE } from '@/config/seatPreferences';
import { construct, fields, Model } from '../build';

export class Seat extends Model {
  readonly seat?: string;
  readonly coach?: string;
  readonly attributes: readonly string[] = [];
  readonly supplement?: unknown;

  constructor(record?: object) {
    super();
    construct<Seat>(this, record, {
      seat: fields.string,
      coach: fields.string,
      attributes: fields.strings,
      supplement: fields.identity,
    });
  }

  /** Whether the passenger has a reservation without a particular seat. */
  isCountedPlace() {
    // The marker in either field is enough, even if the other one holds something else.
    return this.seat === SEAT_COUNTED_PLACE || this.coach === SEAT_COUNTED_PLACE;
  }
}
