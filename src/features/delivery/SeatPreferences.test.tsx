/*
 * Follows a seat choice from the delivery screen to the preferences, back again and into the trip
 * request, with both screens mounted in one stack.
 */
import { screen } from '@testing-library/react';
import { PlanStack } from '@/app/navigation/PlanStack';
import { openScreen } from '@/app/testing/openScreen';
import { orderJourney } from '@/app/testing/orderJourney';
import { startBackend } from '@/app/testing/startBackend';
import { press, waitForScreen } from '@/app/testing/user';
import { Routes } from '@/config/routes';
import { Delivery } from './Delivery';
import { SeatPreferences } from './SeatPreferences';

const backend = startBackend();

test('the chosen seat is summed up, kept when the customer goes back, and requested', async () => {
  await orderJourney({ from: 'LON', to: 'EDB', ticket: 'SVR', isReturn: true });
  await openScreen(Routes.PLAN_DELIVERY, Delivery, undefined, {
    around: PlanStack,
    screens: { [Routes.PLAN_SEAT_PREFERENCES]: SeatPreferences },
  });
  await press('Choose your seat preferences', 'link');
  // Three groups of radio buttons, each starting at its "none" option.
  expect(await screen.findAllByRole('radio', { checked: true })).toHaveLength(3);
  await press(/^Forwards/, 'radio');
  await press(/^Window seat/, 'radio');
  await press(/^Power socket/, 'checkbox');
  await press(/^Quiet coach/, 'checkbox');
  await press('Save preferences');
  const summary = 'Forwards, Window seat, Power socket, Quiet coach';

  // The second visit changes the direction but leaves by the back button, so the saved summary
  // must return with Forwards.
  await press(`Choose your seat preferences, ${summary}`, 'link');
  await press(/^Backwards/, 'radio');
  await press('Navigate back');
  await screen.findByText(summary);
  await press(/^Proceed to checkout/);
  await waitForScreen(Routes.PLAN_PAYMENT);
  // Direction, position and seat type come first, with NONE for the untouched seat type; the
  // features follow in the order they were ticked.
  expect(backend.received(/^POST .*trips$/)[0]?.body).toMatchObject({
    outwardJourney: { reservationPreferences: ['FACE', 'WIND', 'NONE', 'POWE', 'QUIE'] },
  });
});
