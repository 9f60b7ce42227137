import {
  getAndroidId,
  getInstallationTimeAsync,
  getIosIdForVendorAsync,
  nativeApplicationVersion,
  nativeBuildVersion,
} from 'expo-application';
import Constants from 'expo-constants';
import { randomUUID } from 'expo-crypto';
import { plainStore } from './plainStore';
import { isAndroid, isIOS } from './system';

/** Such as "3.0.17". */
export const applicationVersion = nativeApplicationVersion ?? Constants.expoConfig?.version ?? '';

/** A browser has no builds. */
export const buildNumber = nativeBuildVersion ?? '0';

/** Where the phone has no answer, the first one made is kept. */
const keepFirst = async (key: string, make: () => string) => {
  const kept = await plainStore.getItem(key);
  if (kept) {
    return kept;
  }
  const made = make();
  await plainStore.setItem(key, made);
  return made;
};

/** The phone's own id for this maker's apps, which outlives the installation. */
export const getDeviceUniqueId = async () => {
  const id = isAndroid() ? getAndroidId() : isIOS() && (await getIosIdForVendorAsync());
  return id || keepFirst('device_unique_id', randomUUID);
};

export const getFirstInstallTime = async () => {
  const time = await getInstallationTimeAsync();
  // Without an answer it is the beginning of time.
  return time.getTime()
    ? time
    : new Date(await keepFirst('first_install_time', () => new Date().toISOString()));
};
