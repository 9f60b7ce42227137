type Makers = Readonly<Record<string, () => unknown>>;

/**
 * A record of the same names, each entry made when it is first read. A file that only an entry's
 * maker uses does not run before.
 */
export const madeWhenRead = <Given extends Makers>(makers: Given) => {
  const record = {};
  for (const [name, make] of Object.entries(makers)) {
    let made: unknown;
    Object.defineProperty(record, name, {
      enumerable: true,
      get: () => {
        made ??= make();
        return made;
      },
    });
  }
  return record as { readonly [Name in keyof Given]: ReturnType<Given[Name]> };
};
