/*
 * Draws a seat over a bar whose filled length shows how many seats are taken: a pale track of full
 * width first, then the solid part above it.
 */
import seat from '@mdi/svg/svg/seat.svg';
import { box, place } from './compose';
import { toStyledIcon } from './toStyledIcon';

/**
 * The middle moves with the width so that the left end stays at x 2: a width of 4 is centred on 4
 * and ends at 6, a width of 20 is centred on 12 and ends at 22.
 */
const bar = (width: number) => box(width, 3, 1.5, { x: 2 + width / 2, y: 21.5 });

/** How much of the bar under the seat is full, of 20. */
const seats = (fill: string, taken: number) =>
  toStyledIcon({
    parts: [place(seat, 0.92, { y: 9.2, fill }), { d: bar(20), fill, fillOpacity: 0.3 }],
    above: taken ? [{ d: bar(taken), fill }] : [],
  });

export const TsaGreenDark = seats('#0B7A2B', 4);
export const TsaGreenLight = seats('#43A047', 8);
export const TsaYellow = seats('#D9A400', 12);
export const TsaOrange = seats('#E8710A', 16);
export const TsaRed = seats('#D93025', 20);
/**
 * With 0 taken nothing goes above, so only the pale track is left.
 */
export const TsaNA = seats('#808080', 0);
