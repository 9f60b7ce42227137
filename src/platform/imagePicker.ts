import {
  type ImagePickerOptions,
  type ImagePickerResult,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
} from 'expo-image-picker';
import { fitPicture, type PictureFit } from './fitPicture';
import { savePhoto } from './photoCollection';

/** A file from the phone. */
export interface PickedFile {
  readonly name: string;
  readonly type: string;
  readonly uri: string;
  /** Base64, of cropped pictures only. */
  readonly data?: string;
}

/** Pictures that come without a name have one in their address. */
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
    ...(crop && { allowsEditing: true, aspect: [crop.width, crop.height], base64: true }),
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
  return {
    name: asset.fileName ?? nameIn(asset.uri),
    type: picture.type,
    uri: picture.uri,
    ...(crop && { data: picture.data }),
  };
};

/** Nothing when the customer cancels. A photo that is not cropped also stays in the phone's collection. */
export const takePhoto = async (fit: PictureFit) => {
  // iPhones open no camera to an app that has not asked.
  await requestCameraPermissionsAsync();
  return pick(launchCameraAsync, fit, fit.crop ? undefined : savePhoto);
};

/** One from the phone's photos; nothing when the customer cancels. */
export const choosePhoto = (fit: PictureFit) => pick(launchImageLibraryAsync, fit);
