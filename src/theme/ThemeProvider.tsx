import { createContext, type PropsWithChildren, useContext } from 'react';
import { useSelector } from 'react-redux';
import { ColorSchemaOptions, ColorSchemas } from '@/config/appearance';
import { Config, useConfig } from '@/config/Config';
import type { RootState } from '@/store/state';
import { getTheme } from './theme';
import { useColorScheme } from './useColorScheme';

/**
 * The theme on screen. What is drawn without a `ThemeProvider` around it, in tests for instance,
 * gets this build's light theme; `ThemeContext.Provider` gives it any other.
 */
export const ThemeContext = createContext(getTheme(Config.appTenant, ColorSchemas.LIGHT));

export const useTheme = () => useContext(ThemeContext);

const schemeOf = (choice: ColorSchemaOptions, deviceScheme?: ColorSchemas) =>
  choice === ColorSchemaOptions.DARK || choice === ColorSchemaOptions.LIGHT
    ? choice
    : (deviceScheme ?? ColorSchemas.LIGHT);

/** Gives everything below it the theme of this build's tenant in the scheme the customer chose. */
export const ThemeProvider = ({ children }: PropsWithChildren) => {
  const { appTenant } = useConfig();
  const choice = useSelector((state: RootState) => state.settings.colorSchema);
  const scheme = schemeOf(choice, useColorScheme());
  return <ThemeContext value={getTheme(appTenant, scheme)}>{children}</ThemeContext>;
};
