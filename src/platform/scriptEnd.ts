/**
 * Runs the work when the app's script has run to its end. A browser reads a script a second time when
 * an error is made while it runs, even one that a library expects and catches; with a script as large
 * as ours that is a good part of the start.
 */
export type OnScriptEnd = (work: () => void) => void;

export const onScriptEnd: OnScriptEnd = (work) => queueMicrotask(work);
