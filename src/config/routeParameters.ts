import type { Routes } from './routes';

/**
 * What a screen that is not there yet may be given. Its owner writes here what it reads, and what
 * others pass is checked from then on.
 */
export type Unsettled = object | undefined;

/** A flow with a stack of its own: opened on its first screen, or on the named one. */
export type Flow = { screen?: Routes; params?: object; initial?: boolean } | undefined;
