import { confirmChange } from '@/services/gateway/confirmChange';
import { isRefused } from '@/services/gateway/gatewayError';
import { hasFields } from '@/services/gateway/hasFields';
import type { CustomerProfile } from '@/services/session/customerProfile';
import { getProfile } from '@/services/session/requests';
import { getCustomerId } from '@/services/session/sessionSlice';
import { takeProfile } from '@/services/session/updateSession';
import { dispatch, store } from '@/store/handle';
import { login, type ProfileChanges, putCustomerProfile } from '../requests';
import { trackChange } from './passwordCheck';

/** No profile shows a new password, so it is tried. */
const isPasswordOf = async ({ email }: CustomerProfile, password: string) => {
  try {
    await login(email ?? '', password);
    return true;
  } catch (failure) {
    if (isRefused(failure)) {
      return false;
    }
    throw failure;
  }
};

const send = (customerId: number, { password, ...changes }: ProfileChanges) =>
  confirmChange<unknown, unknown>(
    () => putCustomerProfile(customerId, { ...changes, ...(password && { password }) }),
    {
      read: async () => {
        const profile = await getProfile(customerId);
        return !password || (await isPasswordOf(profile, password)) ? profile : undefined;
      },
      isDone: (profile) => profile !== undefined && hasFields(changes)(profile),
      key: ['saveProfile', customerId, changes],
    },
  );

/**
 * Saves the changes, also for the next check of the password, which needs the new e-mail address. Resolves with
 * the profile as it is then.
 */
export const saveProfile = async (
  customerId: number,
  shown: CustomerProfile,
  changes: ProfileChanges,
) => {
  await trackChange(customerId, changes, () => send(customerId, changes));
  try {
    const profile = await getProfile(customerId);
    if (getCustomerId(store.getState()) === customerId) {
      await dispatch(takeProfile(profile));
    }
    return profile;
  } catch {
    // The changes are saved, although the profile could not be read.
    const { password, ...visible } = changes;
    return { ...shown, ...visible };
  }
};
