import { Config } from '@/config/Config';
import { httpClient } from '@/platform/httpClient';
import { createLocalService } from '../outsideCalls';
import type { RemoteConfig, RemoteConfigSettings } from '../remoteConfig';

const service = createLocalService('remoteConfig');
const truthTexts = /^(1|true|t|yes|y|on)$/i;

/** Gets the values from the local back end, which only development builds have. */
const createLocalRemoteConfig = (): RemoteConfig => {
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
      const { data } = await httpClient.get<Readonly<Record<string, string>>>(
        `${Config.apiUrl}/outside/remote-config`,
        { timeout: settings.fetchTimeMillis },
      );
      lastFetch = Date.now();
      const isChanged = JSON.stringify(data) !== JSON.stringify(values);
      values = data;
      return isChanged;
    },
    getText,
    getBoolean: (key) => truthTexts.test(getText(key)),
  };
};

export const localRemoteConfig = createLocalRemoteConfig();
