import type { ColourPalette } from '../BrandColourPalette';
import { PrimitivesPalette } from '../PrimitivesPalette';
import { GenericColourPalette } from './GenericColourPalette';

export const PemberloColourPalette: ColourPalette = {
  ...GenericColourPalette,
  TEXT_TITLE: PrimitivesPalette.PB_LIGHT_RED,
  TEXT_BRAND: PrimitivesPalette.PB_LIGHT_RED,
  ICON_PRIMARY: PrimitivesPalette.PB_LIGHT_RED,
  BG_PRIMARY: PrimitivesPalette.PB_LIGHT_RED,
  BG_BRAND: PrimitivesPalette.BLACK,
  PRIMARY: '#dc0a1e',
  PRIMARY_ALPHA: 'rgba(220, 10, 30, 0.67)',
  PRIMARY_ALPHA_20: 'rgba(220, 10, 30, 0.2)',
  SECONDARY: '#000000',
  TERTIARY: '#c82828',
  WHITE: PrimitivesPalette.WHITE,
};
