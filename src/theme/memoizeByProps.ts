type Props = Record<string, unknown>;

const KEPT = 20;
/** A key that no props have, so a result that depends on it is never used again. */
const allProps = Symbol();

/**
 * Memoises a pure function of props, by the props that it actually read: changes of other props do
 * not run it again.
 */
export const memoizeByProps = <Result>(calculate: (props: Props) => Result) => {
  const results: { read: Map<string | symbol, unknown>; result: Result }[] = [];

  return (props: Props) => {
    const known = results.find(({ read }) =>
      [...read].every(([name, value]) => Object.is(Reflect.get(props, name), value)),
    );
    if (known) return known.result;

    const read = new Map<string | symbol, unknown>();
    const observed = new Proxy(props, {
      get: (all, name) => {
        const value: unknown = Reflect.get(all, name);
        read.set(name, value);
        return value;
      },
      ownKeys: (all) => {
        read.set(allProps, all);
        return Reflect.ownKeys(all);
      },
    });
    const result = calculate(observed);
    results.unshift({ read, result });
    results.splice(KEPT);
    return result;
  };
};
