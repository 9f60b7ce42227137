/** Saves a picture to the phone's photo library. */
export type SavePhoto = (uri: string) => Promise<void>;

/** Browsers have no photo library. */
export const savePhoto: SavePhoto = async () => {};
