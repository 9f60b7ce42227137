import type { Fare } from '@/model/journeyPlan/Fare';
import type { Fares } from '@/model/journeyPlan/Fares';
import type { Service } from '@/model/journeyPlan/Service';
import type { ServiceTime } from '@/model/ServiceTime';

export type OtherFaresParameters = {
  service: Service;
  fares: Fares;
  /** Chosen for the way out; there is none while the way out is being chosen. */
  selectedOutwardFare?: Fare;
  cheapestFare?: Fare;
  /** Pence, over the whole list of services. */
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

/** A fare on offer, or one of an order written in the same form. */
export type DescribedFare = Partial<Pick<Fare, DescribedFields>> & {
  readonly getDepartureTime?: () => ServiceTime | undefined;
};

export type FareMoreInfoParameters = {
  fare: DescribedFare;
  /** Of a trip that is made on two fares. */
  returnFare?: DescribedFare;
  /** Pence. */
  overallPrice?: number;
};

/** Pence. */
export type PlanOysterInfoParameters =
  { oysterPrice?: number; ticketPrice?: number; isSeason?: boolean } | undefined;
