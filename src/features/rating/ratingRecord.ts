import { Rating } from '@/config/appStore';
import { SecuredItem } from '@/config/storageKeys';
import { secureStore } from '@/platform/storage/secureStore';

const { RATING_APP_VERSION, RATING_APP_VISITS } = SecuredItem;

export interface RatingRecord {
  /** How often the app has been started. */
  readonly appVisits: number;
  /** The app version in which the customer was last asked, or an empty string. */
  readonly appVersion: string;
}

const readEntry = async (key: SecuredItem, missing: string) => {
  const kept = await secureStore.getItem(key);
  if (kept === null) {
    await secureStore.setItem(key, missing);
  }
  return kept ?? missing;
};

export const getRatingDataFromStorage = async (): Promise<RatingRecord> => {
  const appVersion = await readEntry(RATING_APP_VERSION, '');
  const appVisits = Number.parseInt(await readEntry(RATING_APP_VISITS, '0'), 10);
  return { appVisits, appVersion };
};

export const initialiseRating = async () => {
  const { appVisits } = await getRatingDataFromStorage();
  await secureStore.setItem(RATING_APP_VISITS, `${(appVisits || 0) + 1}`);
};

export const storeAskedVersion = (version: string) =>
  secureStore.setItem(RATING_APP_VERSION, version);

export const resetRatingData = async () => {
  await secureStore.removeItem(RATING_APP_VERSION);
  await secureStore.removeItem(RATING_APP_VISITS);
};

const earlierVersions = ['', '1.2.0', '1.2.1', '1.3.0', '1.3.1', '1.3.2'];

/** For developers: makes the app ask at the next opportunity. */
export const testSetEligbleData = async () => {
  const version = earlierVersions[Math.floor(Math.random() * earlierVersions.length)] ?? '';
  await storeAskedVersion(version);
  const visits = Rating.MIN_APP_VISITS + 1 + Math.floor(Math.random() * 10);
  await secureStore.setItem(RATING_APP_VISITS, `${visits}`);
};

const readParts = (version: string) =>
  version.split('.', 3).map((part) => Number.parseInt(part, 10));

/** The app asks again when any part of the version number is higher. */
const wasAsked = (askedVersion: string, installedVersion: string) => {
  const asked = readParts(askedVersion);
  return (
    askedVersion !== '' &&
    readParts(installedVersion).every((part, index) => (asked[index] ?? 0) >= part)
  );
};

export const isRatingDue = ({ appVisits, appVersion }: RatingRecord, installedVersion: string) =>
  appVisits > Rating.MIN_APP_VISITS && !wasAsked(appVersion, installedVersion);
