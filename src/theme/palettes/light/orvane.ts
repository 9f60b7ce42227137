import type { ColourPalette } from '../BrandColourPalette';
import { PrimitivesPalette } from '../PrimitivesPalette';
import { GenericColourPalette } from './GenericColourPalette';

export const OrvaneColourPalette: ColourPalette = {
  ...GenericColourPalette,
  TEXT_TITLE: PrimitivesPalette.OV_DARK_GREEN,
  TEXT_BRAND: PrimitivesPalette.OV_DARK_GREEN,
  ICON_PRIMARY: PrimitivesPalette.OV_DARK_GREEN,
  BG_PRIMARY: PrimitivesPalette.OV_DARK_GREEN,
  BG_BRAND: PrimitivesPalette.OV_LIGHT_GREEN,
  PRIMARY: '#003f2e',
  PRIMARY_ALPHA: '#003f2e67',
  PRIMARY_ALPHA_20: '#003f2e20',
  SECONDARY: '#40816a',
  TERTIARY: '#ffd100',
  WHITE: PrimitivesPalette.WHITE,
};
