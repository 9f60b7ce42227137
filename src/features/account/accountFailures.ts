import { APIErrorMessage } from '@/config/apiErrors';
import { type GatewayError, isApiGatewayError } from '@/services/gateway/gatewayError';
import { isVandroErrorResponse } from '@/services/gateway/VandroError';

const isEmailInUse = ({ response }: GatewayError) =>
  response !== undefined &&
  [200, 400].includes(response.status) &&
  isVandroErrorResponse(response.data) &&
  response.data.errors[0]?.message === 'Email address in use';

/** Finds the code for a failed change of the profile. */
export const parseError = (failure: unknown): APIErrorMessage => {
  if (!isApiGatewayError(failure) || !failure.response) {
    return APIErrorMessage.NETWORK_FAIL;
  }
  return isEmailInUse(failure) ? APIErrorMessage.EMAIL_IN_USE : APIErrorMessage.UNKNOWN;
};

/** Does the same for the creation of an account, of which the smartcard is a part. */
export const getCreationFailure = (failure: unknown): APIErrorMessage =>
  isApiGatewayError(failure) &&
  failure.response &&
  /\/customers\/.*\/smartcard/.test(failure.config.url)
    ? APIErrorMessage.SMARTCARD_REQUEST_FAIL
    : parseError(failure);
