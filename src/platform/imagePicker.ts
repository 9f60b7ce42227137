import {
  type ImagePickerOptions,
  type ImagePickerResult,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
} from 'expo-image-picker';
import { fitPicture, type PictureFit } from './fitPicture';
import { deleteFile } from './formFile';
import { savePhoto } from './photoCollection';
import { isIOS } from './system';

export interface PickedFile {
  readonly name: string;
  readonly type: string;
  readonly uri: string;
  /** Base64; only set for cropped pictures. */
  readonly data?: string;
}

/** Pictures without a name have one in their address. */
const nameIn = (uri: string) => uri.split('/').pop() ?? uri;

const pick = async (
  launch: (options: ImagePickerOptions) => Promise<ImagePickerResult>,
  fit: PictureFit,
  keep?: (uri: string) => Promise<void>,
): Promise<PickedFile | undefined> => {
  const { crop, quality } = fit;
  const { assets } = await launch({
    mediaTypes: 'images',
    quality,
    // The editor of iOS only knows squares, from which the form's shape would be cut again.
    ...(crop && { allowsEditing: !isIOS(), aspect: [crop.width, crop.height], base64: true }),
  });
  const [asset] = assets ?? [];
  if (!asset?.uri) {
    return undefined;
  }
  await keep?.(asset.uri);
  const picture = await fitPicture(
    { uri: asset.uri, type: asset.mimeType ?? 'image/jpeg', data: asset.base64 ?? undefined },
    fit,
  );
  if (picture.uri !== asset.uri) {
    deleteFile(asset);
  }
  return {
    name: asset.fileName ?? nameIn(asset.uri),
    type: picture.type,
    uri: picture.uri,
    ...(crop && { data: picture.data }),
  };
};

/**
 * Resolves with undefined if the customer cancels. Photos that are not cropped are also saved to
 * the phone's photo library, unless `isSaved` is false.
 */
export const takePhoto = async (fit: PictureFit, isSaved = true) => {
  // iOS does not open the camera without this request.
  await requestCameraPermissionsAsync();
  return pick(launchCameraAsync, fit, isSaved && !fit.crop ? savePhoto : undefined);
};

/** Opens the phone's photo library. Resolves with undefined if the customer cancels. */
export const choosePhoto = (fit: PictureFit) => pick(launchImageLibraryAsync, fit);
