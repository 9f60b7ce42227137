import { isRecord } from '@/model/build';
import { getSignIn } from '@/services/session/authTokens';
import {
  type CustomerDetails,
  getStoredCustomerProfile,
  storeCustomerProfile,
} from '@/services/session/customerProfile';
import { getProfileCustomTokens } from '@/services/session/requests';
import { updateSession } from '@/services/session/updateSession';
import type { AppDispatch } from '@/store/state';
import { readCookies, readTokenRecord } from './cookies';

const asText = (value: unknown) => (typeof value === 'string' && value ? value : undefined);

const readSignIn = async (address: string) => {
  const { customer, accessToken, refreshToken, expires } = readTokenRecord(
    await readCookies(address),
  );
  const id = isRecord(customer) && Number(customer.id);
  const token = asText(accessToken);
  if (!id || !token) {
    throw new Error('The page has signed nobody in.');
  }
  const details = ['email', 'firstNames', 'surname', 'title']
    .map((name) => [name, asText(customer[name])])
    .filter(([, value]) => value);
  return {
    customer: { id, ...Object.fromEntries(details) } as CustomerDetails,
    tokens: {
      accessToken: token,
      refreshToken: asText(refreshToken),
      expires: asText(expires),
    },
  };
};

/**
 * The cookie has only a few details. The rest comes from the session or, for another customer, from
 * the back end.
 */
const getKnownProfile = async (id: number, accessToken: string) => {
  const stored = await getStoredCustomerProfile();
  return stored && `${stored.id}` === `${id}` ? stored : getProfileCustomTokens(id, accessToken);
};

/**
 * Signs the app in as the customer who has signed in on a web page. If that fails, the app stays as
 * it was.
 */
export const syncAppFromCookie = async (address: string, dispatch: AppDispatch) => {
  const signIn = getSignIn();
  try {
    const { customer, tokens } = await readSignIn(address);
    const known = await getKnownProfile(customer.id, tokens.accessToken);
    if (signIn === getSignIn()) {
      const profile = { ...known, ...customer };
      await storeCustomerProfile(profile);
      const { preferences, ...session } = profile;
      await dispatch(updateSession({ ...session, ...tokens }));
    }
  } catch {
    // Only the page is signed in.
  }
};
