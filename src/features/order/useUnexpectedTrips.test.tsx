/*
 * Puts a ticket marked with a `surprise` into the store and checks that the alert names both
 * stations and that the mark is then gone.
 */
import { act, screen } from '@testing-library/react';
import { showElement } from '@/app/testing/openScreen';
import { findAlert, press } from '@/app/testing/user';
import { dispatch, store } from '@/store/handle';
import { setTickets } from './basketSlice';
import { useUnexpectedTrips } from './useUnexpectedTrips';

/**
 * The hook needs a component to run in; this one draws nothing, so the alert is all there is to
 * find.
 */
const Watch = () => {
  useUnexpectedTrips();
  return null;
};

test('the customer is told once of each trip that has come into the basket by itself', async () => {
  await showElement(<Watch />);
  // `act` lets the effect that depends on the ticket list run before the search for the alert.
  act(() => {
    const surprise = { origin: 'Tonbridge', destination: 'Ashford' };
    dispatch(setTickets([{ tripIds: ['orders/1/trips/2'], look: {}, addedAt: 0, surprise }]));
  });
  await findAlert('Please check your basket');
  await screen.findByText(/^A ticket from Tonbridge to Ashford is in your basket, too/);
  await press('OK');
  // The ticket itself stays in the basket; losing the mark is what keeps the alert from coming
  // back with the next change of the list.
  expect(store.getState().basket.tickets?.[0]?.surprise).toBeUndefined();
});
