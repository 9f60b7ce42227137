/**
 * Runs the work after the app's script has run to its end. Browsers parse a script again if an
 * error is thrown while it runs, even one that a library catches, which would take a good part of
 * the start.
 */
export type OnScriptEnd = (work: () => void) => void;

export const onScriptEnd: OnScriptEnd = (work) => queueMicrotask(work);
