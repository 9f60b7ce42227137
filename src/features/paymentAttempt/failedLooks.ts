import { paymentTimes } from './paymentTimes';
import type { Purchase } from './storedAttempts';

/**
 * When looks at a purchase have failed one after another, in milliseconds. It is not stored: each run of the app
 * begins anew, and one after which the app was away counts as the first.
 */
const outages = new Map<string, { readonly since: number; readonly last: number }>();

const getName = ({ kind, id }: Purchase) => `${kind} ${id}`;

/** Nothing could be found out. Returns how long that has been so. */
export const noteFailedLook = (purchase: Purchase) => {
  const now = Date.now();
  const earlier = outages.get(getName(purchase));
  const isOngoing = earlier && Math.abs(now - earlier.last) <= paymentTimes.outageGap;
  const since = isOngoing ? earlier.since : now;
  outages.set(getName(purchase), { since, last: now });
  return now - since;
};

/** Something was found out. */
export const noteClearLook = (purchase: Purchase) => outages.delete(getName(purchase));
