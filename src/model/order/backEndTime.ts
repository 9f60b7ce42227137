import type { ServiceTime } from '../ServiceTime';

let aheadOfPhone = 0;

/** Call it with the `Date` header of an answer about an order: a phone's own clock may be wrong by any time. */
export const noteBackEndTime = (header: unknown) => {
  const time = Date.parse(`${header}`);
  if (!Number.isNaN(time)) {
    aheadOfPhone = time - Date.now();
  }
};

/**
 * Now, in milliseconds, by the clock that decides when an order expires. The header may be wrong, too: the
 * slower clock counts, as a fast one would end orders that are open. One that has expired says so in its `state`.
 */
export const getBackEndTime = () => Date.now() + Math.min(aheadOfPhone, 0);

/** Whether an order's `expiry` has passed; one that was restored is a `Date`. */
export const hasPassed = (expiry: ServiceTime | Date | null) =>
  expiry !== null && expiry.valueOf() < getBackEndTime();
