import { Directory, File, Paths } from 'expo-file-system';
import type { FileStore } from './fileStore';

/** The system may empty the cache folder at any time, so this is another one. */
const getFolder = () => new Directory(Paths.document, 'files');

export const fileStore: FileStore = {
  write: async (name, bytes) => {
    const folder = getFolder();
    folder.create({ intermediates: true, idempotent: true });
    new File(folder, name).write(bytes);
  },
  read: async (name) => {
    const file = new File(getFolder(), name);
    return file.exists ? file.bytes() : undefined;
  },
  remove: async (name) => {
    const file = new File(getFolder(), name);
    if (file.exists) {
      file.delete();
    }
  },
};
