import { createContext, type PropsWithChildren, useContext } from 'react';
import { useSelector } from 'react-redux';
import { ColorSchemaOptions, ColorSchemas } from '@/config/appearance';
import { Config, useConfig } from '@/config/Config';
import { getTheme } from './theme';
import { useColorScheme } from './useColorScheme';

/**
 * Without a provider, as in many tests, components get this build's light theme. A test can pass
 * another one to `ThemeContext.Provider`.
 */
export const ThemeContext = createContext(getTheme(Config.appTenant, ColorSchemas.LIGHT));

export const useTheme = () => useContext(ThemeContext);

/** The setting's own selector stands on a higher floor. */
const getColourChoice = (state: {
  readonly settings: { readonly colorSchema: ColorSchemaOptions };
}) => state.settings.colorSchema;

const schemeOf = (choice: ColorSchemaOptions, deviceScheme?: ColorSchemas) =>
  choice === ColorSchemaOptions.DARK || choice === ColorSchemaOptions.LIGHT
    ? choice
    : (deviceScheme ?? ColorSchemas.LIGHT);

/** Provides the theme of this build's tenant, in the colour scheme that the customer chose. */
export const ThemeProvider = ({ children }: PropsWithChildren) => {
  const { appTenant } = useConfig();
  const choice = useSelector(getColourChoice);
  const scheme = schemeOf(choice, useColorScheme());
  return <ThemeContext value={getTheme(appTenant, scheme)}>{children}</ThemeContext>;
};
