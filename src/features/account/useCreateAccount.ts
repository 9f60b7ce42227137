import { useState } from 'react';
import { APIErrorMessage } from '@/config/apiErrors';
import { MIXPANEL_PROPERTY } from '@/config/productAnalyticsNames';
import { postSmartcard, type SmartcardHolder } from '@/features/smartcards/requests';
import { setShow } from '@/features/welcome/welcomeSlice';
import { ServiceTime } from '@/model/ServiceTime';
import { isRefused } from '@/services/gateway/gatewayError';
import { VandroError } from '@/services/gateway/VandroError';
import { whenSessionSettled } from '@/services/session/changes';
import { storeCustomerProfile } from '@/services/session/customerProfile';
import { getProfile, getProfileCustomTokens } from '@/services/session/requests';
import { getCustomerId } from '@/services/session/sessionSlice';
import { updateSession } from '@/services/session/updateSession';
import { useIsOpen } from '@/services/tasks/useIsOpen';
import {
  mixpanelIdentifyUser,
  mixpanelRegisterSuperPropertiesOnce,
} from '@/services/telemetry/useMixpanel';
import { dispatch, store } from '@/store/handle';
import { getCreationFailure } from './accountFailures';
import { storeEmailWishes } from './preferences/consents';
import { type CreatedCustomer, login, type NewCustomer, postCustomer } from './requests';

/** For whom an account was asked for, without a clear answer. */
let unanswered: string | undefined;
/** Whose address belongs to an account with another password; each wrong one brings its lock nearer. */
let taken: string | undefined;

const findAccount = async ({ email, password }: NewCustomer): Promise<CreatedCustomer> => {
  const { customer, ...tokens } = await login(email, password);
  const profile = await getProfileCustomTokens(customer.id, tokens.accessToken ?? '');
  return { ...profile, accessToken: tokens };
};

/**
 * An account whose answer was lost exists: its owner can sign in, but not create it again. Browsers repeat
 * such a request by themselves, so that even the first answer may be that the address is in use.
 */
const makeAccount = async (
  customer: NewCustomer,
  deviceToken?: string | null,
): Promise<{ created: CreatedCustomer; isFound?: boolean }> => {
  const { email } = customer;
  try {
    return { created: await postCustomer(customer, deviceToken) };
  } catch (failure) {
    const isInUse = getCreationFailure(failure) === APIErrorMessage.EMAIL_IN_USE;
    if (!isRefused(failure)) {
      unanswered = email;
    } else if (!isInUse || (taken === email && unanswered !== email)) {
      throw failure;
    }
    const created = await findAccount(customer).catch((signInFailure) => {
      if (!isRefused(signInFailure)) {
        throw signInFailure;
      }
      if (isInUse) {
        taken = email;
      }
      throw failure;
    });
    return { created, isFound: true };
  }
};

const signIn = ({ accessToken: tokens, preferences, created, ...details }: CreatedCustomer) =>
  dispatch(updateSession({ ...details, ...tokens, isFirstLogin: true }));

const describeHolder = ({ preferences, dateOfBirth, photo }: NewCustomer): SmartcardHolder =>
  preferences.isOver16 || !dateOfBirth || !photo
    ? { isOver16: true }
    : { isOver16: false, dateOfBirth, photo: { ...photo, name: 'photo.jpg' } };

const requestSmartcard = (userId: number, customer: NewCustomer) => {
  const { title, firstNames, surname, address } = customer;
  return postSmartcard({
    userId,
    name: `${title} ${firstNames} ${surname}`,
    line1: address?.line1 ?? '',
    line2: address?.line2,
    line3: address?.line3,
    town: address?.town ?? '',
    postcode: address?.postCode ?? '',
    country: 'GBR',
    autoDrOptedIn: false,
    ...describeHolder(customer),
  });
};

const create = async (
  isAwaited: () => boolean,
  customer: NewCustomer,
  deviceToken?: string | null,
) => {
  // A sign-out that is still running would delete the new tokens.
  await whenSessionSettled();
  const made = await makeAccount(customer, deviceToken).catch((failure) => {
    if (isAwaited()) {
      throw failure;
    }
  });
  if (!made || !isAwaited()) {
    // Whoever registers again finds the account.
    unanswered = made ? customer.email : unanswered;
    return undefined;
  }
  const { created, isFound } = made;
  const { id } = created;
  mixpanelIdentifyUser(id);
  const time = created.created ? new ServiceTime(created.created) : undefined;
  if (time?.isValid) {
    mixpanelRegisterSuperPropertiesOnce(MIXPANEL_PROPERTY.ACCOUNT_CREATED, time.getISOString());
  }
  await storeCustomerProfile(created);
  await signIn(created);
  unanswered = undefined;
  // The welcome screen signs out whoever sees it.
  dispatch(setShow(false));

  if (isFound) {
    // The account is theirs all the same, and My Preferences shows what it holds.
    await storeEmailWishes(id, customer.preferences).catch(() => {});
  }
  if (customer.isRequestingSmartcard) {
    await requestSmartcard(id, customer);
    const { smartcardRegistered } = await getProfile(id);
    if (getCustomerId(store.getState()) === id) {
      await signIn({ ...created, smartcardRegistered });
    }
  }
  return created;
};

/**
 * `createAccount` makes an account and signs its customer in, or rejects with a `VandroError`. The customer
 * may be signed in even then: what failed can be the smartcard. If its screen was closed meanwhile, it signs nobody
 * in, and resolves with nothing.
 */
export const useCreateAccount = () => {
  const [loading, setLoading] = useState(false);
  const isOpen = useIsOpen();

  const createAccount = async (customer: NewCustomer, deviceToken?: string | null) => {
    setLoading(true);
    try {
      return await create(isOpen, customer, deviceToken);
    } catch (failure) {
      throw new VandroError(getCreationFailure(failure));
    } finally {
      setLoading(false);
    }
  };

  return { createAccount, loading };
};
