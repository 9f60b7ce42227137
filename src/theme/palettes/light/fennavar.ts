import type { ColourPalette } from '../BrandColourPalette';
import { PrimitivesPalette } from '../PrimitivesPalette';
import { GenericColourPalette } from './GenericColourPalette';

export const FennavarColourPalette: ColourPalette = {
  ...GenericColourPalette,
  TEXT_TITLE: PrimitivesPalette.FN_LIGHT_PINK,
  TEXT_BRAND: PrimitivesPalette.FN_LIGHT_PINK,
  ICON_PRIMARY: PrimitivesPalette.FN_LIGHT_PINK,
  BG_PRIMARY: PrimitivesPalette.FN_LIGHT_PINK,
  BG_BRAND: PrimitivesPalette.FN_LIGHT_GREY,
  PRIMARY: '#e9418b',
  PRIMARY_ALPHA: 'rgba(233, 65, 139, 0.67)',
  PRIMARY_ALPHA_20: 'rgba(233, 65, 139, 0.20)',
  SECONDARY: '#444e55',
  TERTIARY: '#9ea9ab',
  WHITE: PrimitivesPalette.WHITE,
};
