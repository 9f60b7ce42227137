/*
 * Renders the booking hook beside the one that lists bookings, under the same providers, and
 * checks that a booking enters the list straight from its answer, without a successful read.
 */
import { act, renderHook, waitFor } from '@testing-library/react';
import { AppProviders } from '@/app/testing/AppProviders';
import { signIn } from '@/app/testing/signIn';
import { startBackend } from '@/app/testing/startBackend';
import { useAssistedBookings } from '../booked/useAssistedBookings';
import { useCreateAssistedBooking } from './useCreateAssistedBooking';

const backend = startBackend();

test('a booking that was made is in the list, although that cannot be read again', async () => {
  const { id } = await signIn('new@passenger.example');
  const { result } = renderHook(
    () => ({ ...useAssistedBookings(id), ...useCreateAssistedBooking() }),
    { wrapper: AppProviders },
  );
  // The first read must have ended before the fault is added, or it would be dropped too and the
  // list would never start out empty.
  await waitFor(() => expect(result.current.bookings).toEqual([]));
  backend.faults.add({ method: 'GET', path: /assisted-travels/, drop: true });
  const assistedTravelRequest = { sysId: '7' };
  backend.faults.add({ path: /create$/, body: { result: { assistedTravelRequest } } });
  await act(() =>
    result.current.createAssistedBooking({
      personalDetails: {},
      caseDetails: {},
      journeyDetails: { outwardJourney: [], returnJourney: [] },
    }),
  );
  expect(result.current.bookings).toMatchObject([assistedTravelRequest]);
});
