/*
 * One part of a journey, either a timed service or a transfer with a length in minutes. The
 * journey adds up transfer lengths around the departure and arrival times to find its own times,
 * and uses hasSeats to filter its legs.
 */
import { construct, fields, Model, resolveAllWith, resolveWith } from '../build';
import type { ServiceTime } from '../ServiceTime';
import { Station } from '../Station';
import { Seat } from './Seat';
import { TOC } from './TOC';

export class LegOrder extends Model {
  readonly id?: string;
  readonly origin?: Station;
  readonly destination?: Station;
  /** A transfer has no timetable, so neither departure nor arrival. */
  readonly departure?: ServiceTime;
  readonly arrival?: ServiceTime;
  /** Minutes. */
  readonly transferTime?: number;
  readonly mode?: string;
  readonly toc?: TOC;
  readonly facilities?: string;
  readonly seats: readonly Seat[] = [];
  readonly reservable?: string;
  readonly rsid?: string;
  readonly tuid?: string;
  readonly isTemporaryTrain?: boolean;

  constructor(record?: object) {
    super();
    construct<LegOrder>(this, record, {
      id: fields.string,
      origin: resolveWith(Station),
      destination: resolveWith(Station),
      departure: fields.serviceTime,
      arrival: fields.serviceTime,
      transferTime: fields.number,
      mode: fields.string,
      toc: resolveWith(TOC),
      facilities: fields.string,
      seats: resolveAllWith(Seat),
      reservable: fields.string,
      rsid: fields.string,
      tuid: fields.string,
      isTemporaryTrain: fields.boolean,
    });
  }

  hasSeats() {
    // Counted places, such as those with *** for the seat or the coach, do not qualify, so a leg
    // with nothing else has no seats here. One other seat is enough, and an empty list gives
    // false.
    return this.seats.some((seat) => !seat.isCountedPlace());
  }
}
