import environment from 'build-environment';
import {
  getAndroidId,
  getInstallationTimeAsync,
  getIosIdForVendorAsync,
  nativeApplicationVersion,
  nativeBuildVersion,
} from 'expo-application';
import type { GetDeviceUniqueId, GetFirstInstallTime } from './installation';
import { keepFirst } from './keepFirst';
import { isAndroid } from './system';

export const applicationVersion: string = nativeApplicationVersion ?? environment.APP_VERSION;

export const buildNumber: string = nativeBuildVersion ?? '0';

/** iOS has no id until the phone has been unlocked for the first time. */
export const getDeviceUniqueId: GetDeviceUniqueId = async () => {
  const id = isAndroid() ? getAndroidId() : await getIosIdForVendorAsync();
  return id || keepFirst('device_unique_id', () => crypto.randomUUID());
};

export const getFirstInstallTime: GetFirstInstallTime = getInstallationTimeAsync;
