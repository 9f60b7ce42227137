import type { ColourPalette } from './palettes/BrandColourPalette';

type Entry = string | number | Section | undefined;
/** A theme or any part of one. */
export type Section = { readonly [name: string]: Entry };

/** Sizes and whole styles, in which no text is the name of a brand colour. */
const withoutBrandColours = ['margins', 'radius', 'paddings', 'spacing', 'fontSizes', 'shadow'];

const isBrandColour = (entry: Entry, palette: ColourPalette): entry is keyof ColourPalette =>
  typeof entry === 'string' && entry in palette;

/** A copy with the palette's colours in place of their names; without a palette, a plain copy. */
export const applyColourPalette = (section: Section, palette?: ColourPalette): Section =>
  Object.fromEntries(
    Object.entries(section).map(([name, entry]) => {
      const colours = withoutBrandColours.includes(name) ? undefined : palette;
      if (typeof entry === 'object') return [name, applyColourPalette(entry, colours)];
      return [name, colours && isBrandColour(entry, colours) ? colours[entry] : entry];
    }),
  );
