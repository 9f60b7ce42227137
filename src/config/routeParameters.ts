import type { Routes } from './routes';

/**
 * Parameters of a screen that is not built yet. Whoever builds it replaces this with the real type.
 */
export type Unsettled = object | undefined;

/** Opens a nested stack on its first screen, or on `screen`. */
export type Flow = { screen?: Routes; params?: object; initial?: boolean } | undefined;
