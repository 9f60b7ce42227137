import { requireNativeModule } from 'expo';
import type { CookieStore } from './cookies';

/** Implemented in `native/WebCookies.kt` and `native/WebCookies.swift`. */
interface WebCookies {
  /** Resolves with the cookies in the format of a "Cookie" header. */
  getAll(address: string): Promise<string>;
  set(address: string, name: string, value: string, domain: string): Promise<void>;
  clearAll(): Promise<void>;
}

const getWebCookies = () => requireNativeModule<WebCookies>('WebCookies');

const readPair = (pair: string) => {
  const [name = '', ...value] = pair.split('=');
  return [name, value.join('=')];
};

export const cookieStore: CookieStore = {
  getAll: async (address) => {
    const header = await getWebCookies().getAll(address);
    return Object.fromEntries(header ? header.split('; ').map(readPair) : []);
  },
  set: async (address, { name, value, domain }) =>
    getWebCookies().set(address, name, value, domain),
  clearAll: async () => getWebCookies().clearAll(),
};
