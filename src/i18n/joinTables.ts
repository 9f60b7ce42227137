type Table = Readonly<Record<string, string>>;

export type IdOfAny<Tables> = Tables extends unknown ? keyof Tables : never;

/**
 * One table of many; of several texts for an id the first counts. The texts are thousands and a start
 * needs few, so a table is made when those before it lack an id. Only a list of all ids needs them all.
 */
export const joinTables = (tables: readonly (() => Table)[]): Table => {
  const findTable = (id: string | symbol) =>
    tables.find((table) => Object.hasOwn(table(), id))?.() ?? {};

  return new Proxy<Table>(
    {},
    {
      get: (_, id) => Reflect.get(findTable(id), id),
      has: (_, id) => Object.hasOwn(findTable(id), id),
      getOwnPropertyDescriptor: (_, id) => Reflect.getOwnPropertyDescriptor(findTable(id), id),
      ownKeys: () => [...new Set(tables.flatMap((table) => Object.keys(table())))],
    },
  );
};
