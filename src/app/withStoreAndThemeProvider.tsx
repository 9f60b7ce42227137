import type { ComponentType } from 'react';
import { Provider } from 'react-redux';
import { ThemeProvider } from '@/theme/ThemeProvider';
import { appStore } from './appStore';

/** Draws the view with everything saved restored. */
export const withStoreAndThemeProvider = <Inputs extends object>(View: ComponentType<Inputs>) => {
  // Made before the first draw: a phone may start the app for a message alone, without any view.
  const store = appStore;
  const WithStoreAndTheme = (inputs: Inputs) => (
    <Provider store={store}>
      <ThemeProvider>
        <View {...inputs} />
      </ThemeProvider>
    </Provider>
  );
  return WithStoreAndTheme;
};
