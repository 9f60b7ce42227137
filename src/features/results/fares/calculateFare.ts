import { useMemo } from 'react';
import { JourneyDirections } from '@/config/journeyPlanner';
import type { Fare } from '@/model/journeyPlan/Fare';

export interface FareContext {
  /** Chosen for the way out; there is none while the ways out are listed. */
  readonly selectedOutwardFare?: Fare;
  /** The way out and the way back are chosen one after the other. */
  readonly isReturn: boolean;
  readonly direction: JourneyDirections;
  /** Pence of the cheapest single back, over the whole list. */
  readonly cheapestInwardPrice?: number;
  /** Pence; 0 marks no fare as the cheapest. */
  readonly cheapestOverallPrice?: number;
}

interface FareInput extends FareContext {
  readonly fare?: Fare;
}

const getOverallPrice = ({
  fare,
  selectedOutwardFare,
  isReturn,
  direction,
  cheapestInwardPrice,
}: FareInput) => {
  if (direction === JourneyDirections.INWARD) {
    const outwardPrice = selectedOutwardFare?.getPrice() ?? 0;
    return selectedOutwardFare?.isReturn() ? outwardPrice : outwardPrice + (fare?.getPrice() ?? 0);
  }
  if (!fare || !isReturn || fare.isReturn()) {
    return fare?.getPrice();
  }
  return cheapestInwardPrice === undefined ? undefined : fare.getPrice() + cheapestInwardPrice;
};

/** What both ways cost with this fare, in pence, and whether nothing on the list costs less. */
export const calculateFare = (input: FareInput) => {
  const overallPrice = getOverallPrice(input);
  const isCheapest =
    input.fare !== undefined &&
    overallPrice !== undefined &&
    overallPrice === input.cheapestOverallPrice;
  return { overallPrice, isCheapest };
};

export const useFareCalculator = ({
  fare,
  selectedOutwardFare,
  isReturn,
  direction,
  cheapestInwardPrice,
  cheapestOverallPrice,
}: FareInput) =>
  useMemo(
    () =>
      calculateFare({
        fare,
        selectedOutwardFare,
        isReturn,
        direction,
        cheapestInwardPrice,
        cheapestOverallPrice,
      }),
    [fare, selectedOutwardFare, isReturn, direction, cheapestInwardPrice, cheapestOverallPrice],
  );
