import { secureStore } from './storage/secureStore';

export interface Cookie {
  readonly name: string;
  readonly value: string;
  readonly domain: string;
}

/** The cookies shared by all web views. */
export interface CookieStore {
  /** Returns the cookies that a page at this address would see, keyed by name. */
  readonly getAll: (address: string) => Promise<Readonly<Record<string, string>>>;
  readonly set: (address: string, cookie: Cookie) => Promise<void>;
  readonly clearAll: () => Promise<void>;
}

const KEY = 'web_view_cookies';

const read = async (): Promise<readonly Cookie[]> =>
  JSON.parse((await secureStore.getItem(KEY)) ?? '[]');

/** Changes run one after the other, so that none is lost. */
let lastChange: Promise<void> = Promise.resolve();
const change = (edit: (cookies: readonly Cookie[]) => readonly Cookie[]) => {
  const changed = lastChange.then(async () =>
    secureStore.setItem(KEY, JSON.stringify(edit(await read()))),
  );
  lastChange = changed.catch(() => {});
  return changed;
};

/** Browsers do not let a page set another site's cookies, so the app stores them itself. */
export const cookieStore: CookieStore = {
  getAll: async (address) => {
    const host = new URL(address).hostname;
    const seen = (await read()).filter(
      ({ domain }) => host === domain || host.endsWith(`.${domain}`),
    );
    return Object.fromEntries(seen.map(({ name, value }) => [name, value]));
  },
  set: (_address, cookie) =>
    change((cookies) => [
      ...cookies.filter(({ name, domain }) => name !== cookie.name || domain !== cookie.domain),
      cookie,
    ]),
  clearAll: () => change(() => []),
};
