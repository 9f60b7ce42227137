import { useEffect, useMemo, useState } from 'react';
import { Config } from '@/config/Config';
import { FIREBASE_REMOTE_CONFIG_CACHE, type FirebaseRemoteConfig } from '@/config/remoteConfig';
import { type BackEndRecord, isRecord } from '@/model/build';
import { subscribeToNetworkState } from '@/platform/networkState';
import { remoteConfig } from '@/platform/vendors/remoteConfig';

type Kind = 'boolean' | 'object';
/**
 * Objects are not validated, so any field may be missing. Null if the published value is no object.
 */
type Value<Asked extends Kind> = Asked extends 'object' ? BackEndRecord | null : boolean;

/** Fetches the published values. If that fails, the earlier values stay. */
export const configureAndLoadRemoteConfig = async (
  fetchTimeMillis: number,
  minimumFetchIntervalMillis = FIREBASE_REMOTE_CONFIG_CACHE,
) => {
  try {
    await remoteConfig.setDefaults({});
    await remoteConfig.setConfigSettings({ minimumFetchIntervalMillis, fetchTimeMillis });
    return await remoteConfig.fetchAndActivate();
  } catch {
    return undefined;
  }
};

const setup = { configureAndLoadRemoteConfig };

export const useInitialFirebaseRemoteConfigSetup = () => setup;

const getMissing = <Asked extends Kind>(kind?: Asked) =>
  (kind === 'object' ? {} : false) as Value<Asked>;

const readRecord = (key: FirebaseRemoteConfig) => {
  const published: unknown = JSON.parse(remoteConfig.getText(key));
  return isRecord(published) ? published : null;
};

const readValue = <Asked extends Kind>(key: FirebaseRemoteConfig, kind?: Asked) => {
  try {
    return (kind === 'object' ? readRecord(key) : remoteConfig.getBoolean(key)) as Value<Asked>;
  } catch {
    return getMissing(kind);
  }
};

/**
 * Returns the value from the first render. Later changes only show in components mounted
 * afterwards.
 */
export const useFirebaseRemoteConfig = <Asked extends Kind = 'boolean'>(
  key: FirebaseRemoteConfig,
  kind?: Asked,
): Value<Asked> => useMemo(() => readValue(key, kind), [key, kind]);

/** Fetches the value again with each new connection; without a connection there is none. */
export const useReactFirebaseRemoteConfig = <Asked extends Kind = 'boolean'>(
  key: FirebaseRemoteConfig,
  kind?: Asked,
): Value<Asked> => {
  const [value, setValue] = useState(() => getMissing(kind));

  useEffect(() => {
    let lastReport = 0;
    const unsubscribe = subscribeToNetworkState(async ({ isConnected }) => {
      lastReport += 1;
      const report = lastReport;
      if (isConnected) {
        await configureAndLoadRemoteConfig(Config.appInitialLoadTimeout);
      }
      // Ignores a slow response if the connection has changed since.
      if (report === lastReport) {
        setValue(isConnected ? readValue(key, kind) : getMissing(kind));
      }
    });
    return () => {
      lastReport += 1;
      unsubscribe();
    };
  }, [key, kind]);

  return value;
};
