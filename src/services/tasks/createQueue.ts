/**
 * Returns a function that runs changes one after the other, in the order of its calls. One that fails
 * rejects for its caller, and the next one begins all the same.
 */
export const createQueue = () => {
  let last: Promise<unknown> = Promise.resolve();

  return <Result>(change: () => Promise<Result>): Promise<Result> => {
    const own = last.then(change);
    last = own.catch(() => {});
    return own;
  };
};
