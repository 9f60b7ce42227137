import { APIErrorMessage } from '@/config/apiErrors';
import type { CustomerProfile } from '@/services/session/customerProfile';
import { getProfile } from '@/services/session/requests';
import { getCustomerId } from '@/services/session/sessionSlice';
import { takeProfile } from '@/services/session/updateSession';
import { dispatch, store } from '@/store/handle';
import { parseError } from '../accountFailures';
import { login, type ProfileChanges, putCustomerProfile } from '../requests';

/** Rejects unless the changes have arrived. A new password, which no profile shows, is tried. */
const findSaved = async (customerId: number, { password, ...changes }: ProfileChanges) => {
  const profile = await getProfile(customerId);
  for (const [name, value] of Object.entries(changes)) {
    if (profile[name as keyof CustomerProfile] !== value) {
      throw new Error(`The profile has another ${name}.`);
    }
  }
  if (password) {
    await login(profile.email ?? '', password);
  }
  return profile;
};

/** Changes whose answer was lost may have been saved. */
const send = async (customerId: number, changes: ProfileChanges) => {
  try {
    return await putCustomerProfile(customerId, changes);
  } catch (failure) {
    if (parseError(failure) !== APIErrorMessage.NETWORK_FAIL) {
      throw failure;
    }
    return findSaved(customerId, changes).catch(() => {
      throw failure;
    });
  }
};

/** Saves the changes, also for the next check of the password, which needs the new e-mail address. */
export const saveProfile = async (customerId: number, changes: ProfileChanges) => {
  const profile = await send(customerId, changes);
  if (getCustomerId(store.getState()) === customerId) {
    await dispatch(takeProfile(profile));
  }
  return profile;
};
