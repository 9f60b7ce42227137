/*
 * Holds what differs between tenants: a light and a dark palette of brand colours, and an overlay
 * of other theme entries for each colour scheme. `generateTheme` first replaces the names of brand
 * colours by means of the palette and merges the overlay afterwards. An overlay must therefore
 * hold final values, as a colour name in it would stay a name.
 */
import type { ColorSchemas } from '@/config/appearance';
import { AppTenants } from '@/config/tenants';
import { madeWhenRead } from './madeWhenRead';
import * as dark from './overlays/dark';
import * as light from './overlays/light';
import type { ColourPalette } from './palettes/BrandColourPalette';
import { darkFennavarColourPalette } from './palettes/dark/fennavar';
import { darkKelvoraColourPalette } from './palettes/dark/kelvora';
import { darkOrvaneColourPalette } from './palettes/dark/orvane';
import { darkPemberloColourPalette } from './palettes/dark/pemberlo';
import { darkQuindleColourPalette } from './palettes/dark/quindle';
import { darkVelmoorColourPalette } from './palettes/dark/velmoor';
import { FennavarColourPalette } from './palettes/light/fennavar';
import { KelvoraColourPalette } from './palettes/light/kelvora';
import { OrvaneColourPalette } from './palettes/light/orvane';
import { PemberloColourPalette } from './palettes/light/pemberlo';
import { QuindleColourPalette } from './palettes/light/quindle';
import { VelmoorColourPalette } from './palettes/light/velmoor';
import type { ThemeOverlay } from './theme';

/**
 * The entries are functions, but readers get the palette itself, as `madeWhenRead` stands in
 * between. The Record type makes a tenant without an entry a type error.
 */
export const lightPalettes: Record<AppTenants, ColourPalette> = madeWhenRead({
  // All palettes share one type, so the compiler does not notice a tenant paired with another
  // tenant's palette.
  [AppTenants.KELVORA]: () => KelvoraColourPalette,
  [AppTenants.FENNAVAR]: () => FennavarColourPalette,
  [AppTenants.QUINDLE]: () => QuindleColourPalette,
  [AppTenants.ORVANE]: () => OrvaneColourPalette,
  [AppTenants.VELMOOR]: () => VelmoorColourPalette,
  [AppTenants.PEMBERLO]: () => PemberloColourPalette,
});

/**
 * Read only for the dark scheme; without a scheme the light palettes apply. The two may agree: the
 * theme tests expect Quindle's link colour to be #E95A0C in both, but Orvane's to go from #003f2e
 * to #40816a.
 */
export const darkPalettes: Record<AppTenants, ColourPalette> = madeWhenRead({
  [AppTenants.KELVORA]: () => darkKelvoraColourPalette,
  [AppTenants.FENNAVAR]: () => darkFennavarColourPalette,
  [AppTenants.QUINDLE]: () => darkQuindleColourPalette,
  [AppTenants.ORVANE]: () => darkOrvaneColourPalette,
  [AppTenants.VELMOOR]: () => darkVelmoorColourPalette,
  [AppTenants.PEMBERLO]: () => darkPemberloColourPalette,
});

/** What a tenant changes in the default theme, apart from colours. */
export const tenantOverlays: Record<AppTenants, Record<ColorSchemas, ThemeOverlay>> = {
  [AppTenants.KELVORA]: { light: light.kelvoraTheme, dark: dark.kelvoraDarkTheme },
  [AppTenants.FENNAVAR]: { light: light.fennavarTheme, dark: dark.fennavarTheme },
  [AppTenants.QUINDLE]: { light: light.quindleTheme, dark: dark.quindleTheme },
  [AppTenants.ORVANE]: { light: light.orvaneTheme, dark: dark.orvaneTheme },
  [AppTenants.VELMOOR]: { light: light.velmoorTheme, dark: dark.velmoorTheme },
  [AppTenants.PEMBERLO]: { light: light.pemberloTheme, dark: dark.pemberloTheme },
};
