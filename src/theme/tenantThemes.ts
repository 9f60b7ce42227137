import type { ColorSchemas } from '@/config/appearance';
import { AppTenants } from '@/config/tenants';
import * as dark from './overlays/dark';
import * as light from './overlays/light';
import type { ColourPalette } from './palettes/BrandColourPalette';
import { darkFennavarColourPalette, FennavarColourPalette } from './palettes/fennavar';
import { darkKelvoraColourPalette, KelvoraColourPalette } from './palettes/kelvora';
import { darkOrvaneColourPalette, OrvaneColourPalette } from './palettes/orvane';
import { darkPemberloColourPalette, PemberloColourPalette } from './palettes/pemberlo';
import { darkQuindleColourPalette, QuindleColourPalette } from './palettes/quindle';
import { darkVelmoorColourPalette, VelmoorColourPalette } from './palettes/velmoor';
import type { ThemeOverlay } from './theme';

/** Each tenant's colours in the light scheme. */
export const lightPalettes: Record<AppTenants, ColourPalette> = {
  [AppTenants.KELVORA]: KelvoraColourPalette,
  [AppTenants.FENNAVAR]: FennavarColourPalette,
  [AppTenants.QUINDLE]: QuindleColourPalette,
  [AppTenants.ORVANE]: OrvaneColourPalette,
  [AppTenants.VELMOOR]: VelmoorColourPalette,
  [AppTenants.PEMBERLO]: PemberloColourPalette,
};

/** Each tenant's colours in the dark scheme. */
export const darkPalettes: Record<AppTenants, ColourPalette> = {
  [AppTenants.KELVORA]: darkKelvoraColourPalette,
  [AppTenants.FENNAVAR]: darkFennavarColourPalette,
  [AppTenants.QUINDLE]: darkQuindleColourPalette,
  [AppTenants.ORVANE]: darkOrvaneColourPalette,
  [AppTenants.VELMOOR]: darkVelmoorColourPalette,
  [AppTenants.PEMBERLO]: darkPemberloColourPalette,
};

/** What a tenant has otherwise than the default theme, colours of its palette aside. */
export const tenantOverlays: Record<AppTenants, Record<ColorSchemas, ThemeOverlay>> = {
  [AppTenants.KELVORA]: { light: light.kelvoraTheme, dark: dark.kelvoraDarkTheme },
  [AppTenants.FENNAVAR]: { light: light.fennavarTheme, dark: dark.fennavarTheme },
  [AppTenants.QUINDLE]: { light: light.quindleTheme, dark: dark.quindleTheme },
  [AppTenants.ORVANE]: { light: light.orvaneTheme, dark: dark.orvaneTheme },
  [AppTenants.VELMOOR]: { light: light.velmoorTheme, dark: dark.velmoorTheme },
  [AppTenants.PEMBERLO]: { light: light.pemberloTheme, dark: dark.pemberloTheme },
};
