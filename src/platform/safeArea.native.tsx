import {
  SafeAreaInsetsContext as InsetsContext,
  initialWindowMetrics,
  SafeAreaProvider as Provider,
  useSafeAreaInsets as useInsets,
} from 'react-native-safe-area-context';
import type * as browser from './safeArea';

/** Starts from what the phone knows: otherwise nothing in it would be drawn the first time. */
export const SafeAreaProvider: browser.SafeAreaProvider = ({ children }) => (
  <Provider initialMetrics={initialWindowMetrics}>{children}</Provider>
);

export const SafeAreaInsetsContext: browser.SafeAreaInsetsContext = InsetsContext;
export const useSafeAreaInsets: browser.UseSafeAreaInsets = useInsets;
