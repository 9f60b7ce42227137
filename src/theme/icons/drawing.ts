import type { PathProps } from '@/platform/svg';

/*
 * Many of the icons' paths are those of Material Design Icons by Pictogrammers, under the Apache
 * License 2.0 (https://www.apache.org/licenses/LICENSE-2.0), some of them changed or combined.
 */

/** The size is in pixels, the paths are in the same units. A part without a fill takes the icon's. */
export type Drawing = { width: number; height: number; parts: PathProps[] };

/** A drawing as the tables give it: 24 pixels square unless told, a plain path where one is enough. */
export type Artwork =
  string | { width?: number; height?: number; parts: readonly (string | PathProps)[] };

export const toDrawing = (artwork: Artwork): Drawing => {
  const {
    width = 24,
    height = 24,
    parts,
  } = typeof artwork === 'string' ? { parts: [artwork] } : artwork;
  return {
    width,
    height,
    parts: parts.map((part) => (typeof part === 'string' ? { d: part } : part)),
  };
};

/** A line in the icon's colour. */
export const line = (d: string, strokeWidth = 2): PathProps => ({
  d,
  fill: 'none',
  stroke: 'currentColor',
  strokeWidth,
  strokeLinecap: 'round',
  strokeLinejoin: 'round',
});

/** A sign on a coloured square, the same whatever colour the icon is given. */
export const tile = (colour: string, sign: string | PathProps) => ({
  parts: [
    { d: 'M4 0h16a4 4 0 0 1 4 4v16a4 4 0 0 1-4 4H4a4 4 0 0 1-4-4V4a4 4 0 0 1 4-4z', fill: colour },
    typeof sign === 'string' ? { d: sign, fill: '#fff' } : sign,
  ],
});
