import { useMemo } from 'react';
import { JourneyDirections } from '@/config/journeyPlanner';
import type { Fare } from '@/model/journeyPlan/Fare';

export interface FareContext {
  /** The fare chosen for the outward journey; undefined while that is being chosen. */
  readonly selectedOutwardFare?: Fare;
  /** Whether outward and return journey are chosen one after the other. */
  readonly isReturn: boolean;
  readonly direction: JourneyDirections;
  /** The price in pence of the cheapest single back, over the whole list. */
  readonly cheapestInwardPrice?: number;
  /** In pence; with 0, no fare counts as the cheapest. */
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

/** The price of both journeys with this fare in pence, and whether it is the lowest in the list. */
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
