/*
 * Defines Pemberlo's dark palette, which puts reds over the generic dark colours and keeps the
 * rest.
 */
import type { ColourPalette } from '../BrandColourPalette';
import { PrimitivesPalette } from '../PrimitivesPalette';
import { GenericDarkColourPalette } from './GenericDarkColourPalette';

/**
 * PRIMARY is a literal apart from RED_400, so changing that constant leaves it as it is. The rgba
 * values hold the same colour: dc 0a 1e is 220, 10, 30.
 */
export const darkPemberloColourPalette: ColourPalette = {
  ...GenericDarkColourPalette,
  TEXT_TITLE: PrimitivesPalette.RED_400,
  TEXT_BRAND: PrimitivesPalette.RED_400,
  ICON_PRIMARY: PrimitivesPalette.RED_400,
  BG_PRIMARY: PrimitivesPalette.RED_400,
  BG_BRAND: PrimitivesPalette.NEUTRAL_850,
  PRIMARY: '#dc0a1e',
  PRIMARY_ALPHA: 'rgba(220, 10, 30, 0.67)',
  PRIMARY_ALPHA_20: 'rgba(220, 10, 30, 0.2)',
  SECONDARY: '#000000',
  TERTIARY: '#c82828',
  WHITE: PrimitivesPalette.WHITE,
};
