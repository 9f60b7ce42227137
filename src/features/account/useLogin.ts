import { useState } from 'react';
import { updateBackupCoupons } from '@/features/tickets/backupCoupons';
import { setShow } from '@/features/welcome/welcomeSlice';
import { VandroError } from '@/services/gateway/VandroError';
import { whenSessionSettled } from '@/services/session/changes';
import { type CustomerProfile, storeCustomerProfile } from '@/services/session/customerProfile';
import { getProfile } from '@/services/session/requests';
import { getCustomerId } from '@/services/session/sessionSlice';
import { updateSession } from '@/services/session/updateSession';
import { getFeatureFlags } from '@/services/settings/settingsSlice';
import { mixpanelIdentifyUser } from '@/services/telemetry/useMixpanel';
import { dispatch, store } from '@/store/handle';
import { getLoginFailure } from './loginFailure';
import { login as requestLogin } from './requests';

type Credentials = Parameters<typeof requestLogin>;

const signIn = async (
  isAwaited: () => boolean,
  credentials: Credentials,
): Promise<CustomerProfile | undefined> => {
  // A sign-out that is still running would delete the new tokens.
  await whenSessionSettled();
  const { customer, ...tokens } = await requestLogin(...credentials);
  if (!isAwaited()) {
    return undefined;
  }
  mixpanelIdentifyUser(customer.id);
  await dispatch(updateSession({ ...customer, ...tokens }));

  // Who is signed in stays so, whether or not the rest of the profile can be read.
  const profile: CustomerProfile = await getProfile(customer.id).catch(() => ({
    ...customer,
    accessToken: tokens,
  }));
  if (getCustomerId(store.getState()) !== customer.id) {
    throw new Error('The customer was signed out again while the profile was read.');
  }
  await storeCustomerProfile(profile);
  if (getFeatureFlags(store.getState()).enableQorbs) {
    await updateBackupCoupons(profile.id);
  }
  const { accessToken: newTokens, preferences, ...details } = profile;
  await dispatch(updateSession({ ...details, ...newTokens }));
  // The welcome screen signs out whoever sees it, so it must not come back after a sign-in.
  dispatch(setShow(false));
  return profile;
};

/**
 * `login` signs the customer in, or rejects with a `VandroError`. It resolves with nothing, and signs nobody in, if
 * the log-in is no longer awaited when its answer comes.
 */
export const useLogin = (isAwaited = () => true) => {
  const [loading, setLoading] = useState(false);

  const login = async (...credentials: Credentials) => {
    setLoading(true);
    try {
      return await signIn(isAwaited, credentials);
    } catch (failure) {
      throw new VandroError(getLoginFailure(failure));
    } finally {
      setLoading(false);
    }
  };

  return { login, loading };
};
