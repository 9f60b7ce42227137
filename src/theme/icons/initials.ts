/*
 * Draws one or two capitals as strokes on a coloured tile, from a table of letter shapes. The
 * widths in the table serve to centre the pair, and each path is relative, so it can start
 * wherever its letter falls.
 */
import { line, tile } from './drawing';

/** Capitals 9 high, each drawn from its upper left corner, with their width. */
const letters = {
  A: [5.5, 'm0 9 2.75-9 2.75 9m-4.6-3h3.7'],
  B: [4.8, 'h2.5a2.25 2.25 0 0 1 0 4.5h-2.5m2.5 0a2.25 2.25 0 0 1 0 4.5h-2.5v-9'],
  C: [5, 'm5 1.9a2.5 2.5 0 0 0-5 .6v4a2.5 2.5 0 0 0 5 .6'],
  E: [4.2, 'm4.2 0h-4.2v9h4.2m-4.2-4.5h3.5'],
  F: [4.2, 'm4.2 0h-4.2v9m0-4.5h3.5'],
  G: [5, 'm5 1.9a2.5 2.5 0 0 0-5 .6v4a2.5 2.5 0 0 0 5 0v-1.7h-2.2'],
  H: [5, 'v9m5 0v-9m-5 4.5h5'],
  I: [0, 'v9'],
  K: [5, 'v9m4.8-9-4.8 5.4m1.7-1.9 3.3 5.5'],
  L: [4.2, 'v9h4.2'],
  M: [6.4, 'm0 9v-9l3.2 5 3.2-5v9'],
  N: [5, 'm0 9v-9l5 9v-9'],
  O: [5, 'm0 2.5a2.5 2.5 0 0 1 5 0v4a2.5 2.5 0 0 1-5 0z'],
  P: [4.9, 'm0 9v-9h2.4a2.5 2.5 0 0 1 0 5h-2.4'],
  R: [4.9, 'm0 9v-9h2.4a2.5 2.5 0 0 1 0 5h-2.4m2.5 0 2.4 4'],
  S: [5, 'm4.8 1.8a2.4 2.3 0 0 0-4.8.5c0 3.2 5 1.3 5 4.4a2.5 2.3 0 0 1-5 .5'],
  T: [5.4, 'h5.4m-2.7 0v9'],
  V: [5.4, 'l2.7 9 2.7-9'],
  W: [7.4, 'l1.8 9 1.9-7 1.9 7 1.8-9'],
  X: [5.2, 'l5.2 9m0-9-5.2 9'],
} satisfies Record<string, [width: number, d: string]>;
type Letter = keyof typeof letters;
const GAP = 3.2;

/** A company's badge: its initials on a square in a colour that suits it. */
export const initials = (name: Letter | `${Letter}${Letter}`, colour: string, ink = '#fff') => {
  const glyphs = ([...name] as Letter[]).map((letter) => letters[letter]);
  // Starts at minus one gap, as there is one gap fewer than letters. H and E give 5 + 3.2 + 4.2 =
  // 12.4, so they start at 5.80 and 14.00 and end at 18.2.
  const width = glyphs.reduce((sum, [each]) => sum + each + GAP, -GAP);
  let x = 12 - width / 2;
  const d = glyphs.map(([each, path]) => {
    const drawn = `M${x.toFixed(2)} 7.5${path}`;
    x += each + GAP;
    return drawn;
  });
  // The ink must follow the spread, or the line's currentColor would replace it.
  return tile(colour, { ...line(d.join(''), 2.1), stroke: ink });
};
