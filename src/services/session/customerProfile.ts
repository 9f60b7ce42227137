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

/** What a sign-in, a profile or the web pages tell of a customer; each tells a part. */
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

/** The tokens as they come; a missing one leaves the stored one in place. */
export interface GivenTokens {
  readonly accessToken?: string | null;
  readonly refreshToken?: string | null;
  readonly expires?: string | null;
}

export interface CustomerProfile extends CustomerDetails {
  readonly preferences?: Readonly<Record<string, boolean>>;
  readonly accessToken: GivenTokens;
}

/** Keeps the profile for the web pages, without the tokens: those belong in the secure store alone. */
export const storeCustomerProfile = ({
  accessToken,
  ...profile
}: CustomerDetails & Partial<CustomerProfile>) =>
  setItem(StoredItem.CUSTOMER_PROFILE, JSON.stringify(profile));

type StoredCustomerProfile = Omit<CustomerProfile, 'accessToken'>;

/** Null without one, or with one that cannot be read. */
export const getStoredCustomerProfile = async (): Promise<StoredCustomerProfile | null> => {
  const text = await getItem(StoredItem.CUSTOMER_PROFILE);
  try {
    return text && JSON.parse(text);
  } catch {
    return null;
  }
};
