import type { FitPicture } from './fitPicture';

/** Phones crop and compress while the customer picks. */
export const fitPicture: FitPicture = async (picture) => picture;
