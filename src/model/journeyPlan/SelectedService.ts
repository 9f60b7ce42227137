import { ReservableStates, TransitModes } from '@/config/journeys';
import { construct, fields, Model, resolveWith } from '../build';
import { Fare } from './Fare';
import { Journey } from './Journey';

/** The service and fare that the customer selected and will add to the basket. */
export class SelectedService extends Model {
  /** For a season ticket it only has the stations. */
  readonly journey?: Journey;
  /** When a fare is bought again, it only has its `id`. */
  readonly fare?: Fare;
  /** Set on the outward journey of a return search, to compare with the price of two singles. */
  readonly cheapestReturnFare?: Fare;
  readonly isSeason?: boolean;
  /** Whether it is the cheapest of the fares shown. */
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

  /** Reservations are possible unless the train says otherwise. */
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
