import { SecuredItem } from '@/config/storageKeys';
import { toId } from '@/model/build';
import { secureStore } from '@/platform/storage/secureStore';
import { deleteItem, getItem } from '@/services/storage';
import { moveToSecureStore } from './authTokens';

export interface CustomerAddress {
  readonly id?: string;
  readonly name?: string;
  readonly contactName?: string;
  readonly line1?: string;
  readonly line2?: string;
  readonly line3?: string;
  readonly town?: string;
  readonly postCode?: string;
  readonly country?: string;
  readonly default?: boolean;
  readonly isSmartcard?: boolean;
}

export interface DeactivationRequest {
  readonly id: number;
  readonly state: 'PENDING' | 'CANCELLED' | 'COMPLETED';
}

/**
 * Customer details from a sign-in, the profile or the web pages, each of which has only some of
 * them.
 */
export interface CustomerDetails {
  readonly id: number;
  readonly email?: string;
  readonly firstNames?: string;
  readonly surname?: string;
  readonly title?: string;
  readonly addresses?: readonly CustomerAddress[];
  readonly telephoneNumber?: string | null;
  readonly autoDrOptedIn?: boolean;
  readonly isOver16?: boolean;
  readonly dateOfBirth?: string | null;
  readonly deactivationRequests?: readonly DeactivationRequest[];
  readonly smartcardRegistered?: boolean;
}

/** New tokens. A missing one leaves the stored one unchanged. */
export interface GivenTokens {
  readonly accessToken?: string | null;
  readonly refreshToken?: string | null;
  readonly expires?: string | null;
}

export interface CustomerProfile extends CustomerDetails {
  /** Whether the customer holds a smartcard; `smartcardRegistered` is also set while it is being made. */
  readonly hasSmartcard?: boolean;
  /** The same date as `dateOfBirth`. */
  readonly birthdate?: string | null;
  readonly preferences?: Readonly<Record<string, boolean>>;
  readonly accessToken: GivenTokens;
}

/** Takes over what the back end says of a customer, whose id may come as a text. */
export const readCustomer = <Customer extends CustomerDetails>(
  customer: Customer,
  id: number | string = customer.id,
): Customer => ({ ...customer, id: Number(toId(id)) });

/** Earlier versions of the app stored the profile unencrypted, under the same key. */
const { CUSTOMER_PROFILE } = SecuredItem;

/** Stores the profile for the web pages, without its tokens, which have keys of their own. Never rejects. */
export const storeCustomerProfile = async ({
  accessToken,
  ...profile
}: CustomerDetails & Partial<CustomerProfile>) => {
  await secureStore.setItem(CUSTOMER_PROFILE, JSON.stringify(profile)).catch(() => {});
  await deleteItem(CUSTOMER_PROFILE);
};

export const deleteCustomerProfile = () =>
  Promise.all([secureStore.removeItem(CUSTOMER_PROFILE), deleteItem(CUSTOMER_PROFILE)]);

const readProfileText = async () => {
  const secured = await secureStore.getItem(CUSTOMER_PROFILE).catch(() => null);
  const text = secured || (await getItem(CUSTOMER_PROFILE));
  if (text && !secured) {
    await moveToSecureStore(CUSTOMER_PROFILE, text);
  }
  return text;
};

type StoredCustomerProfile = Omit<CustomerProfile, 'accessToken'>;

/** Null if there is none or it cannot be read. */
export const getStoredCustomerProfile = async (): Promise<StoredCustomerProfile | null> => {
  const text = await readProfileText();
  try {
    return text && JSON.parse(text);
  } catch {
    return null;
  }
};
