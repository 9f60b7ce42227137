/** Runs the work once the app is done with what it is drawing and answering. */
export const whenIdle = (work: () => void) => {
  // Some browsers have no such queue.
  if (typeof requestIdleCallback === 'function') {
    requestIdleCallback(work, { timeout: 100 });
  } else {
    setTimeout(work);
  }
};
