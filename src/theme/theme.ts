/*
 * Builds the theme for a tenant and a colour scheme from layers, where later ones win: default
 * theme, dark defaults, tenant overlay. Brand colours are filled in before the overlay is merged.
 * `generateTheme` sets up one function per section and returns a new theme, while `getTheme` keeps
 * one theme per tenant and scheme for callers that compare by identity.
 */
import { ColorSchemas } from '@/config/appearance';
import type { AppTenants } from '@/config/tenants';
import { applyColourPalette, type Section } from './applyColourPalette';
import { defaultDarkTheme } from './defaultDarkTheme';
import { defaultTheme } from './defaultTheme';
import { madeWhenRead } from './madeWhenRead';
import { darkPalettes, lightPalettes, tenantOverlays } from './tenantThemes';

/** Keeps the keys but allows any value of the same type. */
type Entries<Value> = Value extends ColorSchemas
  ? ColorSchemas
  : Value extends string
    ? string
    : Value extends number
      ? number
      : { readonly [Name in keyof Value]: Entries<Value[Name]> };
type DeepPartial<Value> = Value extends object
  ? { readonly [Name in keyof Value]?: DeepPartial<Value[Name]> }
  : Value;

/** All colours and sizes, for one tenant and colour scheme. */
export type Theme = Entries<typeof defaultTheme>;
export type ThemeOverlay = DeepPartial<Theme>;

/**
 * Changes neither argument: levels that `changes` touches are copied, the others are shared with
 * `section`. An object that meets a plain value or nothing is merged into an empty object.
 */
const merge = (section: Section, changes: Section): Section => {
  const merged = { ...section };
  for (const [name, change] of Object.entries(changes)) {
    const held = merged[name];
    merged[name] =
      typeof change === 'object' ? merge(typeof held === 'object' ? held : {}, change) : change;
  }
  return merged;
};

/** A theme with only the section of that name. */
const only = (theme: Section, name: string): Section =>
  name in theme ? { [name]: theme[name] } : {};

export const generateTheme = (tenant?: AppTenants, scheme?: ColorSchemas): Theme => {
  const isDark = scheme === ColorSchemas.DARK;

  const makeSection = (name: string) => {
    // Undefined without a tenant, which leaves names such as 'PRIMARY' in place.
    const palette = tenant && (isDark ? darkPalettes : lightPalettes)[tenant];
    const light = applyColourPalette(only(defaultTheme, name), palette);
    const common = isDark
      ? merge(light, applyColourPalette(only(defaultDarkTheme, name), palette))
      : light;
    const overlay = tenant && scheme ? tenantOverlays[tenant][scheme] : {};
    // Sections stay wrapped under their name until here, as some, such as `colorSchema`, are plain
    // values that `merge` could not take.
    return merge(common, only(overlay, name))[name];
  };

  // A section must exist in the default theme to appear at all; overlays cannot add one.
  const names = Object.keys(defaultTheme);
  return madeWhenRead(
    Object.fromEntries(names.map((name) => [name, () => makeSection(name)])),
  ) as Theme;
};

export default generateTheme;

const themes = new Map<string, Theme>();

/** Builds each theme only once: styles are computed again whenever the theme object changes. */
export const getTheme = (tenant: AppTenants, scheme: ColorSchemas) => {
  const key = `${tenant} ${scheme}`;
  const theme = themes.get(key) ?? generateTheme(tenant, scheme);
  themes.set(key, theme);
  return theme;
};
