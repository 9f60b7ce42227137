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
  /** Pounds, "12.50", for both ways; 0 when it is not known. */
  readonly overallPrice: string | 0;
}

/**
 * Orders the journey on the fare. True when the customer has to go on in the list of results: to the ways
 * back, or to the ways out when the one chosen before is forgotten.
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
  const order = getOrderDetails();
  const chosen = { fare, journey, isCheapest };

  if (!search.matches('return')) {
    recordTicket({ fare, outward: journey, value: fare.getPrice() });
    recordFare(fare, order.orderId);
    pointToPointService.send({
      type: 'OUTBOUND_SERVICE_ORDERED',
      outboundService: chosen,
      ...order,
    });
    return false;
  }
  if (isWayBack && outboundService) {
    recordTicket({ fare, outward: outboundService.journey, inward: journey, value: overallPrice });
    recordFare(fare, order.orderId);
    pointToPointService.send({ type: 'RETURN_SERVICE_ORDERED', returnService: chosen, ...order });
    return false;
  }
  // Pressed twice, a way out must not be ordered as the way back, too.
  if (!isWayBack && !outboundService) {
    recordFare(fare, order.orderId);
    pointToPointService.send({ type: 'OUTBOUND_SERVICE_SELECTED', outboundService: chosen });
  }
  return true;
};
