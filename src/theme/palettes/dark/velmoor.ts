/*
 * Defines Velmoor's dark palette: purple for titles, icons and the main background, and blue for
 * the primary colours.
 */
import type { ColourPalette } from '../BrandColourPalette';
import { PrimitivesPalette } from '../PrimitivesPalette';
import { GenericDarkColourPalette } from './GenericDarkColourPalette';

/**
 * A key that is not listed here keeps its generic dark value, so a change to the generic palette
 * reaches this brand too.
 */
export const darkVelmoorColourPalette: ColourPalette = {
  ...GenericDarkColourPalette,
  TEXT_TITLE: PrimitivesPalette.PURPLE_400,
  TEXT_BRAND: PrimitivesPalette.PURPLE_400,
  ICON_PRIMARY: PrimitivesPalette.PURPLE_400,
  BG_PRIMARY: PrimitivesPalette.PURPLE_400,
  BG_BRAND: PrimitivesPalette.NEUTRAL_850,
  PRIMARY: '#05a6e2',
  PRIMARY_ALPHA: '#05a6e267',
  PRIMARY_ALPHA_20: '#05a6e220',
  SECONDARY: '#05a6e2',
  TERTIARY: '#fff',
  WHITE: PrimitivesPalette.WHITE,
};
