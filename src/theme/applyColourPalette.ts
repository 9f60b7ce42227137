import type { ColourPalette } from './palettes/BrandColourPalette';

type Entry = string | number | Section | undefined;
export type Section = { readonly [name: string]: Entry };

/** Sections without brand colours, where a text must not be taken for the name of one. */
const withoutBrandColours = ['margins', 'radius', 'paddings', 'spacing', 'fontSizes', 'shadow'];

const isBrandColour = (entry: Entry, palette: ColourPalette): entry is keyof ColourPalette =>
  typeof entry === 'string' && entry in palette;

/** Copies a section and replaces the names of brand colours by the palette's colours. */
export const applyColourPalette = (section: Section, palette?: ColourPalette): Section =>
  Object.fromEntries(
    Object.entries(section).map(([name, entry]) => {
      const colours = withoutBrandColours.includes(name) ? undefined : palette;
      if (typeof entry === 'object') return [name, applyColourPalette(entry, colours)];
      return [name, colours && isBrandColour(entry, colours) ? colours[entry] : entry];
    }),
  );
