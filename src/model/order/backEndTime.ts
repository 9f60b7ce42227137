import type { ServiceTime } from '../ServiceTime';

let aheadOfPhone = 0;

/** Call it with the `Date` header of an answer about an order: a phone's own clock may be wrong by any time. */
export const noteBackEndTime = (header: unknown) => {
  const time = Date.parse(`${header}`);
  if (!Number.isNaN(time)) {
    aheadOfPhone = time - Date.now();
  }
};

/** A header that is further ahead than this is wrong itself: it would end orders that are open. */
const TRUSTED_LEAD_MS = 12 * 60 * 60_000;

/** Now, in milliseconds, by the clock that decides when an order expires. */
const getBackEndTime = () => Date.now() + (aheadOfPhone < TRUSTED_LEAD_MS ? aheadOfPhone : 0);

/** Whether an order's `expiry` has passed; one that was restored is a `Date`. */
export const hasPassed = (expiry: ServiceTime | Date | null) =>
  expiry !== null && expiry.valueOf() < getBackEndTime();
