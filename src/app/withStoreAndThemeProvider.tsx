import type { ComponentType } from 'react';
import { Provider } from 'react-redux';
import { ThemeProvider } from '@/theme/ThemeProvider';
import { appStore } from './appStore';

/** Draws the view with everything saved restored. */
export const withStoreAndThemeProvider = <Props extends object>(View: ComponentType<Props>) => {
  // Made before the first draw: a phone may start the app for a message alone, without any view.
  const store = appStore;
  const WithStoreAndTheme = (props: Props) => (
    <Provider store={store}>
      <ThemeProvider>
        <View {...props} />
      </ThemeProvider>
    </Provider>
  );
  return WithStoreAndTheme;
};
