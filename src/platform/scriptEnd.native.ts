import type { OnScriptEnd } from './scriptEnd';

/** Phones render the app as soon as its script has run, so there is nothing to wait for. */
export const onScriptEnd: OnScriptEnd = (work) => work();
