import type { ColourPalette } from '../BrandColourPalette';
import { PrimitivesPalette } from '../PrimitivesPalette';
import { GenericColourPalette } from './GenericColourPalette';

export const KelvoraColourPalette: ColourPalette = {
  ...GenericColourPalette,
  TEXT_TITLE: PrimitivesPalette.CYAN_600,
  TEXT_BRAND: PrimitivesPalette.KV_DARK_BLUE,
  ICON_PRIMARY: PrimitivesPalette.CYAN_600,
  BG_PRIMARY: PrimitivesPalette.CYAN_600,
  BG_BRAND: PrimitivesPalette.KV_DARK_BLUE,
  PRIMARY: PrimitivesPalette.CYAN_600,
  PRIMARY_ALPHA: `${PrimitivesPalette.CYAN_600}67`,
  PRIMARY_ALPHA_20: `${PrimitivesPalette.CYAN_600}20`,
  SECONDARY: '#444e55',
  TERTIARY: '#9ea9ab',
  WHITE: PrimitivesPalette.WHITE,
};
