/**
 * Splits a name into the part before the first match, the match as the name spells it, and the
 * rest.
 */
export const splitAroundMatch = (name: string, text: string) => {
  const start = name.toLowerCase().indexOf(text.toLowerCase());
  if (start < 0) {
    return { before: name, match: '', after: '' };
  }
  const end = start + text.length;
  return { before: name.slice(0, start), match: name.slice(start, end), after: name.slice(end) };
};
