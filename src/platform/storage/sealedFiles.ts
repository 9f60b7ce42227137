import { AESEncryptionKey, AESSealedData, aesDecryptAsync, aesEncryptAsync } from 'expo-crypto';
import { fileStore } from './fileStore';

/** Makes a key for one file; it belongs into the secure store. */
export const createFileKey = async () => (await AESEncryptionKey.generate()).encoded('base64');

const open = (key: string) => AESEncryptionKey.import(key, 'base64');

/** Files that nobody can read without their key. */
export const sealedFiles = {
  write: async (name: string, bytes: Uint8Array, key: string) => {
    const sealed = await aesEncryptAsync(bytes, await open(key));
    await fileStore.write(name, await sealed.combined());
  },
  /** Undefined if there is no such file. */
  read: async (name: string, key: string) => {
    const bytes = await fileStore.read(name);
    return bytes && aesDecryptAsync(AESSealedData.fromCombined(bytes), await open(key));
  },
  remove: fileStore.remove,
};
