import { store } from '@/store/handle';
import { getCustomerId, getOwnerId } from './sessionSlice';

/**
 * Returns a function that tells whether the customer is still the same after a wait. A guest who signs in stays the
 * same customer, and so does one whose sign-in expires.
 */
export const rememberCustomer = () => {
  const customerId = getCustomerId(store.getState());
  return () => customerId === null || getOwnerId(store.getState()) === customerId;
};
