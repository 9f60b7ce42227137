import { construct, fields, Model, resolveWith } from '../build';
import { Fare } from './Fare';

/** The cheapest fares for one service, as the back end chose them. */
export class CheapestFare extends Model {
  readonly outwardSingle?: Fare;
  readonly inboundSingle?: Fare;
  readonly return?: Fare;
  /** Pence. */
  readonly totalPrice?: number;

  constructor(record?: object) {
    super();
    construct<CheapestFare>(this, record, {
      outwardSingle: resolveWith(Fare),
      inboundSingle: resolveWith(Fare),
      return: resolveWith(Fare),
      totalPrice: fields.number,
    });
  }
}
