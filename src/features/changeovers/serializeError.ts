import { ChangeoverCommonError } from '@/config/changeovers';
import { isRecord } from '@/model/build';
import type { GatewayError } from '@/services/gateway/gatewayError';

export interface ChangeoverFailure {
  /** The app's own, or one that the back end has named. */
  readonly errorType: string;
  /** Whether nothing is known of what was asked, as no clear answer came. */
  readonly isUnanswered?: boolean;
}

/** What the store keeps of a failed request. */
export const serializeError = (failure: unknown): ChangeoverFailure => {
  const { isNetworkReachable, response } = (failure ?? {}) as Partial<GatewayError>;
  if (isNetworkReachable === false) {
    return { errorType: ChangeoverCommonError.TIMEOUT };
  }
  const errors = isRecord(response?.data) ? response.data.errors : undefined;
  const errorType = isRecord(errors) ? errors.errorType : undefined;
  return {
    errorType:
      typeof errorType === 'string' && errorType ? errorType : ChangeoverCommonError.UNEXPECTED,
  };
};
