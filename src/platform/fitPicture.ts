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

/** With `crop`, the middle of the picture fills that box; without, it shrinks to `max` at most. */
export interface PictureFit {
  readonly crop?: Size;
  readonly max: Size;
  /** From 0 to 1. */
  readonly quality?: number;
}

export type FitPicture = (picture: Picture, fit: PictureFit) => Promise<Picture>;

const draw = (bitmap: ImageBitmap, { crop, max }: PictureFit) => {
  const ratios = (box: Size) => [box.width / bitmap.width, box.height / bitmap.height];
  const scale = crop ? Math.max(...ratios(crop)) : Math.min(1, ...ratios(max));
  const width = Math.round(bitmap.width * scale);
  const height = Math.round(bitmap.height * scale);
  const canvas = document.createElement('canvas');
  canvas.width = crop?.width ?? width;
  canvas.height = crop?.height ?? height;
  canvas
    .getContext('2d')
    ?.drawImage(bitmap, (canvas.width - width) / 2, (canvas.height - height) / 2, width, height);
  return canvas;
};

/** A picture that the browser cannot read stays as it is. */
export const fitPicture: FitPicture = async (picture, fit) => {
  try {
    const bitmap = await createImageBitmap(await (await fetch(picture.uri)).blob());
    const address = draw(bitmap, fit).toDataURL(picture.type, fit.quality);
    const file = await (await fetch(address)).blob();
    URL.revokeObjectURL(picture.uri);
    return { uri: URL.createObjectURL(file), type: file.type, data: address.split(',')[1] };
  } catch {
    return picture;
  }
};
