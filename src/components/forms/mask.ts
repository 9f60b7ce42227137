/** One entry per character: a string where it is fixed, a pattern where the customer types it. */
export type Mask = readonly (string | RegExp)[];

const plain = (text: string) => text.replace(/[\W_]/g, '');

/** The fixed characters before the first typed one. */
const beginningOf = (mask: Mask) => {
  const first = mask.findIndex((slot) => typeof slot !== 'string');
  return mask.slice(0, first < 0 ? mask.length : first).join('');
};

/**
 * Removes the mask's beginning from a text. The field shows it already, but a customer who copies a
 * number from a card may type it again.
 */
const withoutBeginning = (text: string, beginning: string) => {
  const rest = text.startsWith(beginning) ? text.slice(beginning.length) : text;
  const repeated = plain(beginning);
  return repeated && plain(rest).startsWith(repeated) ? plain(rest).slice(repeated.length) : rest;
};

/** Fits a text into the mask. `raw` holds the typed characters only. */
export const applyMask = (text: string, mask?: Mask) => {
  if (!mask) return { formatted: text, raw: text };

  const typed = [...withoutBeginning(text, beginningOf(mask))];
  let fixed = '';
  let formatted = '';
  let raw = '';
  for (const [index, slot] of mask.entries()) {
    if (typeof slot === 'string') {
      fixed += slot;
      if (typed[0] === slot && index >= beginningOf(mask).length) typed.shift();
      continue;
    }
    const place = typed.findIndex((character) => slot.test(character));
    if (place < 0) break;
    const [character = ''] = typed.splice(0, place + 1).slice(-1);
    formatted += fixed + character;
    raw += character;
    fixed = '';
  }
  return { formatted, raw };
};

/**
 * Applies a change to a masked text; the fixed characters at its beginning cannot be changed or
 * deleted.
 */
export const changeMasked = (before: string, text: string, mask?: Mask) => {
  const beginning = mask ? beginningOf(mask) : '';
  const isOneCharacter = Math.abs(text.length - before.length) === 1;
  const isInBeginning =
    beginning !== '' &&
    before.startsWith(beginning) &&
    !text.startsWith(beginning) &&
    text.endsWith(before.slice(beginning.length));
  return applyMask(isOneCharacter && isInBeginning ? before : text, mask);
};

/** The mask with a fill character wherever one is typed, such as "00/00". */
export const placeholderOf = (mask: Mask, fillCharacter: string) =>
  mask.map((slot) => (typeof slot === 'string' ? slot : fillCharacter)).join('');

/**
 * Where the caret belongs when that many typed characters follow it: in front of a fixed character
 * rather than behind it, so that the next press of the delete key reaches a typed one.
 */
export const findCaret = (formatted: string, mask: Mask, typedAfter: number) => {
  const start = formatted ? beginningOf(mask).length : 0;
  let place = formatted.length;
  while (place > start && plain(formatted.slice(place - 1)).length <= typedAfter) place -= 1;
  return place;
};

/** Counts the characters that are not fixed ones, such as spaces and slashes. */
export const countTyped = (text: string) => plain(text).length;
