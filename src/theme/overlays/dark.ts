/*
 * Gives each brand's overlay for the dark scheme: the scheme itself and, for some, the logo's
 * size. Apart from Kelvora's, the exports have the same names as in the light overlays, so a
 * module that imports both has to rename them.
 */
import { ColorSchemas } from '@/config/appearance';
import type { ThemeOverlay } from '../theme';

const colorSchema = ColorSchemas.DARK;

export const kelvoraDarkTheme: ThemeOverlay = { colorSchema };

export const fennavarTheme: ThemeOverlay = { colorSchema };

export const quindleTheme: ThemeOverlay = { colorSchema, logo: { width: 194, height: 50 } };

export const orvaneTheme: ThemeOverlay = { colorSchema, logo: { width: 115, height: 50 } };

export const velmoorTheme: ThemeOverlay = { colorSchema, logo: { width: 147, height: 50 } };

export const pemberloTheme: ThemeOverlay = { colorSchema, logo: { width: 76, height: 50 } };
