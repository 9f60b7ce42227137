import { getRandomBytes } from 'expo-crypto';
import {
  AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY,
  getItemAsync,
  type SecureStoreOptions,
  setItemAsync,
} from 'expo-secure-store';
import { createMMKV, deleteMMKV, existsMMKV, type MMKV } from 'react-native-mmkv';
import type { TextStore } from './plainStore';

const STORE_ID = 'secure';
const KEY_NAME = 'secure_store_key';
/** Push messages need the data while the phone is locked. */
const keyOptions: SecureStoreOptions = { keychainAccessible: AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };

/** The encryption needs a key of 32 characters. */
const makeKey = () =>
  Array.from(getRandomBytes(16), (byte) => byte.toString(16).padStart(2, '0')).join('');

const openWith = (encryptionKey: string) =>
  createMMKV({ id: STORE_ID, encryptionKey, encryptionType: 'AES-256' });

/**
 * The phone's keychain takes only small values, so it holds the key of an encrypted file. On a
 * phone restored from a backup the key is missing, and the old file cannot be read any more.
 */
const open = async () => {
  const kept = await getItemAsync(KEY_NAME, keyOptions);
  if (kept) {
    return openWith(kept);
  }
  if (existsMMKV(STORE_ID)) {
    deleteMMKV(STORE_ID);
  }
  const key = makeKey();
  await setItemAsync(KEY_NAME, key, keyOptions);
  return openWith(key);
};

let opening: Promise<MMKV> | undefined;

const getTexts = () => {
  opening ??= open().catch((failure) => {
    opening = undefined;
    throw failure;
  });
  return opening;
};

export const secureStore: TextStore = {
  getItem: async (key) => (await getTexts()).getString(key) ?? null,
  setItem: async (key, text) => {
    (await getTexts()).set(key, text);
  },
  removeItem: async (key) => {
    (await getTexts()).remove(key);
  },
};
