type Part =
  | string
  | { kind: 'value'; name: string }
  | { kind: 'count'; name: string }
  | {
      kind: 'select' | 'plural';
      name: string;
      cases: ReadonlyMap<string, Message>;
      other: Message;
    };

export type Message = readonly Part[];

/**
 * Reads a text with placeholders: `{name}` inserts a value, `{name, select, true {yes} other {no}}`
 * selects a text by value, and `{name, plural, =0 {none} one {# day} other {# days}}` by number,
 * where `#` inserts the number. Texts inside may have placeholders too. Quotation marks have no
 * special meaning.
 */
export const parseMessage = (text: string): Message => {
  let rest = text;

  const take = (expected: RegExp) => {
    const found = expected.exec(rest);
    if (found) rest = rest.slice(found[0].length);
    return found;
  };

  const need = (expected: RegExp) => {
    const found = take(expected);
    if (!found) throw new SyntaxError(`"${text}" cannot be read from "${rest}" on`);
    return found;
  };

  const readParts = (countName?: string): Message => {
    const parts: Part[] = [];
    while (rest && !rest.startsWith('}')) {
      const words = take(countName ? /^[^{}#]+/ : /^[^{}]+/);
      if (words) parts.push(words[0]);
      else if (countName && take(/^#/)) parts.push({ kind: 'count', name: countName });
      else parts.push(readPlace());
    }
    return parts;
  };

  const readPlace = (): Part => {
    const [, name = '', kind] = need(/^{\s*([\w.]+)\s*(?:}|,\s*(select|plural)\s*,)/);
    if (kind !== 'select' && kind !== 'plural') return { kind: 'value', name };
    const cases = new Map<string, Message>();
    while (!take(/^\s*}/)) {
      const [, key = ''] = need(/^\s*(=?\w+)\s*{/);
      cases.set(key, readParts(kind === 'plural' ? name : undefined));
      need(/^}/);
    }
    const other = cases.get('other');
    if (!other) throw new SyntaxError(`"${text}" has no words for other values of "${name}"`);
    return { kind, name, cases, other };
  };

  const message = readParts();
  need(/^$/);
  return message;
};
