import { Refusal } from './http';
import type { Photo } from './world/holderPhotos';

const MEGABYTE = 1024 * 1024;
const LARGEST = 5 * MEGABYTE;

/** How the files of each kind begin. */
const beginnings: Readonly<Record<string, readonly number[]>> = {
  'image/jpeg': [0xff, 0xd8, 0xff],
  'image/png': [0x89, 0x50, 0x4e, 0x47],
};

/** Reads the file part of a form, which has to be a JPEG or PNG picture of at most 5 MB. */
export const readPicture = async (part: unknown): Promise<Photo> => {
  if (typeof part !== 'object' || part === null || !('arrayBuffer' in part)) {
    throw new Refusal(400, 'The form holds no picture.');
  }
  const { type } = part as File;
  const bytes = new Uint8Array(await (part as File).arrayBuffer());
  if (bytes.length > LARGEST) {
    throw new Refusal(413, 'The picture is larger than 5 MB.');
  }
  if (!beginnings[type]?.every((byte, index) => bytes[index] === byte)) {
    throw new Refusal(415, 'The file is not a JPEG or PNG picture.');
  }
  return { type, bytes };
};
