import type { Fare } from '@/model/journeyPlan/Fare';
import type { Fares } from '@/model/journeyPlan/Fares';
import { calculateFare, type FareContext } from './calculateFare';

const isOpenReturn = ({ ticketType }: Fare) =>
  ticketType?.isReturn === true && ticketType.name?.toLowerCase().includes('open return') === true;

/**
 * Whether a fare can be chosen now: after the outward choice, a return search takes only singles
 * back.
 */
export const isFareComptabile = (
  fare: Fare,
  hasOutwardSelection: boolean,
  isReturn: boolean,
  isOpenReturnAllowed = false,
) => {
  if (!isOpenReturnAllowed && isOpenReturn(fare)) return false;
  if (!hasOutwardSelection) return true;
  return fare.isReturn() !== isReturn;
};

const getSortingPrice = (fare: Fare, context: FareContext) =>
  (context.isReturn ? calculateFare({ ...context, fare }).overallPrice : fare.totalPrice) ??
  Number.POSITIVE_INFINITY;

/**
 * The fares of one class that can be chosen now, cheapest first. There are none for a journey back
 * that the chosen return fare includes.
 */
export const getOfferedFares = (fares: Fares, isFirstClass: boolean, context: FareContext) => {
  const { selectedOutwardFare, isReturn } = context;
  const hasOutwardSelection = selectedOutwardFare !== undefined;
  if (isReturn && selectedOutwardFare?.isReturn()) return [];
  const isOpenReturnAllowed = selectedOutwardFare?.isReturn() === false;
  return fares
    .getAllFares()
    .filter(
      (fare) =>
        fare.isFirstClass() === isFirstClass &&
        isFareComptabile(fare, hasOutwardSelection, isReturn, isOpenReturnAllowed),
    )
    .map((fare) => ({ fare, price: getSortingPrice(fare, context) }))
    .sort((a, b) => (a.price === b.price ? 0 : a.price - b.price))
    .map(({ fare }) => fare);
};
