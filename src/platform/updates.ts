import { useSyncExternalStore } from 'react';
import { Config } from '@/config/Config';
import { sendRequest } from './http';

/** How far the app is in replacing its own code; what it learned holds until the app reloads. */
export interface UpdateStatus {
  readonly isChecking: boolean;
  readonly isUpdateAvailable: boolean;
  readonly isDownloading: boolean;
  /** Of the download, from 0 to 1. */
  readonly downloadProgress?: number;
  /** Downloaded; it runs once the app reloads. */
  readonly isUpdatePending: boolean;
}

/** The over-the-air update service, which holds newer code for this version of the app. */
export interface Updates {
  /** Whether there is newer code than what runs. */
  readonly checkForUpdate: () => Promise<boolean>;
  /** Fails when there is nothing newer, too. */
  readonly downloadUpdate: () => Promise<void>;
  /** Ends what runs and starts the downloaded code. */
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

/** A browser always loads the newest code; the local back end can offer an update to play through. */
export const updates: Updates = {
  checkForUpdate: async () => {
    if (Config.environmentType !== 'DEV') {
      return false;
    }
    change({ isChecking: true });
    let isUpdateAvailable = false;
    try {
      const { data } = await sendRequest<{ readonly isAvailable: boolean }>({
        url: getAddress(),
      });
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
      await sendRequest({ method: 'post', url: `${getAddress()}/download` });
      change({ downloadProgress: 1 });
      isUpdatePending = true;
    } finally {
      change({ isDownloading: false, isUpdatePending });
    }
  },
  reload: async () => window.location.reload(),
};
