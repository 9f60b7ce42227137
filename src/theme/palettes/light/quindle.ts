import type { ColourPalette } from '../BrandColourPalette';
import { GlobalColourPalette } from '../GlobalColourPalette';
import { PrimitivesPalette } from '../PrimitivesPalette';
import { GenericColourPalette } from './GenericColourPalette';

export const QuindleColourPalette: ColourPalette = {
  ...GenericColourPalette,
  TEXT_TITLE: PrimitivesPalette.QD_DARK_ORANGE,
  TEXT_BRAND: PrimitivesPalette.QD_DARK_ORANGE,
  ICON_PRIMARY: PrimitivesPalette.QD_DARK_ORANGE,
  BG_PRIMARY: PrimitivesPalette.QD_DARK_ORANGE,
  BG_BRAND: PrimitivesPalette.QD_LIGHT_ORANGE,
  PRIMARY: '#E95A0C',
  PRIMARY_ALPHA: 'rgba(233, 91, 9, 0.67)',
  PRIMARY_ALPHA_20: 'rgba(233, 91, 9, 0.20)',
  SECONDARY: '#F29100',
  TERTIARY: '#A23E08',
  WHITE: GlobalColourPalette.WHITE,
};
