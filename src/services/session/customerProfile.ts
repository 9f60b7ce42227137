import { StoredItem } from '@/config/storageKeys';
import { getItem, setItem } from '@/services/storage';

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

/**
 * Stores the profile for the web pages without its tokens, which only the secure store may hold.
 */
export const storeCustomerProfile = ({
  accessToken,
  ...profile
}: CustomerDetails & Partial<CustomerProfile>) =>
  setItem(StoredItem.CUSTOMER_PROFILE, JSON.stringify(profile));

type StoredCustomerProfile = Omit<CustomerProfile, 'accessToken'>;

/** Null if there is none or it cannot be read. */
export const getStoredCustomerProfile = async (): Promise<StoredCustomerProfile | null> => {
  const text = await getItem(StoredItem.CUSTOMER_PROFILE);
  try {
    return text && JSON.parse(text);
  } catch {
    return null;
  }
};
