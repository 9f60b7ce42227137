import type { OnScriptEnd } from './scriptEnd';

/** Phones ask for the app as soon as its script has run. */
export const onScriptEnd: OnScriptEnd = (work) => work();
