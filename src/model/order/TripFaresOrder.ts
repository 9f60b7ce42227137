/*
 * Holds the fares of one trip in a slot for each role, with bus fares kept apart. The lookups for
 * special tickets go through getAllFares, because such a fare can sit in any of its slots.
 */
import { construct, Model, resolveWith } from '../build';
import { FareOrder } from './FareOrder';
import { PlusBusOrder } from './PlusBusOrder';

export class TripFaresOrder extends Model {
  readonly outwardSingle?: FareOrder;
  readonly returnSingle?: FareOrder;
  readonly return?: FareOrder;
  readonly season?: FareOrder;
  readonly fareOnly?: FareOrder;
  readonly plusBus?: PlusBusOrder;

  constructor(record?: object) {
    super();
    construct<TripFaresOrder>(this, record, {
      outwardSingle: resolveWith(FareOrder),
      returnSingle: resolveWith(FareOrder),
      return: resolveWith(FareOrder),
      season: resolveWith(FareOrder),
      fareOnly: resolveWith(FareOrder),
      plusBus: resolveWith(PlusBusOrder),
    });
  }

  /**
   * Empty slots stay in the list as undefined, so callers need optional access. The order decides
   * which fare the lookups below return when several match: the first one wins. Bus fares are not
   * included.
   */
  getAllFares() {
    return [this.outwardSingle, this.returnSingle, this.return, this.season, this.fareOnly];
  }

  getDayPassFare() {
    return this.getAllFares().find((fare) => fare?.isDayPass());
  }

  getRoversRangersFare() {
    return this.getAllFares().find((fare) => fare?.isRoversRangers());
  }

  getSmartCarnetFare() {
    return this.getAllFares().find((fare) => fare?.isSmartCarnet());
  }
}
