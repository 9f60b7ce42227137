import { requestPermissionsAsync, saveToLibraryAsync } from 'expo-media-library/legacy';
import type { SavePhoto } from './photoCollection';

/**
 * Saving may fail if permission is refused or the phone is full, but the form still gets the photo.
 */
export const savePhoto: SavePhoto = async (uri) => {
  try {
    const { granted } = await requestPermissionsAsync(true);
    if (granted) {
      await saveToLibraryAsync(uri);
    }
  } catch {
    // The form has the photo already.
  }
};
