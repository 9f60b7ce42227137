/*
 * Decides whether two lists of trips are the same purchase. Trips are paired by position, their
 * types select the fare slots to compare, and each pair of fares is reduced to a short list of
 * values.
 */
import { TripOrderTypes } from '@/config/ticketTypes';
import type { FareOrder } from './FareOrder';
import type { TripOrder } from './TripOrder';

/**
 * Two fares are the same purchase when these values are equal. Only advance fares depend on the
 * train.
 */
const getCompared = (fare: FareOrder | undefined) => [
  fare?.origin?.name,
  fare?.destination?.name,
  fare?.fareClass(),
  fare?.adults(),
  fare?.children(),
  fare?.isAdvance() ? (fare.getDepartureTime()?.getTimestamp() ?? Number.NaN) : undefined,
];

export const isEqualSingleFares = (fareA: FareOrder | undefined, fareB: FareOrder | undefined) => {
  const comparedB = getCompared(fareB);
  // Object.is treats NaN as equal to itself, unlike ===. Two advance fares without a departure
  // time therefore match, while an advance fare never matches an ordinary one, whose last value is
  // undefined. Two absent fares are equal as well.
  return getCompared(fareA).every((value, index) => Object.is(value, comparedB[index]));
};

export const isEqualOrders = (tripA: TripOrder, tripB: TripOrder) => {
  const typeA = tripA.getType();
  const typeB = tripB.getType();
  const isEqual = (role: 'outwardSingle' | 'returnSingle' | 'return' | 'season' | 'fareOnly') =>
    isEqualSingleFares(tripB.fares[role], tripA.fares[role]);

  switch (typeA) {
    case TripOrderTypes.SINGLE:
      return typeB === typeA && isEqual('outwardSingle');
    case TripOrderTypes.RETURN:
      return typeB === typeA && isEqual('return');
    case TripOrderTypes.RETURN_SINGLES:
      return (
        (typeB === typeA || typeB === TripOrderTypes.RETURN_SINGLE) &&
        isEqual('outwardSingle') &&
        isEqual('returnSingle')
      );
    case TripOrderTypes.SEASON:
      return typeB === typeA && isEqual('season');
    case TripOrderTypes.FARE_ONLY:
      return typeB === typeA && isEqual('fareOnly');
    // Day passes, rovers and a lone way back end here and never count as equal.
    default:
      return false;
  }
};

/**
 * The order of the arguments matters: a `RETURN_SINGLES` trip in `tripsB` also matches a
 * `RETURN_SINGLE` one in `tripsA`.
 */
export const compareTrips = (tripsA: readonly TripOrder[], tripsB: readonly TripOrder[]) =>
  tripsA.length === tripsB.length &&
  tripsB.every((tripB, index) => {
    // The lengths are equal by now, so each index exists in both lists.
    const tripA = tripsA[index];
    return tripA !== undefined && isEqualOrders(tripB, tripA);
  });
