import type { ServiceSelection } from '@/features/order/serviceSelection';
import type { Fare } from '@/model/journeyPlan/Fare';
import type { Service } from '@/model/journeyPlan/Service';

/**
 * Compares the two chosen singles with the return fare that was offered for the outward journey.
 * Undefined if the singles cost less, or the return fare is not valid on the journey back.
 */
export const compareToReturn = (outward: ServiceSelection, fare: Fare, inward: Service) => {
  const returnFare = outward.cheapestReturnFare;
  const returnPrice = returnFare?.getPrice();
  const isValidBack = inward.fares.returns.some(({ id }) => id === returnFare?.id);
  if (outward.fare?.isReturn() || !returnPrice || !isValidBack) {
    return undefined;
  }
  const fullPrice = (outward.fare?.getPrice() ?? 0) + fare.getPrice();
  return fullPrice < returnPrice
    ? undefined
    : { fullPrice, cheaperTicketDiff: fullPrice - returnPrice };
};
