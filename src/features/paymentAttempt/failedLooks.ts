import { paymentTimes } from './paymentTimes';
import { getPaymentAttempt, type Purchase, storeAttempt } from './storedAttempts';

/**
 * Nothing could be found out about its payment. Returns for how long that has been so, in milliseconds: the time between
 * two looks counts, but not that for which the app was away. It adds up over the app's runs, as customers may open it
 * for a minute a day only.
 */
export const noteFailedLook = (purchase: Purchase) => {
  const attempt = getPaymentAttempt(purchase);
  if (!attempt) {
    return 0;
  }
  const now = Date.now();
  const { lasted, failedAt } = attempt.outage ?? { lasted: 0, failedAt: now };
  const gap = Math.abs(now - failedAt);
  const outage = { lasted: lasted + (gap <= paymentTimes.outageGap ? gap : 0), failedAt: now };
  storeAttempt({ ...attempt, outage });
  return outage.lasted;
};

/** Something was found out. */
export const noteClearLook = (purchase: Purchase) => {
  const attempt = getPaymentAttempt(purchase);
  if (attempt?.outage) {
    storeAttempt({ ...attempt, outage: undefined });
  }
};
