/** Settles like `task`, but rejects after `milliseconds`. */
export const withTimeout = <Result>(
  task: Promise<Result>,
  milliseconds: number,
  message = `Not done after ${milliseconds} ms.`,
) => {
  let timer: ReturnType<typeof setTimeout>;
  const end = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error(message)), milliseconds);
  });
  return Promise.race([task, end]).finally(() => clearTimeout(timer));
};
