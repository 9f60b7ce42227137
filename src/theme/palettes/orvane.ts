import type { ColourPalette } from './BrandColourPalette';
import { GenericColourPalette, GenericDarkColourPalette } from './genericPalettes';
import { PrimitivesPalette } from './PrimitivesPalette';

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

export const darkOrvaneColourPalette: ColourPalette = {
  ...GenericDarkColourPalette,
  TEXT_TITLE: PrimitivesPalette.GREEN_400,
  TEXT_BRAND: PrimitivesPalette.GREEN_400,
  ICON_PRIMARY: PrimitivesPalette.GREEN_400,
  BG_PRIMARY: PrimitivesPalette.GREEN_400,
  BG_BRAND: PrimitivesPalette.NEUTRAL_850,
  PRIMARY: '#40816a',
  PRIMARY_ALPHA: '#40816a67',
  PRIMARY_ALPHA_20: '#40816a20',
  SECONDARY: '#40816a',
  TERTIARY: '#ffd100',
  WHITE: PrimitivesPalette.WHITE,
};
