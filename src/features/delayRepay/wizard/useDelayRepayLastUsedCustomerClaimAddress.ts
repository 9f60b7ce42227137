import { useEffect } from 'react';
import { useSession } from '@/services/session/useSession';
import { useDispatch, useSelector } from '@/store/hooks';
import {
  fetchLastUsedCustomerClaimAddress,
  getDelayRepayLastUsedClaimAddress,
} from '../drafts/delayRepayDetailsSlice';

/** Loads the address of the customer's latest claim, so that the next claim can start with it. */
export const useDelayRepayLastUsedCustomerClaimAddress = () => {
  const dispatch = useDispatch();
  const { isAuthenticated, customerId } = useSession();
  const postcode = useSelector((state) => getDelayRepayLastUsedClaimAddress(state)?.postcode);

  useEffect(() => {
    if (isAuthenticated && customerId && !postcode) {
      dispatch(fetchLastUsedCustomerClaimAddress({ customerId }));
    }
  }, [dispatch, isAuthenticated, customerId, postcode]);
};
