/*
 * Builds the logo of each tenant in a light and a dark drawing from one list of paths. Both are
 * made when the module loads, so choosing a scheme later is only a lookup by tenant and then by
 * scheme.
 */
import type { ColorSchemas } from '@/config/appearance';
import { AppTenants } from '@/config/tenants';
import { type Drawing, toDrawing } from '../icons/drawing';
import { fennavar } from './fennavar';
import { kelvora } from './kelvora';
import { orvane } from './orvane';
import { pemberlo } from './pemberlo';
import { quindle } from './quindle';
import { velmoor } from './velmoor';

/** Paths with their colour in the light and in the dark scheme. */
export type LogoParts = ({ d: string } & Record<ColorSchemas, string>)[];

/**
 * The height is 50 for each logo and only the width differs, so the paths have to be drawn to that
 * height.
 */
const toLogo = (width: number, parts: LogoParts): Record<ColorSchemas, Drawing> => {
  // Takes the fill stored under the scheme's name; the shapes are the same in both.
  const inScheme = (scheme: ColorSchemas) =>
    toDrawing({
      width,
      height: 50,
      parts: parts.map((part) => ({ d: part.d, fill: part[scheme] })),
    });
  return { light: inScheme('light'), dark: inScheme('dark') };
};

/**
 * Where a theme overlay gives a logo size, it repeats the width set here, such as 194 for Quindle,
 * so change both together.
 */
export const logos = {
  [AppTenants.KELVORA]: toLogo(240, kelvora),
  [AppTenants.FENNAVAR]: toLogo(240, fennavar),
  [AppTenants.QUINDLE]: toLogo(194, quindle),
  [AppTenants.ORVANE]: toLogo(115, orvane),
  [AppTenants.VELMOOR]: toLogo(147, velmoor),
  [AppTenants.PEMBERLO]: toLogo(76, pemberlo),
};
