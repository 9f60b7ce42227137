import { differenceInCalendarDays, isValid } from 'date-fns';
import { Flexi } from '@/config/smartcards';
import type { SmartcardProduct } from '@/platform/cardReader/SmartcardProduct';
import { getClockTime, getFlexiPassExpiryDate, getTimezoneDateTime, readDay } from './productDates';

/** Names a product to the activation service. */
export const getProductIdentifier = ({ isamId, isamSeqNum }: SmartcardProduct) =>
  `${isamId}-${isamSeqNum}`;

/** NaN if the card does not tell. */
export const getRemainingPasses = ({ remainingPasses }: SmartcardProduct) =>
  Number.parseInt(`${remainingPasses}`, 10);

export const hasFlexiAllPassesRemaining = (product: SmartcardProduct) =>
  getRemainingPasses(product) === Flexi.TOTAL_PASSES;

/** Whether a pass of the flexi ticket can be used now. */
export const getIsFlexiActivated = (product?: SmartcardProduct) => {
  const expiry = getFlexiPassExpiryDate(
    product?.flexiPassExpiry,
    Number.parseInt(`${product?.expiryTime}`, 10),
  );
  const now = getClockTime();
  return now < expiry && [0, 1].includes(differenceInCalendarDays(expiry, now));
};

export const isProductActive = (product: SmartcardProduct) =>
  !product.isExpired &&
  !product.isCancelled &&
  (!product.isFlexi || getRemainingPasses(product) > 0 || getIsFlexiActivated(product));

export const isProductExpired = (product: SmartcardProduct) =>
  Boolean(product.isExpired || product.isCancelled) ||
  (Boolean(product.isFlexi) && getRemainingPasses(product) === 0 && !getIsFlexiActivated(product));

export const getCanActivateFlexi = (product: SmartcardProduct) =>
  readDay(product.validityStartDTS) <= new Date() && getRemainingPasses(product) > 0;

/** 0 today, negative for a day that has passed, and -1 if the card does not tell. */
export const getDaysUntilActivateFlexi = ({ validityStartDTS }: SmartcardProduct) => {
  const start = readDay(validityStartDTS);
  return isValid(start) ? differenceInCalendarDays(start, new Date()) : -1;
};

export const isProductNotValidYet = ({ validityStartDTS, issueDate }: SmartcardProduct) =>
  readDay(validityStartDTS || issueDate) > new Date();

export const getFlexiActivationDate = (product?: SmartcardProduct) =>
  product ? getTimezoneDateTime(product.flexiActivation, 'do MMMM yyyy') : false;

export const getFlexiActivationTime = (product?: SmartcardProduct) =>
  product ? getTimezoneDateTime(product.flexiActivation, 'HH:mm') : false;
