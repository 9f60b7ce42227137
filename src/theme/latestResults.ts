type Inputs = Record<string, unknown>;

const KEPT = 20;
/** No inputs have it, so a result that depends on it fits none. */
const allInputs = Symbol();

/**
 * Keeps the latest results of a pure function of named inputs. A result is used again when the
 * inputs that the function read are the same, whatever became of the others.
 */
export const latestResults = <Result>(calculate: (inputs: Inputs) => Result) => {
  const results: { read: Map<string | symbol, unknown>; result: Result }[] = [];

  return (inputs: Inputs) => {
    const known = results.find(({ read }) =>
      [...read].every(([name, value]) => Object.is(Reflect.get(inputs, name), value)),
    );
    if (known) return known.result;

    const read = new Map<string | symbol, unknown>();
    const observed = new Proxy(inputs, {
      get: (all, name) => {
        const value: unknown = Reflect.get(all, name);
        read.set(name, value);
        return value;
      },
      ownKeys: (all) => {
        read.set(allInputs, all);
        return Reflect.ownKeys(all);
      },
    });
    const result = calculate(observed);
    results.unshift({ read, result });
    results.splice(KEPT);
    return result;
  };
};
