import { isAnalyticsAllowed } from './trackingSwitches';

/** Rejects for callers that await the result, but causes no unhandled rejection for the others. */
export const failForThoseWhoWait = (sending: Promise<void>) => {
  sending.catch(() => {});
  return sending;
};

/** Without the customer's consent, nothing is sent or stored for later. */
export const sendIfAllowed = (send: () => Promise<void>) =>
  failForThoseWhoWait((async () => (isAnalyticsAllowed() ? send() : undefined))());

export const sendQuietly = async (send: () => Promise<void>) => {
  try {
    await sendIfAllowed(send);
  } catch {
    // The event is lost, but the app continues.
  }
};
