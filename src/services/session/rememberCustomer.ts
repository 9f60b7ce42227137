import { store } from '@/store/handle';
import { getOwnerId } from './sessionSlice';

/**
 * Returns a function that tells whether the customer is still the same after a wait. A guest who signs in stays the
 * same customer, and so does one whose sign-in expires, or has expired.
 */
export const rememberCustomer = () => {
  const owner = getOwnerId(store.getState());
  return () => owner === null || getOwnerId(store.getState()) === owner;
};
