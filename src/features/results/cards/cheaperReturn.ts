import type { ServiceSelection } from '@/features/order/serviceSelection';
import type { Fare } from '@/model/journeyPlan/Fare';
import type { Service } from '@/model/journeyPlan/Service';

/**
 * Whether the two chosen singles cost no less than the return fare on which the way out was offered, too.
 * One that is not valid on the chosen way back is no alternative.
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
