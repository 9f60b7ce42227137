import { APIErrorMessage } from '@/config/apiErrors';
import type { GatewayError } from '@/services/gateway/gatewayError';
import { VandroError } from '@/services/gateway/VandroError';

/** What screens get from every failed request to the assistance service; `isRefused` works on it. */
export const toAssistanceFailure = (failure: unknown) => {
  const { response } = (failure ?? {}) as Partial<GatewayError>;
  return new VandroError(
    response ? APIErrorMessage.UNKNOWN : APIErrorMessage.NETWORK_FAIL,
    response,
  );
};

/** For a change that was not sent, as the customer's sign-in has ended. */
export const toSignedOutFailure = () =>
  toAssistanceFailure({ response: { status: 401, headers: {}, data: null } });
