/** Shows enough of a token to tell whether two places hold the same one. */
export const maskToken = (token?: string | null) => (token ? `…${token.slice(-4)}` : '');

/** For developers to read: indented, with every token in it masked. */
export const toMaskedText = (record: object) =>
  JSON.stringify(
    record,
    (key, value) => (/token$/i.test(key) && typeof value === 'string' ? maskToken(value) : value),
    2,
  );
