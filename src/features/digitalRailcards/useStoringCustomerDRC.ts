import { useEffect } from 'react';
import useSWR from 'swr';
import { getSignIn } from '@/services/session/authTokens';
import { useDispatch, useSelector } from '@/store/hooks';
import { getCustomerDRCs, setCustomerDRCs } from './digitalRailcardsSlice';
import { isOwnedBy } from './railcardRecords';
import { getRailcardsOnPhone, storeRailcardsOnPhone } from './railcardsOnPhone';
import { getCustomerDRC } from './requests';

type CustomerId = number;

/** Keeps them on the phone, too. */
export const readRailcards = async (customerId: CustomerId) => {
  const signIn = getSignIn();
  const railcards = await getCustomerDRC(customerId);
  const own = railcards.filter((railcard) => isOwnedBy(railcard, customerId));
  if (signIn === getSignIn()) {
    // If this fails, the railcards of the last time stay on the phone.
    storeRailcardsOnPhone(own).catch(() => {});
  }
  return own;
};

/**
 * Loads the customer's railcards into the store, and keeps those that this phone holds for when
 * there is no connection.
 */
export const useStoringCustomerDRC = (customerId: CustomerId | null | undefined) => {
  const dispatch = useDispatch();
  const { customerDRCs } = useSelector(getCustomerDRCs);
  const { data, error, mutate } = useSWR(
    customerId ? (['customerDRCFromAPI', customerId] as const) : null,
    ([, id]) => readRailcards(id),
    { errorRetryCount: 1 },
  );
  // Until an answer comes, the railcards of the last time can be shown.
  const isWaiting = !data && (Boolean(error) || customerDRCs.length === 0);
  const { data: onPhone } = useSWR(
    customerId && isWaiting ? (['customerDRCFromStorage', customerId] as const) : null,
    ([, id]) => getRailcardsOnPhone(id),
  );

  const railcards = data ?? onPhone;
  useEffect(() => {
    if (railcards) {
      dispatch(setCustomerDRCs(railcards));
    }
  }, [railcards, dispatch]);

  return {
    /** Ends when the railcards have been read, or could not be. */
    updateCustomerDRC: () => mutate(),
    /** What was read in this run; the store may still hold the railcards of the last one. */
    customerDRCsRead: data,
    isLoading: Boolean(customerId) && !data && !error,
    hasFailed: Boolean(customerId) && !data && Boolean(error),
  };
};
