/*
 * Gives each brand's overlay for the light scheme, which holds only what the brand changes. An
 * empty object therefore changes nothing, and no scheme is named here.
 */
import { madeWhenRead } from '../madeWhenRead';
import { GlobalColourPalette } from '../palettes/GlobalColourPalette';
import type { ThemeOverlay } from '../theme';

/**
 * The entries are getters, so spreading or copying this object calls both functions at once.
 */
export const kelvoraTheme: ThemeOverlay = madeWhenRead({
  // Runs at the first read of colors; later reads get the same object.
  colors: () => ({ actionText: GlobalColourPalette.BLUE_3, icon: GlobalColourPalette.DEEP_BLUE_2 }),
  ticketsScreen: () => ({ vexoSmartcardCTA: { color: GlobalColourPalette.WHITE } }),
});

export const fennavarTheme: ThemeOverlay = {};

export const quindleTheme: ThemeOverlay = { logo: { width: 194, height: 50 } };

export const orvaneTheme: ThemeOverlay = { logo: { width: 115, height: 50 } };

export const velmoorTheme: ThemeOverlay = { logo: { width: 147, height: 50 } };

export const pemberloTheme: ThemeOverlay = { logo: { width: 76, height: 50 } };
