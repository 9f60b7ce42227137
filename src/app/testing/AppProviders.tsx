import { type PropsWithChildren, useState } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { SWRConfig } from 'swr';
import { DictionaryProvider } from '@/i18n/DictionaryProvider';
import { ThemeProvider } from '@/theme/ThemeProvider';
import { getStore } from './startStore';

const initialMetrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, bottom: 0, left: 0, right: 0 },
};

/** What the app has around all screens, with the test's store and an empty cache of server data. */
export const AppProviders = ({ children }: PropsWithChildren) => {
  const [cache] = useState(() => new Map());
  return (
    <Provider store={getStore()}>
      <ThemeProvider>
        <DictionaryProvider>
          <SWRConfig
            value={{
              provider: () => cache,
              dedupingInterval: 0,
              shouldRetryOnError: false,
              // An answer may come when the test's document is gone.
              isVisible: () => true,
            }}
          >
            <SafeAreaProvider initialMetrics={initialMetrics}>{children}</SafeAreaProvider>
          </SWRConfig>
        </DictionaryProvider>
      </ThemeProvider>
    </Provider>
  );
};
