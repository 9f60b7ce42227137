import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';

export interface Picture {
  readonly uri: string;
  readonly type: string;
  /** Base64. */
  readonly data?: string;
}

interface Size {
  readonly width: number;
  readonly height: number;
}

/**
 * With `crop`, the middle of the picture is cut to that size; otherwise the picture shrinks to
 * `max` at most.
 */
export interface PictureFit {
  readonly crop?: Size;
  readonly max: Size;
  /** The JPEG quality, from 0 to 1. */
  readonly quality?: number;
  /** Turns a PNG into a JPEG, for a back end that takes nothing else. */
  readonly isJpeg?: boolean;
}

const scaleTo = (picture: Size, { crop, max }: PictureFit): Size => {
  const ratios = (box: Size) => [box.width / picture.width, box.height / picture.height];
  const scale = crop ? Math.max(...ratios(crop)) : Math.min(1, ...ratios(max));
  return { width: Math.round(picture.width * scale), height: Math.round(picture.height * scale) };
};

/** Returns the picture unchanged if it cannot be read. */
export const fitPicture = async (picture: Picture, fit: PictureFit): Promise<Picture> => {
  try {
    const work = ImageManipulator.manipulate(picture.uri);
    const { crop, quality, isJpeg } = fit;
    const size = scaleTo(await work.renderAsync(), fit);
    work.resize(size);
    if (crop) {
      const originX = Math.floor((size.width - crop.width) / 2);
      const originY = Math.floor((size.height - crop.height) / 2);
      work.crop({ originX, originY, ...crop });
    }
    const isPng = picture.type === 'image/png' && !isJpeg;
    const { uri, base64 } = await (await work.renderAsync()).saveAsync({
      format: isPng ? SaveFormat.PNG : SaveFormat.JPEG,
      compress: quality,
      base64: !!crop,
    });
    return { uri, type: isPng ? 'image/png' : 'image/jpeg', data: base64 };
  } catch {
    return picture;
  }
};
