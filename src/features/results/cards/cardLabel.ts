/*
 * Builds the sentence that a screen reader hears for a whole card, as the visible summary is
 * hidden from it. The card passes in the flags and prices it has already worked out, and this code
 * turns them into the values of a single message. Times and delay use the same helpers as the
 * visible texts. Parts that do not apply are passed as empty strings or false flags.
 */
import type { FormatMessage } from '@/i18n/formatMessage';
import type { AdjustedTime } from '@/model/journeyPlan/AdjustedTime';
import type { Fare } from '@/model/journeyPlan/Fare';
import type { Service } from '@/model/journeyPlan/Service';
import { getPriceUtil } from '@/model/price';
import { hasGroupDiscount, hasRailcardDiscount } from '../fares/fareRailcards';
import { getDelay } from './JourneyTimeDelays';
import { formatClockTime } from './ServiceTimeText';
import type { useDeparture } from './useDeparture';

interface CardContent {
  readonly service: Service;
  readonly serviceNumber: number;
  readonly fare?: Fare;
  /** The price of both journeys in pence, if it is shown. */
  readonly overallPrice?: number;
  /**
   * Only permits a discount to be mentioned; whether there is one is read from the fare.
   */
  readonly isDiscountShown: boolean;
  readonly departure: ReturnType<typeof useDeparture>;
}

/** The timetable's time, as the label mentions the delay separately. */
export const getSpokenTime = (service: Service, time?: AdjustedTime) =>
  formatClockTime(time?.getTime(service.isCancelled() || !time.isAdjusted()));

/** The accessibility label: everything on the card in one sentence. */
export const getCardLabel = (
  formatMessage: FormatMessage,
  { service, serviceNumber, fare, overallPrice, isDiscountShown, departure }: CardContent,
) => {
  const { journey } = service;
  const { origin, destination } = journey;
  // An unknown duration counts as 0 hours and 0 minutes. Hours are left out when 0, so 38 minutes
  // is read without them.
  const { hours = 0, minutes = 0 } = journey.getTripDuration() ?? {};
  const isCancelled = service.isCancelled();
  const isGroupDiscountApplied = isDiscountShown && hasGroupDiscount(fare?.tickets);
  const isDiscountRailcardApplied = isDiscountShown && hasRailcardDiscount(fare?.tickets);
  const isPromoDiscountApplied = Boolean(fare?.discountName);
  // An overall price that is undefined or 0 gives way to the fare's own price, and without a fare
  // the price is 0, which hasPrice then keeps out of the sentence.
  const price = overallPrice || (fare?.getPrice() ?? 0);
  // The discount is on this fare, the price may be that of two singles.
  const saving = fare?.originalTotalPrice ? fare.originalTotalPrice - fare.getPrice() : 0;
  // getDelay returns an empty string for a train on time, so the fallback says so explicitly.
  const delayStatus = isCancelled
    ? formatMessage('planScreen.results.service.cancelled')
    : getDelay(service, formatMessage) || formatMessage('planScreen.booking.journey.serviceOnTime');

  // The original price adds the saving to whatever price is shown: 1725 for two singles and a
  // saving of 425 give 2150. It is read only if discounts may be shown and at least one of the
  // three kinds applies.
  return formatMessage('planScreen.searchItem.sr', {
    serviceNumber,
    departureTime: getSpokenTime(service, origin?.time),
    arrivalTime: getSpokenTime(service, destination?.time),
    originStation: origin?.station?.name,
    destinationStation: destination?.station?.name,
    journeyLengthHours: hours > 0 ? `${hours}` : '',
    journeyLengthHoursEnabled: hours > 0,
    journeyLengthMinutes: minutes,
    numberOfChanges: journey.changes,
    delayStatus,
    hasPrice: fare !== undefined && !isCancelled,
    ticketType: fare?.ticketType?.name,
    price: getPriceUtil(price),
    originalPrice: getPriceUtil(price + saving),
    serviceInThePast: departure.isHistoric
      ? formatMessage('planScreen.booking.journey.serviceInThePast')
      : '',
    serviceOverTaken: journey.isOvertaken
      ? formatMessage('planScreen.booking.journey.serviceOverTaken')
      : '',
    serviceNotCollectable: departure.isTooLateToCollect
      ? formatMessage('planScreen.booking.journey.serviceNotCollectable', {
          minTodOffset: departure.collectionMinutes,
        })
      : '',
    isGroupDiscountApplied,
    isDiscountRailcardApplied,
    isPromoDiscountApplied,
    isOriginalPriceShouldBeShown:
      isDiscountShown &&
      (isGroupDiscountApplied || isDiscountRailcardApplied || isPromoDiscountApplied),
  });
};
