/** What customers hear of their booking when they have gone on to another screen. */
import { act, waitFor } from '@testing-library/react';
import { openApp } from '@/app/testing/openApp';
import { signIn } from '@/app/testing/signIn';
import { startBackend } from '@/app/testing/startBackend';
import { findAlert, press, waitForScreen } from '@/app/testing/user';
import { Routes } from '@/config/routes';
import { navigationReference } from '@/services/navigation';
import { openFromOutside } from '@/services/openForms';
import { makeBooking, makeLeg } from '../assistanceFixtures';
import { convertAssistedBookingFormToProfile } from '../conversions';

const backend = startBackend();

const leg = makeLeg(
  ['Tonbridge', '5229', '10:00'],
  ['London Bridge', '5148', '10:24'],
  '02/07/2026',
);

/**
 * Resolves once the button is pressed, not once the answer is there, so each test can leave the
 * form while the request is under way. The id it returns is the key to the customer's bookings in
 * the test backend.
 */
const submit = async () => {
  const { id } = await signIn('new@passenger.example');
  await openApp(Routes.ASSIST_BOOKING_NAVIGATION, {
    screen: Routes.ASSIST_BOOKING_CONFIRMATION,
    params: {
      a11yProfile: convertAssistedBookingFormToProfile(makeBooking([leg])),
      outwardJourney: [leg],
      returnJourney: [],
    },
  });
  await press(/^Submit/);
  return id;
};

test('help that could not be booked is told wherever the customer is', async () => {
  // The delay holds the refusal back until the customer has left the form.
  backend.faults.add({ path: /create$/, status: 400, delayMs: 1500 });
  await submit();
  await act(async () => openFromOutside(Routes.PLAN));
  // Opening the planner asks before the form is given up. The claims in the next test open on top
  // of it, so nothing is asked there.
  await press('Yes, leave');
  const { textContent } = await findAlert('Your Passenger Assist request');
  expect(textContent).toContain('Nothing was booked');
});

test('help that was booked meanwhile is told, and its form goes from beneath', async () => {
  // Without a status the fault only slows the answer down, and the booking itself is made.
  backend.faults.add({ path: /create$/, delayMs: 1500 });
  const id = await submit();
  await act(async () =>
    openFromOutside(Routes.DELAY_REPAY_CLAIM_NAVIGATION, { screen: Routes.DELAY_REPAY_CLAIMS }),
  );
  await findAlert('Passenger Assist request submitted');
  await waitForScreen(Routes.DELAY_REPAY_CLAIMS);
  // A form left between these two routes could be reached by going back, and would book the same
  // help again.
  await waitFor(() =>
    expect(navigationReference.getRootState()?.routes.map(({ name }) => name)).toEqual([
      Routes.TABS_NAVIGATION,
      Routes.DELAY_REPAY_CLAIM_NAVIGATION,
    ]),
  );
  expect(backend.world.assistance.bookedBy(id)).toHaveLength(1);
});
