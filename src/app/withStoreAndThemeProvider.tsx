import type { ComponentType } from 'react';
import { Provider } from 'react-redux';
import { PersistGate } from 'redux-persist/integration/react';
import { ThemeProvider } from '@/theme/ThemeProvider';
import { appStore, persistor } from './appStore';

/** Draws the view once everything saved has been restored. */
export const withStoreAndThemeProvider = <Inputs extends object>(View: ComponentType<Inputs>) => {
  // Made before the first draw: a phone may start the app for a message alone, without any view.
  const store = appStore;
  const WithStoreAndTheme = (inputs: Inputs) => (
    <Provider store={store}>
      <PersistGate persistor={persistor}>
        <ThemeProvider>
          <View {...inputs} />
        </ThemeProvider>
      </PersistGate>
    </Provider>
  );
  return WithStoreAndTheme;
};
