import { randomUUID } from 'expo-crypto';
import { Directory, File, Paths } from 'expo-file-system';
import type * as FormFiles from './formFile';
import { UnreadableFile } from './UnreadableFile';

export const readFile: typeof FormFiles.readFile = async ({ uri }) => {
  try {
    return await new File(uri).bytes();
  } catch (cause) {
    throw new UnreadableFile(uri, { cause });
  }
};

/** The phone reads the file while it sends the form. */
export const appendFile: typeof FormFiles.appendFile = async (form, part, { name, type, uri }) => {
  if (!new File(uri).exists) {
    throw new UnreadableFile(uri);
  }
  form.append(part, { name, type, uri } as unknown as Blob);
};

/** Pickers copy into the app's cache; anything else is the customer's own. */
const isCopy = (uri: string) => /^file:.*\/caches?\//i.test(uri);

export const deleteFile: typeof FormFiles.deleteFile = ({ uri }) => {
  try {
    if (isCopy(uri)) {
      new File(uri).delete();
    }
  } catch {
    // It has gone already.
  }
};

const getHiddenFolder = () => new Directory(Paths.cache, 'hidden');

export const hideFile: typeof FormFiles.hideFile = async (file) => {
  const folder = getHiddenFolder();
  folder.create({ intermediates: true, idempotent: true });
  const original = new File(file.uri);
  const hidden = new File(folder, `${randomUUID()}${original.extension}`);
  await original.copy(hidden);
  deleteFile(file);
  return { ...file, uri: hidden.uri };
};

export const deleteHiddenFiles: typeof FormFiles.deleteHiddenFiles = () => {
  try {
    getHiddenFolder().delete();
  } catch {
    // There are none.
  }
};
