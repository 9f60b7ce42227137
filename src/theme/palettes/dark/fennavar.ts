/*
 * Defines Fennavar's dark palette as the generic dark one with the brand's pinks and greys laid
 * over it.
 */
import type { ColourPalette } from '../BrandColourPalette';
import { PrimitivesPalette } from '../PrimitivesPalette';
import { GenericDarkColourPalette } from './GenericDarkColourPalette';

/**
 * Keys after the spread win, so it has to stay first. The rgba values are PRIMARY in decimal (e9
 * 41 8b is 233, 65, 139) and need changing along with it.
 */
export const darkFennavarColourPalette: ColourPalette = {
  ...GenericDarkColourPalette,
  TEXT_TITLE: PrimitivesPalette.PINK_400,
  TEXT_BRAND: PrimitivesPalette.PINK_400,
  ICON_PRIMARY: PrimitivesPalette.PINK_400,
  BG_PRIMARY: PrimitivesPalette.PINK_400,
  BG_BRAND: PrimitivesPalette.NEUTRAL_850,
  PRIMARY: '#e9418b',
  PRIMARY_ALPHA: 'rgba(233, 65, 139, 0.67)',
  PRIMARY_ALPHA_20: 'rgba(233, 65, 139, 0.20)',
  SECONDARY: '#444e55',
  TERTIARY: '#9ea9ab',
  WHITE: PrimitivesPalette.WHITE,
};
