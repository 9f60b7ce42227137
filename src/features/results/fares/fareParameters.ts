import type { Fare } from '@/model/journeyPlan/Fare';
import type { Fares } from '@/model/journeyPlan/Fares';
import type { Service } from '@/model/journeyPlan/Service';
import type { ServiceTime } from '@/model/ServiceTime';

export type OtherFaresParameters = {
  service: Service;
  fares: Fares;
  /** The fare chosen for the outward journey; undefined while that is being chosen. */
  selectedOutwardFare?: Fare;
  cheapestFare?: Fare;
  /** In pence, the cheapest of all services listed. */
  cheapestInwardPrice?: number;
  cheapestJourneyPrice?: number;
};

type DescribedFields =
  | 'ticketType'
  | 'tickets'
  | 'origin'
  | 'destination'
  | 'route'
  | 'outwardValidity'
  | 'returnValidity'
  | 'alternateOrigins'
  | 'alternateDestinations'
  | 'restriction'
  | 'discountName'
  | 'originalTotalPrice'
  | 'totalPrice';

/** A fare from the results, or one from an order in the same form. */
export type DescribedFare = Partial<Pick<Fare, DescribedFields>> & {
  readonly getDepartureTime?: () => ServiceTime | undefined;
};

export type FareMoreInfoParameters = {
  fare: DescribedFare;
  /** The second fare of a trip with one fare for each direction. */
  returnFare?: DescribedFare;
  /** In pence. */
  overallPrice?: number;
};

/** In pence. */
export type PlanOysterInfoParameters =
  { oysterPrice?: number; ticketPrice?: number; isSeason?: boolean } | undefined;
