import { construct, fields, Model, resolveWith } from '../build';
import { TripOrder } from './TripOrder';

/** A ticket that was changed after its purchase, with the trip as it was before. */
export class AmendedTicket extends Model {
  readonly amended?: boolean;
  /** The ids of the old ticket and of its replacement. */
  readonly amendedTicket?: number;
  readonly newTicket?: number;
  readonly amendedTrip?: TripOrder;

  constructor(record?: object) {
    super();
    construct<AmendedTicket>(this, record, {
      amended: fields.boolean,
      amendedTicket: fields.number,
      newTicket: fields.number,
      amendedTrip: resolveWith(TripOrder),
    });
  }
}
