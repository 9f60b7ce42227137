/** A name as the part before the first match of a text, the match in the name's own letters, and the rest. */
export const splitAroundMatch = (name: string, text: string) => {
  const start = name.toLowerCase().indexOf(text.toLowerCase());
  if (start < 0) {
    return { before: name, match: '', after: '' };
  }
  const end = start + text.length;
  return { before: name.slice(0, start), match: name.slice(start, end), after: name.slice(end) };
};
