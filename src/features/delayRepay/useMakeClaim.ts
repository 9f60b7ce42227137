import { useSession } from '@/services/session/useSession';
import { useDispatch } from '@/store/hooks';
import {
  resetDelayRepayDetails,
  setCustomerTickets,
  setDelayRepayDetails,
} from './delayRepayDetailsSlice';
import { navigateToDRClaim } from './useDelayRepayClaimNavigation';

/** Returns a function that opens a new claim, with what the customer's account knows. */
export const useMakeClaim = () => {
  const dispatch = useDispatch();
  const { customerId, title, firstNames, surname, telephoneNumber, email } = useSession();
  return () => {
    if (customerId) {
      const customer = {
        quavId: customerId,
        title: title ?? null,
        firstNames: firstNames ?? '',
        surname: surname ?? '',
        phoneNumber: telephoneNumber || null,
        email: email ?? '',
      };
      dispatch(resetDelayRepayDetails());
      dispatch(setDelayRepayDetails({ customer }));
      dispatch(setCustomerTickets(customerId));
    }
    navigateToDRClaim();
  };
};
