type Props = Record<string, unknown>;

const KEPT = 20;
/** No props have it, so a result that depends on it fits none. */
const allProps = Symbol();

/**
 * Keeps the latest results of a pure function of named props. A result is used again when the
 * props that the function read are the same, whatever became of the others.
 */
export const latestResults = <Result>(calculate: (props: Props) => Result) => {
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
