import { sendRequest } from '@/platform/http';
import { apiGateway } from '@/services/gateway/apiGateway';
import { getBackEndSettings } from '@/services/gateway/backEndSettings';
import type { CustomerProfile } from './customerProfile';
import { useTraceToken } from './deviceId';

type Id = number | string;

const getCustomerPath = (customerId: Id) => `/customers/${encodeURIComponent(customerId)}`;

export const getProfile = async (customerId: Id, timeout?: number): Promise<CustomerProfile> => {
  const { data } = await apiGateway.get(getCustomerPath(customerId), { timeout });
  return data.result;
};

/** Reads the profile with a token that is not, or not yet, the stored one. Fails as the HTTP client does. */
export const getProfileCustomTokens = async (
  customerId: Id,
  accessToken: string,
  timeout?: number,
): Promise<CustomerProfile> => {
  const settings = getBackEndSettings();
  const traceToken = await useTraceToken();
  const { data } = await sendRequest<{ result: CustomerProfile }>({
    ...settings,
    url: getCustomerPath(customerId),
    timeout: timeout ?? settings.timeout,
    headers: {
      ...settings.headers,
      'x-customer-token': accessToken,
      ...(traceToken && { 'x-trace-token': traceToken }),
    },
  });
  return data.result;
};

/** Ends the customer's push messages to this phone. Part of the sign-out, so it starts no token refresh. */
export const deleteFCMtoken = async (customerId: Id, fcmTokenId: Id): Promise<unknown> => {
  const registration = encodeURIComponent(fcmTokenId);
  const { data } = await apiGateway.delete(
    `${getCustomerPath(customerId)}/device-registration/${registration}`,
    { isRetried: true },
  );
  return data.result;
};
