/** Keeps a picture among the phone's photos. */
export type SavePhoto = (uri: string) => Promise<void>;

/** A browser has no collection of photos. */
export const savePhoto: SavePhoto = async () => {};
