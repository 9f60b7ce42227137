import { APIErrorMessage } from '@/config/apiErrors';
import type { GatewayError } from '@/services/gateway/gatewayError';
import { wasOffline } from '@/services/gateway/gatewayError';
import { VandroError } from '@/services/gateway/VandroError';

/**
 * What screens get from every failed request to the assistance service; `isRefused` and `wasOffline` work on
 * it.
 */
export const toAssistanceFailure = (failure: unknown) => {
  const { response } = (failure ?? {}) as Partial<GatewayError>;
  const code = response ? APIErrorMessage.UNKNOWN : APIErrorMessage.NETWORK_FAIL;
  return Object.assign(new VandroError(code, response), {
    isUnsent: wasOffline(failure),
  });
};

const toUnsentFailure = (status: number) =>
  toAssistanceFailure({ response: { status, headers: {}, data: null } });

/** For a change that was not sent, as the customer's sign-in has ended. */
export const toSignedOutFailure = () => toUnsentFailure(401);

/** For a change that was not sent, as its record has been deleted meanwhile. */
export const toDeletedFailure = () => toUnsentFailure(404);

/** For a change that was not sent, as the booking has been cancelled meanwhile. */
export const toCancelledFailure = () =>
  new VandroError(APIErrorMessage.ASSISTANCE_CANCELLED, { status: 409, headers: {}, data: null });
