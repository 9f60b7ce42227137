type Makers = Readonly<Record<string, () => unknown>>;

/**
 * Calls each function when its entry is first read, so that modules needed by one entry only do not
 * run at the start.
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
