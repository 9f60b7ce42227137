const settle = async <Result>(
  task: Result | PromiseLike<Result>,
): Promise<PromiseSettledResult<Awaited<Result>>> => {
  try {
    return { status: 'fulfilled', value: await task };
  } catch (reason) {
    return { status: 'rejected', reason };
  }
};

/** Waits for every task, whatever becomes of it. Not every phone's script engine can do that itself. */
export const promiseAllSettled = <Result>(tasks: readonly (Result | PromiseLike<Result>)[]) =>
  typeof Promise.allSettled === 'function'
    ? Promise.allSettled(tasks)
    : Promise.all(tasks.map(settle));
