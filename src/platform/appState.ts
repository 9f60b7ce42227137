import type { AppStateStatus } from 'react-native';

type Stop = () => void;

/** In a browser that of the page. */
export type GetAppState = () => AppStateStatus;

/** Tells each time the app comes to the front or leaves it. */
export type OnAppStateChange = (listener: (state: AppStateStatus) => void) => Stop;

/** Tells each time the customer comes back to the app, not when it starts. */
export type OnReturnToForeground = (listener: () => void) => Stop;

export const getAppState: GetAppState = () =>
  document.visibilityState === 'visible' ? 'active' : 'background';

export const onAppStateChange: OnAppStateChange = (listener) => {
  const tell = () => listener(getAppState());
  document.addEventListener('visibilitychange', tell);
  return () => document.removeEventListener('visibilitychange', tell);
};

export const onReturnToForeground: OnReturnToForeground = (listener) => {
  let wasLeft = false;
  return onAppStateChange((state) => {
    const isReturn = wasLeft && state === 'active';
    wasLeft = state === 'background';
    if (isReturn) {
      listener();
    }
  });
};
