import useSWR from 'swr';
import { getSignIn } from '@/services/session/authTokens';
import { readRailcards } from './railcardList';

/**
 * Loads the customer's railcards into the store, and keeps those that this phone holds for when
 * there is no connection.
 */
export const useStoringCustomerDRC = (customerId: number | null | undefined) => {
  const { data, error, mutate } = useSWR(
    // A sign-out empties the store, so that what was read before it is of no use.
    customerId ? (['customerDRCFromAPI', customerId, getSignIn()] as const) : null,
    ([, id]) => readRailcards(id),
    { errorRetryCount: 1 },
  );
  return {
    /** Ends when the railcards have been read, or could not be. */
    updateCustomerDRC: () => mutate(),
    /** What was read in this run; the store may still hold the railcards of the last one. */
    customerDRCsRead: data,
    isLoading: Boolean(customerId) && !data && !error,
    hasFailed: Boolean(customerId) && !data && Boolean(error),
  };
};
