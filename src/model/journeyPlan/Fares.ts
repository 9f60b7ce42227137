import { JourneyDirections } from '@/config/journeyPlanner';
import { construct, Model, resolveAllWith, resolveWith } from '../build';
import { CheapestFare } from './CheapestFare';
import { Fare } from './Fare';

/** The fares on offer for one service; amounts are in pence. */
export class Fares extends Model {
  readonly singles: readonly Fare[] = [];
  readonly returns: readonly Fare[] = [];
  readonly cheapest?: CheapestFare;

  constructor(record?: object) {
    super();
    construct<Fares>(this, record, {
      singles: resolveAllWith(Fare),
      returns: resolveAllWith(Fare),
      cheapest: resolveWith(CheapestFare),
    });
  }

  /**
   * Returns the first of several equally cheap fares, and one without a price only if there is no
   * other.
   */
  static getCheapestFromList(fares: readonly Fare[]) {
    const price = (fare: Fare) => fare.totalPrice ?? Number.POSITIVE_INFINITY;
    return fares.reduce<Fare | undefined>(
      (cheapest, fare) => (cheapest && price(cheapest) <= price(fare) ? cheapest : fare),
      undefined,
    );
  }

  getAllFares() {
    return [...this.singles, ...this.returns];
  }

  getCheapestFare() {
    return Fares.getCheapestFromList(this.getAllFares());
  }

  getCheapestOutwardSingle() {
    return this.cheapest?.outwardSingle;
  }

  getCheapestInwardSingle() {
    return this.cheapest?.inboundSingle;
  }

  getCheapestReturn() {
    return this.cheapest?.return;
  }

  getCheapestOutwardSinglePrice() {
    return this.getCheapestOutwardSingle()?.getPrice();
  }

  getCheapestInwardSinglePrice() {
    return this.getCheapestInwardSingle()?.getPrice();
  }

  getCheapestReturnPrice() {
    return this.getCheapestReturn()?.getPrice();
  }

  getCheapestSinglesPrice() {
    const outward = this.getCheapestOutwardSinglePrice();
    const inward = this.getCheapestInwardSinglePrice();
    return outward === undefined ? inward : outward + (inward ?? 0);
  }

  /**
   * The cheapest way to travel out: a single, or the return ticket if that costs no more than two
   * singles.
   */
  getCheapestOutwardAny() {
    const singles = this.getCheapestSinglesPrice() || Number.POSITIVE_INFINITY;
    const returnPrice = this.getCheapestReturnPrice() || Number.POSITIVE_INFINITY;
    return singles < returnPrice ? this.getCheapestOutwardSingle() : this.getCheapestReturn();
  }

  getCheapestForDirection(direction: JourneyDirections) {
    return direction === JourneyDirections.OUTWARD
      ? this.getCheapestOutwardAny()
      : this.getCheapestInwardSingle();
  }

  getCheapestTotalPrice() {
    return this.cheapest?.totalPrice;
  }
}
