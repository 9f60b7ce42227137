import { localRemoteConfig } from './local/remoteConfig';

export interface RemoteConfigSettings {
  /** Fetches within this interval return the cached values. */
  readonly minimumFetchIntervalMillis: number;
  /** The time-out of a fetch. */
  readonly fetchTimeMillis: number;
}

/** The remote-configuration service. */
export interface RemoteConfig {
  readonly setDefaults: (defaults: Readonly<Record<string, string | boolean>>) => Promise<void>;
  readonly setConfigSettings: (settings: RemoteConfigSettings) => Promise<void>;
  /** Resolves with whether any value has changed. */
  readonly fetchAndActivate: () => Promise<boolean>;
  /** Returns an empty string for an unknown key. */
  readonly getText: (key: string) => string;
  /** Returns false for an unknown key. */
  readonly getBoolean: (key: string) => boolean;
}

export const remoteConfig: RemoteConfig = localRemoteConfig;
