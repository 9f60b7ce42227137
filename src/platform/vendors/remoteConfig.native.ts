import {
  fetchAndActivate,
  getBoolean,
  getRemoteConfig,
  getString,
} from '@react-native-firebase/remote-config';
import { hasModule } from './hasModule';
import { localRemoteConfig } from './local/remoteConfig';
import type { RemoteConfig } from './remoteConfig';

const createRemoteConfig = (): RemoteConfig => {
  const service = getRemoteConfig();
  // The answer brings the values of earlier runs, which a start without a network has to do with. What the
  // module offers for it fetches new ones on Android, and all other modules wait for them.
  service.defaultConfig = {};
  return {
    setDefaults: async (defaults) => {
      service.defaultConfig = { ...defaults };
    },
    setConfigSettings: async ({ minimumFetchIntervalMillis, fetchTimeMillis }) => {
      service.settings = { minimumFetchIntervalMillis, fetchTimeoutMillis: fetchTimeMillis };
    },
    fetchAndActivate: () => fetchAndActivate(service),
    getText: (key) => getString(service, key),
    getBoolean: (key) => getBoolean(service, key),
  };
};

export const remoteConfig = hasModule('NativeRNFBTurboConfig')
  ? createRemoteConfig()
  : localRemoteConfig;
