import { act, screen } from '@testing-library/react';
import { showElement } from '@/app/testing/openScreen';
import { findAlert, press } from '@/app/testing/user';
import { dispatch, store } from '@/store/handle';
import { setUnexpectedTrips } from './basketSlice';
import { useUnexpectedTrips } from './useUnexpectedTrips';

const Watch = () => {
  useUnexpectedTrips();
  return null;
};

test('the customer is told once of each trip that is in the basket after all', async () => {
  await showElement(<Watch />);
  act(() => {
    dispatch(setUnexpectedTrips([{ origin: 'Tonbridge', destination: 'Ashford' }]));
  });
  await findAlert('Please check your basket');
  await screen.findByText(/^The ticket from Tonbridge to Ashford .* is in your basket after all/);
  await press('OK');
  expect(store.getState().basket.unexpectedTrips).toBeUndefined();
});
