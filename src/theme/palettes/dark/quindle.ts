/*
 * Defines Quindle's dark palette, with oranges in place of the generic dark colours for text,
 * icons and backgrounds.
 */
import type { ColourPalette } from '../BrandColourPalette';
import { GlobalColourPalette } from '../GlobalColourPalette';
import { PrimitivesPalette } from '../PrimitivesPalette';
import { GenericDarkColourPalette } from './GenericDarkColourPalette';

/**
 * WHITE is read from GlobalColourPalette and the other shared colours from PrimitivesPalette, so a
 * change to white in the latter does not reach this key.
 */
export const darkQuindleColourPalette: ColourPalette = {
  ...GenericDarkColourPalette,
  TEXT_TITLE: PrimitivesPalette.ORANGE_500,
  TEXT_BRAND: PrimitivesPalette.ORANGE_500,
  ICON_PRIMARY: PrimitivesPalette.ORANGE_500,
  BG_PRIMARY: PrimitivesPalette.ORANGE_500,
  BG_BRAND: PrimitivesPalette.NEUTRAL_850,
  PRIMARY: '#E95A0C',
  PRIMARY_ALPHA: 'rgba(233, 91, 9, 0.67)',
  PRIMARY_ALPHA_20: 'rgba(233, 91, 9, 0.20)',
  SECONDARY: '#F29100',
  TERTIARY: '#A23E08',
  WHITE: GlobalColourPalette.WHITE,
};
