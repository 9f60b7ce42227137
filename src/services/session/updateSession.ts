import { SecuredItem } from '@/config/storageKeys';
import { isSameId } from '@/model/build';
import { secureStore } from '@/platform/storage/secureStore';
import { setUserId } from '@/services/telemetry/useAnalytics';
import type { AppDispatch, RootState } from '@/store/state';
import { deleteTokens, endSignIn, getSignIn } from './authTokens';
import { trackSessionChange } from './changes';
import { type CustomerProfile, type GivenTokens, storeCustomerProfile } from './customerProfile';
import { resetFeatures } from './logout';
import { getProfile } from './requests';
import {
  getCustomerId,
  getIsAuthenticated,
  type SignedInCustomer,
  setIsFirstLogin,
  setSession,
} from './sessionSlice';
import { clearPasses, setAuthTokens } from './tokens';

const storeCustomer = ({ id, firstNames }: SignedInCustomer) =>
  Promise.all([
    secureStore.setItem(SecuredItem.CUSTOMER_ID, `${id}`),
    secureStore.setItem(SecuredItem.FIRST_NAMES, firstNames ?? ''),
  ]);

/**
 * Signs the customer in or updates the session. If the tokens cannot be stored, it rejects, the
 * session stays unchanged, and a guest's tokens are deleted.
 */
export const updateSession =
  (profile: SignedInCustomer & GivenTokens) => (dispatch: AppDispatch, getState: () => RootState) =>
    trackSessionChange(signIn(profile, dispatch, getState));

const signIn = async (
  profile: SignedInCustomer & GivenTokens,
  dispatch: AppDispatch,
  getState: () => RootState,
) => {
  const customerBefore = getCustomerId(getState());
  if (customerBefore !== null && !isSameId(customerBefore, profile.id)) {
    // Somebody else has signed in on a web page, without a sign-out in between.
    endSignIn();
    dispatch(resetFeatures());
    await clearPasses();
  }
  const begun = getSignIn();
  const isSignedOutMeanwhile = () => begun !== getSignIn();
  const { accessToken, refreshToken, ...customer } = profile;
  try {
    await setAuthTokens({ accessToken, refreshToken, expires: profile.expires });
    if (isSignedOutMeanwhile()) {
      return;
    }
    await storeCustomer(customer);
  } catch (failure) {
    if (!getIsAuthenticated(getState())) {
      await deleteTokens();
    }
    throw failure;
  }
  if (!isSignedOutMeanwhile()) {
    dispatch(setSession(customer));
    setUserId(customer.id ?? null);
  }
};

/** Updates the session, and what the web pages know of the customer, by a profile that was just read. */
export const takeProfile = (profile: CustomerProfile) => async (dispatch: AppDispatch) => {
  const { accessToken: tokens, preferences, ...customer } = profile;
  await storeCustomerProfile(profile);
  await dispatch(updateSession({ ...customer, ...tokens }));
};

/** Reloads the customer's profile. */
export const updateCustomerInfo =
  () => async (dispatch: AppDispatch, getState: () => RootState) => {
    const signIn = getSignIn();
    const customerId = await secureStore.getItem(SecuredItem.CUSTOMER_ID);
    if (!customerId) {
      return;
    }
    const { optInAnswers } = getState().session;
    const profile = await getProfile(customerId);
    if (signIn === getSignIn()) {
      const { autoDrOptedIn, ...session } = getState().session;
      // A sign-up for One Click Delay Repay, or an opt-out, that was answered meanwhile is newer.
      const isOlder = session.optInAnswers !== optInAnswers;
      await dispatch(takeProfile(isOlder ? { ...profile, autoDrOptedIn } : profile));
    }
  };

export const updateFirstLogin = (isFirstLogin: boolean) => async (dispatch: AppDispatch) => {
  dispatch(setIsFirstLogin({ isFirstLogin }));
};
