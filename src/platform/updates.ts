import { useSyncExternalStore } from 'react';
import { Config } from '@/config/Config';
import { httpClient } from './httpClient';

/** The progress of an over-the-air update. The status is kept until the app reloads. */
export interface UpdateStatus {
  readonly isChecking: boolean;
  readonly isUpdateAvailable: boolean;
  readonly isDownloading: boolean;
  /** From 0 to 1. */
  readonly downloadProgress?: number;
  /** The update is downloaded and will run once the app reloads. */
  readonly isUpdatePending: boolean;
}

/**
 * The over-the-air update service, which delivers new code for the installed version of the app.
 */
export interface Updates {
  /** Resolves with whether an update is available. */
  readonly checkForUpdate: () => Promise<boolean>;
  /** Rejects if there is no update, too. */
  readonly downloadUpdate: () => Promise<void>;
  /** Restarts the app with the downloaded code. */
  readonly reload: () => Promise<void>;
}

const getAddress = () => `${Config.apiUrl}/outside/updates`;

let status: UpdateStatus = {
  isChecking: false,
  isUpdateAvailable: false,
  isDownloading: false,
  isUpdatePending: false,
};
const listeners = new Set<() => void>();

const change = (changes: Partial<UpdateStatus>) => {
  status = { ...status, ...changes };
  for (const listener of listeners) {
    listener();
  }
};

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
};

export const useUpdateStatus = () => useSyncExternalStore(subscribe, () => status);

/** Browsers always load the latest code. The local back end can offer an update to try the flow. */
export const updates: Updates = {
  checkForUpdate: async () => {
    if (Config.environmentType !== 'DEV') {
      return false;
    }
    change({ isChecking: true });
    let isUpdateAvailable = false;
    try {
      const { data } = await httpClient.get<{ readonly isAvailable: boolean }>(getAddress());
      isUpdateAvailable = data.isAvailable;
      return isUpdateAvailable;
    } finally {
      change({ isChecking: false, isUpdateAvailable });
    }
  },
  downloadUpdate: async () => {
    change({ isDownloading: true });
    let isUpdatePending = false;
    try {
      await httpClient.post(`${getAddress()}/download`);
      change({ downloadProgress: 1 });
      isUpdatePending = true;
    } finally {
      change({ isDownloading: false, isUpdatePending });
    }
  },
  reload: async () => window.location.reload(),
};
