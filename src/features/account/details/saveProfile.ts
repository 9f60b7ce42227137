import { confirmChange } from '@/services/gateway/confirmChange';
import { isRefused } from '@/services/gateway/gatewayError';
import { hasFields } from '@/services/gateway/hasFields';
import type { CustomerProfile } from '@/services/session/customerProfile';
import { getProfile } from '@/services/session/requests';
import { getCustomerId } from '@/services/session/sessionSlice';
import { takeProfile } from '@/services/session/updateSession';
import { dispatch, store } from '@/store/handle';
import { login, type ProfileChanges, putCustomerProfile } from '../requests';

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

const send = async (customerId: number, { password, ...changes }: ProfileChanges) => {
  const saved = await confirmChange(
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
  return saved as CustomerProfile;
};

/** Saves the changes, also for the next check of the password, which needs the new e-mail address. */
export const saveProfile = async (customerId: number, changes: ProfileChanges) => {
  const profile = await send(customerId, changes);
  if (getCustomerId(store.getState()) === customerId) {
    await dispatch(takeProfile(profile));
  }
  return profile;
};
