import { AppState, type AppStateStatus } from 'react-native';
import type { GetAppState, OnAppStateChange, OnReturnToForeground } from './appState';
import { isAndroid } from './system';

export const getAppState: GetAppState = () => AppState.currentState;

export const onAppStateChange: OnAppStateChange = (listener) => {
  const subscription = AppState.addEventListener('change', listener);
  return () => subscription.remove();
};

const onStateReturn: OnReturnToForeground = (listener) => {
  let last: AppStateStatus = 'unknown';
  return onAppStateChange((state) => {
    const isReturn = state === 'active' && (last === 'inactive' || last === 'background');
    last = state;
    if (isReturn) {
      listener();
    }
  });
};

/** Android's states do not tell of dialogs and panels of the phone that cover the app. */
const onFocusReturn: OnReturnToForeground = (listener) => {
  let wasLeft = false;
  const subscriptions = [
    AppState.addEventListener('blur', () => {
      wasLeft = true;
    }),
    AppState.addEventListener('focus', () => {
      if (wasLeft) {
        listener();
      }
    }),
  ];
  return () => {
    for (const subscription of subscriptions) {
      subscription.remove();
    }
  };
};

export const onReturnToForeground: OnReturnToForeground = (listener) =>
  isAndroid() ? onFocusReturn(listener) : onStateReturn(listener);
