import { ColorSchemas } from '@/config/appearance';
import type { AppTenants } from '@/config/tenants';
import { applyColourPalette, type Section } from './applyColourPalette';
import { defaultDarkTheme } from './defaultDarkTheme';
import { defaultTheme } from './defaultTheme';
import { madeWhenRead } from './madeWhenRead';
import { darkPalettes, lightPalettes, tenantOverlays } from './tenantThemes';

/** The same entries, each free to hold any value of its kind. */
type Entries<Value> = Value extends ColorSchemas
  ? ColorSchemas
  : Value extends string
    ? string
    : Value extends number
      ? number
      : { readonly [Name in keyof Value]: Entries<Value[Name]> };
type Some<Value> = Value extends object
  ? { readonly [Name in keyof Value]?: Some<Value[Name]> }
  : Value;

/** Every colour and size of the app, for one tenant and colour scheme. */
export type Theme = Entries<typeof defaultTheme>;
export type ThemeOverlay = Some<Theme>;

const merge = (section: Section, changes: Section): Section => {
  const merged = { ...section };
  for (const [name, change] of Object.entries(changes)) {
    const held = merged[name];
    merged[name] =
      typeof change === 'object' ? merge(typeof held === 'object' ? held : {}, change) : change;
  }
  return merged;
};

/** The one section of that name, if the theme has it. */
const only = (theme: Section, name: string): Section =>
  name in theme ? { [name]: theme[name] } : {};

export const generateTheme = (tenant?: AppTenants, scheme?: ColorSchemas): Theme => {
  const isDark = scheme === ColorSchemas.DARK;

  const makeSection = (name: string) => {
    const palette = tenant && (isDark ? darkPalettes : lightPalettes)[tenant];
    const light = applyColourPalette(only(defaultTheme, name), palette);
    const common = isDark
      ? merge(light, applyColourPalette(only(defaultDarkTheme, name), palette))
      : light;
    const overlay = tenant && scheme ? tenantOverlays[tenant][scheme] : {};
    return merge(common, only(overlay, name))[name];
  };

  const names = Object.keys(defaultTheme);
  return madeWhenRead(
    Object.fromEntries(names.map((name) => [name, () => makeSection(name)])),
  ) as Theme;
};

export default generateTheme;

const themes = new Map<string, Theme>();

/** The theme of a tenant and scheme, built once: what is styled by it need not be styled again. */
export const getTheme = (tenant: AppTenants, scheme: ColorSchemas) => {
  const key = `${tenant} ${scheme}`;
  const theme = themes.get(key) ?? generateTheme(tenant, scheme);
  themes.set(key, theme);
  return theme;
};
