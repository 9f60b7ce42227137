let aheadOfPhone = 0;

/** Call it with the `Date` header of an answer about an order: a phone's own clock may be wrong by any time. */
export const noteBackEndTime = (header: unknown) => {
  const time = Date.parse(`${header}`);
  if (!Number.isNaN(time)) {
    aheadOfPhone = time - Date.now();
  }
};

/** Now, in milliseconds, by the clock that decides when an order expires. */
export const getBackEndTime = () => Date.now() + aheadOfPhone;
