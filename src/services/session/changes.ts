const running = new Set<Promise<unknown>>();

/** Marks a sign-in or sign-out as under way until it has ended, well or not. */
export const trackSessionChange = <Result>(change: Promise<Result>) => {
  running.add(change);
  const forget = () => {
    running.delete(change);
  };
  change.then(forget, forget);
  return change;
};

/** Waits out sign-ins and sign-outs: on their way, session and stored tokens contradict each other. */
export const whenSessionSettled = async () => {
  while (running.size > 0) {
    await Promise.allSettled(running);
  }
};
