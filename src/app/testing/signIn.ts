import { act } from '@testing-library/react';
import { storeCustomerProfile } from '@/services/session/customerProfile';
import { updateSession } from '@/services/session/updateSession';
import { dispatch } from '@/store/handle';
import { profileOf } from '../../../backend/world/customers';
import { getBackend } from './startBackend';
import './startStore';

/**
 * Signs in a customer of the local back end (see README) without the sign-in screen. The web pages do not
 * get the customer's cookies.
 */
export const signIn = async (email: string) => {
  const { customers, tokens } = getBackend().world;
  const customer = customers.byEmail(email);
  if (!customer) {
    throw new Error(`The local back end has no customer "${email}".`);
  }
  const { accessToken, preferences, ...details } = profileOf(customer, tokens.issue(customer.id));
  await act(() => dispatch(updateSession({ ...details, ...accessToken })));
  await storeCustomerProfile({ ...details, preferences });
  return customer;
};
