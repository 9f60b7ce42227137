/*
 * Defines Kelvora's dark palette by laying cyan and the brand's blues over the generic dark
 * colours.
 */
import type { ColourPalette } from '../BrandColourPalette';
import { PrimitivesPalette } from '../PrimitivesPalette';
import { GenericDarkColourPalette } from './GenericDarkColourPalette';

/**
 * The two alpha colours append two digits to CYAN_500, which works only while that is a hex colour
 * of six digits. PRIMARY uses the same constant, so the three change together.
 */
export const darkKelvoraColourPalette: ColourPalette = {
  ...GenericDarkColourPalette,
  TEXT_TITLE: PrimitivesPalette.CYAN_500,
  TEXT_BRAND: PrimitivesPalette.KV_LIGHT_BLUE,
  ICON_PRIMARY: PrimitivesPalette.CYAN_500,
  BG_PRIMARY: PrimitivesPalette.CYAN_500,
  BG_BRAND: PrimitivesPalette.NEUTRAL_850,
  PRIMARY: PrimitivesPalette.CYAN_500,
  PRIMARY_ALPHA: `${PrimitivesPalette.CYAN_500}67`,
  PRIMARY_ALPHA_20: `${PrimitivesPalette.CYAN_500}20`,
  SECONDARY: PrimitivesPalette.KV_DARK_BLUE,
  TERTIARY: '#9ea9ab',
  WHITE: PrimitivesPalette.WHITE,
};
