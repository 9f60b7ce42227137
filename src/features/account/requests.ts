import { AuthGrantTypes } from '@/config/session';
import { Timeouts } from '@/config/timeouts';
import { apiGateway } from '@/services/gateway/apiGateway';
import { toPathSegment } from '@/services/gateway/pathSegment';
import {
  type CustomerAddress,
  type CustomerDetails,
  type CustomerProfile,
  type GivenTokens,
  readCustomer,
} from '@/services/session/customerProfile';

interface SignInAnswer extends GivenTokens {
  readonly customer: CustomerDetails;
}

const forDevice = (deviceToken?: string | null) => ({
  'x-customer-device': deviceToken || undefined,
});

/**
 * Exchanges e-mail address and password for tokens, but signs nobody in: it also serves to check a
 * password.
 */
export const login = async (
  email: string,
  password: string,
  deviceToken?: string | null,
): Promise<SignInAnswer> => {
  const body = {
    username: email,
    password,
    grant_type: AuthGrantTypes.PASSWORD,
    session_short: false,
  };
  const { data } = await apiGateway.post('/customers/auth', body, {
    headers: forDevice(deviceToken),
  });
  return { ...data.result, customer: readCustomer(data.result.customer) };
};

export interface NewCustomer {
  readonly title: string;
  readonly firstNames: string;
  readonly surname: string;
  readonly email: string;
  readonly password: string;
  readonly telephoneNumber: string | null;
  /** "yyyy-MM-dd"; like the photo, only for a smartcard holder under 16. */
  readonly dateOfBirth: string | null;
  readonly preferences: {
    readonly autoDelayRepay: false;
    readonly emailServiceUpdates: boolean;
    readonly emailPromotions: boolean;
    readonly emailProducts: boolean;
    readonly smsServiceUpdates: false;
    readonly smsPromotions: false;
    readonly smsProducts: false;
    readonly isOver16?: boolean;
  };
  readonly isRequestingSmartcard: boolean;
  readonly address: CustomerAddress | null;
  readonly photo?: { readonly uri: string; readonly type: string };
}

export interface CreatedCustomer extends CustomerProfile {
  /** When the account was made. */
  readonly created?: string;
}

export const postCustomer = async (
  customer: NewCustomer,
  deviceToken?: string | null,
): Promise<CreatedCustomer> => {
  const { data } = await apiGateway.post('/customers', customer, {
    headers: forDevice(deviceToken),
    timeout: Timeouts.EXTENDED_REQUEST_TIMEOUT,
  });
  return readCustomer(data.result);
};

/** Sends an e-mail that tells how to choose a new password. */
export const postResetPassword = async (email: string) => {
  await apiGateway.post('/customers/reset-password', { email });
};

export type ProfileChanges = Partial<
  Pick<NewCustomer, 'email' | 'password' | 'title' | 'firstNames' | 'surname'> & {
    readonly telephoneNumber: string;
  }
>;

const getCustomerPath = (customerId: number) => `/customers/${toPathSegment(customerId)}`;

export const putCustomerProfile = async (customerId: number, changes: ProfileChanges) => {
  await apiGateway.put(getCustomerPath(customerId), changes);
};

/** Asks for the deletion of the account, which people decide on within 28 days. */
export const postDeactivateAccount = async (customerId: number) => {
  const { data } = await apiGateway.post(`${getCustomerPath(customerId)}/deactivate`, {});
  return data;
};

export const postCancelDeactivation = async (customerId: number, requestId: number) => {
  const path = `${getCustomerPath(customerId)}/deactivate/${toPathSegment(requestId)}/cancel`;
  const { data } = await apiGateway.post(path, {});
  return data;
};
