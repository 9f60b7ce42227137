/** The whole file as a data address. */
export const toDataUrl = (file: Blob) =>
  new Promise<string>((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => resolve(`${reader.result}`);
    reader.onerror = () => reject(reader.error);
    reader.readAsDataURL(file);
  });

/** How pictures begin, in Base64: file stores often name no type, and a web page may come in a picture's place. */
const pictureTypes = [
  ['image/jpeg', /^\/9j\//],
  ['image/png', /^iVBORw0KGgo/],
  ['image/webp', /^UklGR.{6}XRUJQ/],
  ['image/gif', /^R0lGOD/],
  ['image/heic', /^AAAA.GZ0eXBoZWlj/],
] as const;

/** The picture as a data address; undefined if the file is none. */
export const readPicture = async (file: Blob) => {
  const [, bytes = ''] = (await toDataUrl(file)).split(',');
  const [type] = pictureTypes.find(([, beginning]) => beginning.test(bytes)) ?? [];
  return type && `data:${type};base64,${bytes}`;
};
