import { assemble, fields } from '@/model/build';
import { httpClient } from '@/platform/httpClient';
import { apiGateway } from '@/services/gateway/apiGateway';
import { getBackEndSettings } from '@/services/gateway/backEndSettings';
import { type CustomerProfile, readCustomer } from './customerProfile';
import { useTraceToken } from './deviceId';

type Id = number | string;

const getCustomerPath = (customerId: Id) => `/customers/${encodeURIComponent(customerId)}`;

/** A list that the whole profile lacks is empty; the answer to a sign-in never has any. */
const readProfile = (profile: CustomerProfile, customerId: Id): CustomerProfile => ({
  ...readCustomer(profile, customerId),
  addresses: fields.records(profile.addresses),
  deactivationRequests: fields.records(profile.deactivationRequests),
});

export const getProfile = async (customerId: Id, timeout?: number): Promise<CustomerProfile> => {
  const { data } = await apiGateway.get(getCustomerPath(customerId), { timeout });
  return readProfile(data.result, customerId);
};

/**
 * Loads the profile with a token that is not (yet) stored. Bypasses the gateway, so it rejects like
 * the HTTP client.
 */
export const getProfileCustomTokens = async (
  customerId: Id,
  accessToken: string,
  timeout?: number,
): Promise<CustomerProfile> => {
  const settings = getBackEndSettings();
  const traceToken = await useTraceToken();
  const { data } = await httpClient.get(getCustomerPath(customerId), {
    ...settings,
    timeout: timeout ?? settings.timeout,
    headers: {
      ...settings.headers,
      'x-customer-token': accessToken,
      ...(traceToken && { 'x-trace-token': traceToken }),
    },
  });
  return readProfile(assemble(data.result, data.links) as CustomerProfile, customerId);
};

/**
 * Stops the customer's push messages to this phone. It never refreshes tokens, as it is part of the
 * sign-out.
 */
export const deleteFCMtoken = async (customerId: Id, fcmTokenId: Id): Promise<unknown> => {
  const registration = encodeURIComponent(fcmTokenId);
  const { data } = await apiGateway.delete(
    `${getCustomerPath(customerId)}/device-registration/${registration}`,
    { isRetried: true },
  );
  return data.result;
};
