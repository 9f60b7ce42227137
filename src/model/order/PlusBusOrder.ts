/*
 * Groups the bus fares of a trip by direction and by end of the journey. Each direction is
 * converted by toPair, and getFares flattens what is there into one list.
 */
import { type BackEndRecord, construct, fields, Model, resolveWith } from '../build';
import { FareOrder } from './FareOrder';

/** The bus fares at both ends of one direction. */
export interface PlusBusPair {
  readonly origin?: FareOrder;
  readonly destination?: FareOrder;
}

const toFare = resolveWith(FareOrder);

/**
 * Gives undefined when neither end has a fare, so an empty object does not become an empty pair.
 * The value must not be null or undefined, because destructuring either one throws.
 */
const toPair = (value: unknown): PlusBusPair | undefined => {
  const { origin, destination } = value as BackEndRecord;
  return origin || destination
    ? { origin: toFare(origin), destination: toFare(destination) }
    : undefined;
};

export class PlusBusOrder extends Model {
  readonly id?: string;
  readonly outward?: PlusBusPair;
  readonly inward?: PlusBusPair;

  constructor(record?: object) {
    super();
    construct<PlusBusOrder>(this, record, {
      id: fields.string,
      outward: toPair,
      inward: toPair,
    });
  }

  /**
   * The order is fixed: outward before inward, and origin before destination within each.
   */
  getFares() {
    return [
      this.outward?.origin,
      this.outward?.destination,
      this.inward?.origin,
      this.inward?.destination,
    ].filter((fare) => fare !== undefined);
  }
}
