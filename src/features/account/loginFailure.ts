import { APIErrorMessage } from '@/config/apiErrors';
import { isApiGatewayError } from '@/services/gateway/gatewayError';
import { isVandroErrorResponse, VandroError } from '@/services/gateway/VandroError';

const refusals: Readonly<Record<number, APIErrorMessage>> = {
  8033: APIErrorMessage.LOGIN_AUTH_FAILED,
  8034: APIErrorMessage.LOGIN_MAX_ATTEMPTS_REACHED,
  8035: APIErrorMessage.LOGIN_ACCOUNT_DORMANT,
  8036: APIErrorMessage.LOGIN_ACCOUNT_LOCKED,
};

export const getLoginFailure = (failure: unknown): APIErrorMessage => {
  if (failure instanceof VandroError) {
    return failure.message as APIErrorMessage;
  }
  const response = isApiGatewayError(failure) ? failure.response : undefined;
  if (!response) {
    return APIErrorMessage.NETWORK_FAIL;
  }
  const { status, data } = response;
  const isRefusal = status === 200 || status === 400;
  const code = isRefusal && isVandroErrorResponse(data) ? data.errors[0]?.code : undefined;
  return (code !== undefined && refusals[code]) || APIErrorMessage.UNKNOWN;
};
