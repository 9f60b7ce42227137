/** Runs the work when the app has finished rendering and handling input. */
export const whenIdle = (work: () => void) => {
  // Safari has no `requestIdleCallback`.
  if (typeof requestIdleCallback === 'function') {
    requestIdleCallback(work, { timeout: 100 });
  } else {
    setTimeout(work);
  }
};
