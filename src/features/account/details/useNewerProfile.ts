import { useEffect } from 'react';
import type { CustomerProfile } from '@/services/session/customerProfile';
import { updateCustomerInfo } from '@/services/session/updateSession';
import { useSession } from '@/services/session/useSession';
import { dispatch } from '@/store/handle';
import { getPendingRequestId } from './useDeactivation';

/**
 * Updates the session when the profile tells something else than it does: after a change whose answer was
 * lost, or on a web page, the password would be checked with an address that no longer holds.
 */
export const useNewerProfile = (profile?: CustomerProfile) => {
  const { email, deactivationRequests } = useSession();
  const isOther =
    profile !== undefined &&
    (profile.email !== email ||
      getPendingRequestId(profile.deactivationRequests) !==
        getPendingRequestId(deactivationRequests));

  useEffect(() => {
    if (isOther) {
      dispatch(updateCustomerInfo()).catch(() => {});
    }
  }, [isOther]);
};
