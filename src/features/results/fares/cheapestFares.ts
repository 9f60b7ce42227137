/*
 * Finds the cheapest offer at two levels: the fare for one service, and the lowest price across a
 * list of services. The list's price depends on the outward choice, since an outward single has to
 * be paid on top of the way back.
 */
import { useMemo } from 'react';
import { JourneyDirections } from '@/config/journeyPlanner';
import type { Fare } from '@/model/journeyPlan/Fare';
import type { Service } from '@/model/journeyPlan/Service';
import type { Services } from '@/model/journeyPlan/Services';

/** The fare shown on a service's card. */
export const useCheapestFare = (
  service?: Service,
  direction: JourneyDirections = JourneyDirections.OUTWARD,
) =>
  useMemo(
    () => service?.getCheapestForDirection(direction) ?? service?.fares.getCheapestFare(),
    [service, direction],
  );

/**
 * Services without a price are dropped here, because a single undefined would turn the result of
 * Math.min into NaN.
 */
const getPrices = (services: Services, direction: JourneyDirections) =>
  services
    .getServicesForDirection(direction)
    .map((service) =>
      direction === JourneyDirections.OUTWARD
        ? service.getCheapestTotalPrice()
        : service.getCheapestInwardSinglePrice(),
    )
    .filter((price) => price !== undefined);

/** The lowest price in a list in pence, and how many services have it. */
export const useCheapestService = (
  selectedOutwardFare: Fare | undefined,
  services: Services,
  direction: JourneyDirections,
): readonly [price: number | undefined, count: number] => {
  const prices = useMemo(() => getPrices(services, direction), [services, direction]);
  // Math.min without arguments returns Infinity, so an empty list is handled first and gives
  // undefined with a count of 0.
  const lowest = prices.length > 0 ? Math.min(...prices) : undefined;
  // Comparing with false also rules out a missing outward fare, for which the optional call gives
  // undefined. With an outward single at 850 and a lowest way back of 620, the result is 1470.
  const isAddedToOutward =
    direction === JourneyDirections.INWARD && selectedOutwardFare?.isReturn() === false;
  const outwardPrice = isAddedToOutward ? selectedOutwardFare.getPrice() : 0;
  return [
    lowest === undefined ? undefined : lowest + outwardPrice,
    prices.filter((price) => price === lowest).length,
  ];
};
