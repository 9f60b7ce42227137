import type { ScreenAddresses } from './screenAddresses';

/** A link's path names the screens on the way, as the navigator reads it by itself. */
export const screenAddresses: ScreenAddresses = {};
