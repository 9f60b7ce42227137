import { Routes } from '@/config/routes';
import { navigate } from '@/services/navigation';
import { getCustomerId } from '@/services/session/sessionSlice';
import { store } from '@/store/handle';
import { getDelayRepayDetailsItem } from '../drafts/delayRepayDetailsSlice';

/** Whether the claims name a customer whose sign-in has expired: only a guest's are taken without one. */
export const isClaimantSignedOut = () => {
  const state = store.getState();
  const { customer, id } = getDelayRepayDetailsItem(state);
  return getCustomerId(state) === null && (Boolean(customer.quavId) || id !== undefined);
};

/** The review stays open below the sign-in, which comes back to it. */
export const signInAgain = () => navigate(Routes.AUTH_NAVIGATION, { screen: Routes.LOGIN });
