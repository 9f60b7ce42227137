import { AppState, type AppStateStatus } from 'react-native';
import { isAndroid } from './system';

type Stop = () => void;

/** Tells each time the app comes to the front or leaves it; in a browser, the page. */
export const onAppStateChange = (listener: (state: AppStateStatus) => void): Stop => {
  const subscription = AppState.addEventListener('change', listener);
  return () => subscription?.remove();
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

/** Android's states do not tell of dialogs and panels of the phone that cover the app. */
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

/** Tells each time the customer comes back to the app, not when it starts. */
export const onReturnToForeground = (listener: () => void): Stop =>
  isAndroid() ? onFocusReturn(listener) : onStateReturn(listener);
