import { useEffect } from 'react';
import { useSession } from '@/services/session/useSession';
import { useDispatch, useSelector } from '@/store/hooks';
import {
  fetchLastUsedCustomerClaimAddress,
  getDelayRepayLastUsedClaimAddress,
} from './delayRepayDetailsSlice';

/** Knows the address of the signed-in customer's latest claim before the next one begins. */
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
