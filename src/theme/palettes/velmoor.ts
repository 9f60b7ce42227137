import type { ColourPalette } from './BrandColourPalette';
import { GenericColourPalette, GenericDarkColourPalette } from './genericPalettes';
import { PrimitivesPalette } from './PrimitivesPalette';

export const VelmoorColourPalette: ColourPalette = {
  ...GenericColourPalette,
  TEXT_TITLE: PrimitivesPalette.VM_DARK_PURPLE,
  TEXT_BRAND: PrimitivesPalette.VM_DARK_PURPLE,
  ICON_PRIMARY: PrimitivesPalette.VM_DARK_PURPLE,
  BG_PRIMARY: PrimitivesPalette.VM_DARK_PURPLE,
  BG_BRAND: PrimitivesPalette.VM_LIGHT_BLUE,
  PRIMARY: '#43165c',
  PRIMARY_ALPHA: 'rgba(67, 22, 92, 0.67)',
  PRIMARY_ALPHA_20: 'rgba(67, 22, 92, 0.20)',
  SECONDARY: '#43165c',
  TERTIARY: '#fff',
  WHITE: PrimitivesPalette.WHITE,
};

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
