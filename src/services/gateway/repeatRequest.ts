const PAUSE_AFTER_FAILURE_MS = 500;

export const sleep = (ms: number) => new Promise<void>((resolve) => setTimeout(resolve, ms));

/**
 * Retries the operation until it succeeds, up to `attempts` times in total. Rejects like the last
 * attempt.
 */
export const repeatRequest = async (operation: () => Promise<unknown>, attempts: number) => {
  for (let left = attempts; left > 0; left -= 1) {
    try {
      await operation();
      return;
    } catch (failure) {
      await sleep(PAUSE_AFTER_FAILURE_MS);
      if (left === 1) {
        throw failure;
      }
    }
  }
};
