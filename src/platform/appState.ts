import { AppState, type AppStateStatus } from 'react-native';
import { isAndroid } from './system';

type Stop = () => void;

/** In a browser, the state of the page. */
export const getAppState = () => AppState.currentState;

/** Calls the listener each time the app enters or leaves the foreground. */
export const onAppStateChange = (listener: (state: AppStateStatus) => void): Stop => {
  const subscription = AppState.addEventListener('change', listener);
  return () => subscription.remove();
};

const onStateReturn = (listener: () => void) => {
  let last: AppStateStatus = 'unknown';
  return onAppStateChange((state) => {
    const isReturn = state === 'active' && (last === 'inactive' || last === 'background');
    last = state;
    if (isReturn) {
      listener();
    }
  });
};

/** Android's app state does not change when a system dialog or panel covers the app. */
const onFocusReturn = (listener: () => void) => {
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

/** Calls the listener each time the customer returns to the app, but not when it starts. */
export const onReturnToForeground = (listener: () => void): Stop =>
  isAndroid() ? onFocusReturn(listener) : onStateReturn(listener);
