/*
 * Defines Orvane's dark palette: the generic dark colours with greens and a yellow tertiary in
 * their place.
 */
import type { ColourPalette } from '../BrandColourPalette';
import { PrimitivesPalette } from '../PrimitivesPalette';
import { GenericDarkColourPalette } from './GenericDarkColourPalette';

/**
 * The digits of PRIMARY are written out again in SECONDARY and in both alpha colours, so a new
 * green has to be entered in each.
 */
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
