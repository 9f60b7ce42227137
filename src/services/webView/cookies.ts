import { addMonths, formatISO } from 'date-fns';
import { isRecord } from '@/model/build';
import { cookieStore } from '@/platform/cookies';
import { sleep } from '@/services/gateway/repeatRequest';
import { getAuthAccessToken, getAuthRefreshToken, getSignIn } from '@/services/session/authTokens';
import { getStoredCustomerProfile } from '@/services/session/customerProfile';

const CUSTOMER_TOKEN = 'Customer-Token';
const LAST_ACTIVITY = 'last-user-activity';
const COOKIE_CONSENT = 'CookieConsent';

/** The pages' consent service needs this id together with the consent below. */
const CONSENT_STAMP = 'p9/WmgfP00kA/IF57z0/Kvy1KoHji1bhYCi8dHNX4RmjxScNXrJWYA==';
const CONSENT = `{stamp:%27${CONSENT_STAMP}%27%2Cnecessary:true%2Cpreferences:true%2Cstatistics:true%2Cmarketing:true%2Cver:4%2Cutc:1611754077325%2Cregion:%27gb%27}`;

const PAUSE_BEFORE_READ_MS = 50;

/** Uses the web pages' cookie format. Semicolons are escaped, as they would end the cookie. */
export const encodeQuavCookie = (value: unknown) =>
  JSON.stringify(value).replaceAll(';', '\\u003b').replaceAll('"', '%22').replaceAll(',', '%2C');

export const decodeQuavCookie = (text: string | undefined): unknown =>
  JSON.parse((text ?? '').replaceAll('%22', '"').replaceAll('%2C', ','));

/** Returns the scheme and host of an address, or an empty string if either is missing. */
export const getCookieUrl = (address: string) => {
  const pieces = address.split('/');
  return pieces.length < 3 ? '' : `${pieces[0]}//${pieces[2]}`;
};

export const readCookies = async (address: string) => {
  await sleep(PAUSE_BEFORE_READ_MS);
  return cookieStore.getAll(address);
};

const asRecord = (value: unknown) => (isRecord(value) ? value : {});

/** Reads the customer known to the web pages: tokens, expiry and a few details. */
export const readTokenRecord = (cookies: Readonly<Record<string, string>>) =>
  asRecord(asRecord(asRecord(decodeQuavCookie(cookies[CUSTOMER_TOKEN])).customer).accessToken);

export const getCookieTokens = async (address: string) => {
  const cookies = await readCookies(address);
  try {
    const { accessToken, refreshToken } = readTokenRecord(cookies);
    return { accessToken: `${accessToken ?? ''}`, refreshToken: `${refreshToken ?? ''}`, cookies };
  } catch {
    return { accessToken: '', refreshToken: '', cookies };
  }
};

export const isCookieConsentSet = async (address: string) =>
  COOKIE_CONSENT in (await readCookies(address));

export const isCustomerTokenSet = async (address: string) =>
  CUSTOMER_TOKEN in (await readCookies(address));

/** Accepts all categories, as the app asks for consent itself. */
export const setCookieConsent = (address: string, domain: string) =>
  cookieStore.set(address, { name: COOKIE_CONSENT, value: CONSENT, domain });

/** Signs in the domain's web pages as the stored customer. Without one, it writes nothing. */
export const setCustomerTokenCookie = async (
  address: string,
  domain: string,
  expires?: string | null,
) => {
  const signIn = getSignIn();
  const accessToken = await getAuthAccessToken();
  const refreshToken = await getAuthRefreshToken();
  const profile = await getStoredCustomerProfile();
  if (!profile) {
    return;
  }
  const { id, firstNames, surname, email } = profile;
  const now = new Date();
  const token = {
    customer: { id, firstNames, surname, email },
    tokenType: 'bearer',
    accessToken,
    expires: expires ?? formatISO(addMonths(now, 1)),
    refreshToken,
    showPasswordChangeModal: false,
  };
  const customer = { ...profile, preferences: { ...profile.preferences }, accessToken: token };

  const cookies = await readCookies(address);
  if (signIn !== getSignIn()) {
    return;
  }
  const write = (name: string, value: unknown) =>
    cookieStore.set(address, { name, value: encodeQuavCookie(value), domain }).catch(() => {});
  if (!(LAST_ACTIVITY in cookies)) {
    await write(LAST_ACTIVITY, `"${formatISO(now)}"`);
  }
  await write(CUSTOMER_TOKEN, { customer });
};

/** Updates the tokens in the domain's cookie, if it has one. */
export const refreshCustomerTokenCookie = async (
  address: string,
  domain: string,
  accessToken: string,
  refreshToken: string,
  expires: string | null,
) => {
  const text = (await readCookies(address))[CUSTOMER_TOKEN];
  if (text === undefined) {
    return;
  }
  const cookie = asRecord(decodeQuavCookie(text));
  const customer = asRecord(cookie.customer);
  const token = { ...asRecord(customer.accessToken), accessToken, refreshToken, expires };
  await cookieStore.set(address, {
    name: CUSTOMER_TOKEN,
    value: encodeQuavCookie({ ...cookie, customer: { ...customer, accessToken: token } }),
    domain,
  });
};

export const clearAllCookies = () => cookieStore.clearAll();

/** Signs out the web pages but keeps their consent cookie. */
export const clearCustomerTokenCookie = async (address: string, domain: string) => {
  await clearAllCookies();
  await setCookieConsent(address, domain);
};
