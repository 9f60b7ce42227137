import type { Routes } from './routes';

/** Opens a nested stack on its first screen, or on `screen`. */
export type Flow = { screen?: Routes; params?: object; initial?: boolean } | undefined;
