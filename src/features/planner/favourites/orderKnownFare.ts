import type { AnalyticsPurchaseTrigger } from '@/config/analyticsNames';
import { addToOrder } from '@/features/order/addToOrder';
import type { Fare } from '@/model/journeyPlan/Fare';
import { SelectedService } from '@/model/journeyPlan/SelectedService';

/** First-class seasons are ordered by the id of the fare that they were compared with. */
export const getComparedFareId = (fare: Fare) =>
  fare.isFirstClass() ? fare.ticketToCompareWith?.id : undefined;

/**
 * Buys a fare without a journey. A new order takes a season ticket as a chosen service, whose id may
 * differ from the fare's: `seasonFareId`.
 */
export const orderKnownFare = (
  fare: Fare,
  trigger: AnalyticsPurchaseTrigger,
  seasonFareId = fare.id,
) =>
  addToOrder({
    outboundService: new SelectedService(),
    firstService: fare.isSeason()
      ? new SelectedService({ fare: { ...fare, id: seasonFareId }, isSeason: true })
      : undefined,
    fareOnly: fare.id,
    offeredFare: fare,
    trigger,
  });
