const running = new Set<Promise<unknown>>();

/** Registers a running sign-in or sign-out until it settles. */
export const trackSessionChange = <Result>(change: Promise<Result>) => {
  running.add(change);
  const forget = () => {
    running.delete(change);
  };
  change.then(forget, forget);
  return change;
};

/**
 * Waits for running sign-ins and sign-outs, during which the session may not match the stored
 * tokens.
 */
export const whenSessionSettled = async () => {
  while (running.size > 0) {
    await Promise.allSettled(running);
  }
};
