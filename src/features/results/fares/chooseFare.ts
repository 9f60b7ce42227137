import type { ActorRefFrom } from 'xstate';
import { getOrderDetails } from '@/features/order/openOrder';
import type { pointToPointMachine } from '@/features/results/search/pointToPointMachine';
import type { Fare } from '@/model/journeyPlan/Fare';
import type { Journey } from '@/model/journeyPlan/Journey';
import { recordFare, recordTicket } from './basketRecords';

export type PointToPointService = ActorRefFrom<typeof pointToPointMachine>;

export interface FareChoice {
  readonly fare?: Fare;
  readonly isCheapest: boolean;
  /** The price of both journeys in pounds, such as "12.50"; 0 if it is not known. */
  readonly overallPrice: string | 0;
}

/**
 * Orders the journey with this fare. Returns true if the customer has to continue in the results
 * list: with the return journey or, when the outward choice no longer counts, with the outward one.
 */
export const chooseFare = (
  pointToPointService: PointToPointService,
  journey: Journey,
  isWayBack: boolean,
  { fare, isCheapest, overallPrice }: FareChoice,
) => {
  const search = pointToPointService.getSnapshot();
  if (!fare || search.hasTag('loading') || search.hasTag('orderLoading')) {
    return false;
  }
  const { outboundService } = search.context;
  const { orderId } = getOrderDetails();
  const chosen = { fare, journey, isCheapest };

  if (!search.matches('return')) {
    recordTicket({ fare, outward: journey, value: fare.getPrice() });
    recordFare(fare, orderId);
    pointToPointService.send({ type: 'OUTBOUND_SERVICE_ORDERED', outboundService: chosen });
    return false;
  }
  if (isWayBack && outboundService) {
    recordTicket({ fare, outward: outboundService.journey, inward: journey, value: overallPrice });
    recordFare(fare, orderId);
    pointToPointService.send({ type: 'RETURN_SERVICE_ORDERED', returnService: chosen });
    return false;
  }
  // A double press must not order the outward service for the return journey, too.
  if (!isWayBack && !outboundService) {
    recordFare(fare, orderId);
    pointToPointService.send({ type: 'OUTBOUND_SERVICE_SELECTED', outboundService: chosen });
  }
  return true;
};
