import { Refusal, type Request } from './http';
import type { SentFile } from './world/cases';

const MEGABYTE = 1024 * 1024;
const LARGEST = 5 * MEGABYTE;
const LARGEST_DOCUMENT = 20 * MEGABYTE;

/** How the files of each kind begin. */
const beginnings: Readonly<Record<string, readonly number[]>> = {
  'image/jpeg': [0xff, 0xd8, 0xff],
  'image/png': [0x89, 0x50, 0x4e, 0x47],
  'application/pdf': [0x25, 0x50, 0x44, 0x46],
};

const check = (file: SentFile, largest: number) => {
  if (file.bytes.length > largest) {
    throw new Refusal(413, `The file is larger than ${largest / MEGABYTE} MB.`);
  }
  if (!beginnings[file.type]?.every((byte, index) => file.bytes[index] === byte)) {
    throw new Refusal(415, `The file is no "${file.type}", or that is not taken here.`);
  }
  return file;
};

/** Reads the file part of a form, which has to be a JPEG or PNG picture of at most 5 MB. */
export const readPicture = async (part: unknown) => {
  if (typeof part !== 'object' || part === null || !('arrayBuffer' in part)) {
    throw new Refusal(400, 'The form holds no picture.');
  }
  const { type } = part as File;
  if (!type.startsWith('image/')) {
    throw new Refusal(415, 'The file is not a picture.');
  }
  return check({ type, bytes: new Uint8Array(await (part as File).arrayBuffer()) }, LARGEST);
};

/** Reads a request that is nothing but a file: a picture or a PDF document of at most 20 MB. */
export const readFileBody = async (c: Request) => {
  const bytes = new Uint8Array(await c.req.arrayBuffer());
  return check({ type: c.req.header('content-type') ?? '', bytes }, LARGEST_DOCUMENT);
};
