import { requestPermissionsAsync, saveToLibraryAsync } from 'expo-media-library/legacy';
import type { SavePhoto } from './photoCollection';

/** A customer who does not allow it, or a full phone, still gets the photo into the form. */
export const savePhoto: SavePhoto = async (uri) => {
  try {
    const { granted } = await requestPermissionsAsync(true);
    if (granted) {
      await saveToLibraryAsync(uri);
    }
  } catch {
    // The form has the photo.
  }
};
