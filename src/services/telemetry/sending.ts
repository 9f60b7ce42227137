import { isAnalyticsAllowed } from './trackingSwitches';

/** Fails only towards a caller who waits for it: nobody else hears of a record that was lost. */
export const failForThoseWhoWait = (sending: Promise<void>) => {
  sending.catch(() => {});
  return sending;
};

/** Without the customer's consent nothing is sent, and nothing is kept for later. */
export const sendIfAllowed = (send: () => Promise<void>) =>
  failForThoseWhoWait((async () => (isAnalyticsAllowed() ? send() : undefined))());

export const sendQuietly = async (send: () => Promise<void>) => {
  try {
    await sendIfAllowed(send);
  } catch {
    // The record is lost; the customer goes on.
  }
};
