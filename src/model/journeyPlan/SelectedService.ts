import { ReservableStates, TransitModes } from '@/config/journeys';
import { construct, fields, Model, resolveWith } from '../build';
import { Fare } from './Fare';
import { Journey } from './Journey';

/** The service and fare that the customer chose, on their way into the basket. */
export class SelectedService extends Model {
  /** Of a season ticket it knows the stations alone. */
  readonly journey?: Journey;
  /** Ordered again, a fare has its `id` alone. */
  readonly fare?: Fare;
  /** For the way out of a return search: what the chosen singles are compared to. */
  readonly cheapestReturnFare?: Fare;
  readonly isSeason?: boolean;
  /** Of the fares shown. */
  readonly isCheapest?: boolean;

  constructor(record?: object) {
    super();
    construct<SelectedService>(this, record, {
      journey: resolveWith(Journey),
      fare: resolveWith(Fare),
      cheapestReturnFare: resolveWith(Fare),
      isSeason: fields.boolean,
      isCheapest: fields.boolean,
    });
  }

  /** A train that does not say otherwise takes reservations. */
  checkIsSeatReservationPossible() {
    return this.journey?.legs?.some(({ serviceDetails }) => {
      const isTrain = serviceDetails?.mode === TransitModes.TRAIN;
      return (
        isTrain &&
        !serviceDetails.isCountedPlace &&
        serviceDetails.reservable !== ReservableStates.NO
      );
    });
  }
}
