import { createLocalService } from './vendors/outsideCalls';

/** The app in the two stores. */
export interface StoreIdentifiers {
  readonly appleAppId: string;
  readonly googlePackageName: string;
}

/**
 * Lets the customer rate the app without leaving it, or on its page in the store where that cannot be
 * done. Tells whether it came to that.
 */
export type RateInStore = (identifiers: StoreIdentifiers) => Promise<boolean>;

const service = createLocalService('storeReview');

/** A browser has no store to ask. */
export const rateInStore: RateInStore = async (identifiers) => {
  try {
    await service.send('rate', identifiers);
    return true;
  } catch {
    return false;
  }
};
