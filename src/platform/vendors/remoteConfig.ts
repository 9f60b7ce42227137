import { Config } from '@/config/Config';
import { sendRequest } from '@/platform/http';
import { createLocalService } from './outsideCalls';

export interface RemoteConfigSettings {
  /** No more than one fetch in so long reaches the service. */
  readonly minimumFetchIntervalMillis: number;
  /** A fetch that takes longer fails. */
  readonly fetchTimeMillis: number;
}

/** The remote-configuration service. A phone build puts its SDK behind this type in `remoteConfig.native.ts`. */
export interface RemoteConfig {
  readonly setDefaults: (defaults: Readonly<Record<string, string | boolean>>) => Promise<void>;
  readonly setConfigSettings: (settings: RemoteConfigSettings) => Promise<void>;
  /** Whether it brought other values than those held before. */
  readonly fetchAndActivate: () => Promise<boolean>;
  /** Of the activated values; empty for an unknown key. */
  readonly getText: (key: string) => string;
  /** False for an unknown key. */
  readonly getBoolean: (key: string) => boolean;
}

const service = createLocalService('remoteConfig');
const truthTexts = /^(1|true|t|yes|y|on)$/i;

/** Takes the values from the local back end, which no other build than a development build has. */
export const createLocalRemoteConfig = (): RemoteConfig => {
  let defaults: Readonly<Record<string, string>> = {};
  let values: Readonly<Record<string, string>> = {};
  let settings: RemoteConfigSettings = { minimumFetchIntervalMillis: 0, fetchTimeMillis: 60_000 };
  let lastFetch = Number.NEGATIVE_INFINITY;

  const getText = (key: string) => values[key] ?? defaults[key] ?? '';

  return {
    setDefaults: async (given) => {
      defaults = Object.fromEntries(Object.entries(given).map(([key, value]) => [key, `${value}`]));
    },
    setConfigSettings: async (given) => {
      settings = given;
    },
    fetchAndActivate: async () => {
      if (Date.now() - lastFetch < settings.minimumFetchIntervalMillis) {
        return false;
      }
      service.take('fetch');
      if (Config.environmentType !== 'DEV') {
        throw new Error('This build has no remote configuration.');
      }
      const { data } = await sendRequest<Readonly<Record<string, string>>>({
        url: `${Config.apiUrl}/outside/remote-config`,
        timeout: settings.fetchTimeMillis,
      });
      lastFetch = Date.now();
      const isChanged = JSON.stringify(data) !== JSON.stringify(values);
      values = data;
      return isChanged;
    },
    getText,
    getBoolean: (key) => truthTexts.test(getText(key)),
  };
};

export const remoteConfig = createLocalRemoteConfig();
