type Table = Readonly<Record<string, string>>;

export type IdOfAny<Tables> = Tables extends unknown ? keyof Tables : never;

/**
 * Joins tables of texts; if several have the same id, the first one counts. Each table is only
 * loaded once an id is missing in those before it, as the first screens need few of the thousands
 * of texts.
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
