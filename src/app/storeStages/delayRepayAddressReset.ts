import type { Middleware } from '@reduxjs/toolkit';
import { setLastUsedCustomerClaimAddressAction } from '@/features/delayRepay/drafts/delayRepayDetailsSlice';
import { resetSessionState } from '@/services/session/sessionSlice';

/** The address of the last claim is gone before the customer is signed out. */
export const createDelayRepayDetailsAutoAddressFetchMiddleware =
  (): Middleware =>
  ({ dispatch }) =>
  (next) =>
  (action) => {
    if (resetSessionState.match(action)) {
      dispatch(setLastUsedCustomerClaimAddressAction({ address: null }));
    }
    return next(action);
  };
