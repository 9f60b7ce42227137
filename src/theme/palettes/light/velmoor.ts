import type { ColourPalette } from '../BrandColourPalette';
import { PrimitivesPalette } from '../PrimitivesPalette';
import { GenericColourPalette } from './GenericColourPalette';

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
