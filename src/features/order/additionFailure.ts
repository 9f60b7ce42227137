import { API_ERROR_CODES } from '@/config/apiErrors';
import type { ApiErrorResponse } from '@/model/journeyPlan/ApiErrorResponse';

/** Why a trip is not in the basket. */
export interface AdditionFailure {
  /**
   * - `refused`: the back end did not add it. The basket is unchanged.
   * - `orderOver`: the open order can no longer be used. The basket is empty.
   * - `unanswered`: there was no response. The basket is unchanged.
   * - `unsettled`: an earlier payment is being checked, which may be that of a customer who has gone.
   */
  readonly reason: 'refused' | 'orderOver' | 'unanswered' | 'unsettled';
  readonly error?: ApiErrorResponse;
  /** Set if the order could not be read: the trip may be in it all the same. */
  readonly isUncertain?: boolean;
  /** Whether an order that is over has expired; if not, it was paid or given up. */
  readonly hasExpired?: boolean;
}

const UNKNOWN = 'api.error.unknown';

/** The message id of the reason that the back end gave, or its own text. */
export const getLastErrorMessageId = (lastApiError?: ApiErrorResponse | null) => {
  if (lastApiError?.hasCode(API_ERROR_CODES.noAvailability)) {
    return 'api.errors.code.noAvailability';
  }
  if (lastApiError?.hasCode(API_ERROR_CODES.tripsLimit)) {
    return 'api.errors.code.tripsLimit';
  }
  const ownText =
    lastApiError?.hasCode(API_ERROR_CODES.promoAlreadyInUse) && lastApiError.errors?.[0]?.message;
  return ownText || UNKNOWN;
};

/** A message id, or the back end's own text. */
export const getFailureText = ({ reason, error }: AdditionFailure) => {
  switch (reason) {
    case 'orderOver':
      return 'planScreen.results.orderModal.error.body';
    case 'unanswered':
      return 'api.error.network-fail';
    case 'unsettled':
      return 'basket.paymentUnsettled';
    default:
      return getLastErrorMessageId(error);
  }
};
