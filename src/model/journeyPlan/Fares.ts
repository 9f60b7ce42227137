import { JourneyDirections } from '@/config/journeyPlanner';
import { construct, Model, resolveAllWith, resolveWith } from '../build';
import { CheapestFare } from './CheapestFare';
import { Fare } from './Fare';

/** The fares on offer for one service; amounts are pence. */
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

  /** Of fares that cost the same it is the first; one without a price only stands in for none. */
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

  /** What an outward journey costs least with: its single, or a return when two singles cost no less. */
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
