import { createLocalService } from './vendors/outsideCalls';

/** The app's ids in the two stores. */
export interface StoreIdentifiers {
  readonly appleAppId: string;
  readonly googlePackageName: string;
}

/**
 * Opens the rating dialog inside the app or, if there is none, the app's page in the store.
 * Resolves with whether one of them opened.
 */
export type RateInStore = (identifiers: StoreIdentifiers) => Promise<boolean>;

const service = createLocalService('storeReview');

/** Browsers have no rating dialog. */
export const rateInStore: RateInStore = async (identifiers) => {
  try {
    await service.send('rate', identifiers);
    return true;
  } catch {
    return false;
  }
};
