/*
 * Runs the delivery screen against a fake backend and checks which alerts and channels are stored
 * after checkout. The cases are a signed-in customer, a customer whose channels cannot be read,
 * and a guest. Each places an order before opening the screen, switches the alerts on and then
 * looks at the backend's data or at the requests it received.
 */
import { act, screen, waitFor } from '@testing-library/react';
import { PlanStack } from '@/app/navigation/PlanStack';
import { openScreen } from '@/app/testing/openScreen';
import { orderJourney } from '@/app/testing/orderJourney';
import { signIn } from '@/app/testing/signIn';
import { startBackend } from '@/app/testing/startBackend';
import { findAlert, press, waitForScreen } from '@/app/testing/user';
import { Routes } from '@/config/routes';
import { Delivery } from './Delivery';

const backend = startBackend();

const open = () => openScreen(Routes.PLAN_DELIVERY, Delivery, undefined, { around: PlanStack });
const pressSwitch = () => press('Journey alerts', 'switch');
const checkOut = async () => {
  await press(/^Proceed to checkout/);
  return waitForScreen(Routes.PLAN_PAYMENT);
};
const alertsOf = (customerId: number) => backend.world.journeyAlerts.of(customerId);

test('a customer gets the alerts and channels that are ticked', async () => {
  const { id } = await signIn('new@passenger.example');
  await orderJourney({ to: 'RAM', ticket: 'SDR', isReturn: true });
  await open();
  await pressSwitch();
  // The new customer has no channel yet, so app is ticked as the starting guess; the press on
  // Email then adds the second one.
  await screen.findByRole('checkbox', { name: /^App/, checked: true });
  await press(/^Email/, 'checkbox');
  await press(/station facility/, 'checkbox');
  expect(await checkOut()).toMatchObject({
    isJourneyAlertAdded: true,
    isTimetableAlertSelected: true,
  });
  const { disruption, timetable, channels } = alertsOf(id);
  // A return gives two journeys, and each alert here carries two train legs.
  expect(disruption.map(({ legs }) => (legs as object[]).length)).toEqual([2, 2]);
  expect(disruption[0]).toMatchObject({ origin: 'TON', isStationAlert: true });
  expect(timetable).toHaveLength(2);
  expect(channels).toEqual({ isCloudMessageNotification: true, isEmailNotification: true });

  await open();
  // The second visit shows two rules: switching on does not bring the station tick back, and the
  // channel question is gone because the first checkout stored channels.
  await pressSwitch();
  await screen.findByRole('checkbox', { name: /station facility/, checked: false });
  expect(screen.queryByText('Notification preference:')).toBeNull();
});

// Without a tick the guess of app must not overwrite the stored channels, so app stays false. With
// Email ticked, the guess of app plus the tick gives both, so app becomes true.
test.each([
  ['stay as they are', undefined, { isCloudMessageNotification: false }],
  ['are those that are ticked', /^Email/, { isCloudMessageNotification: true }],
])('channels that could not be read %s', async (_rule, ticked, expected) => {
  const { id } = await signIn('new@passenger.example');
  const { channels } = alertsOf(id);
  Object.assign(channels, { isCloudMessageNotification: false, isEmailNotification: true });
  await orderJourney();
  const CHANNELS = { method: 'GET', path: /preference$/, status: 503 };
  backend.faults.add(CHANNELS);
  await open();
  await pressSwitch();
  if (ticked) {
    await press(ticked, 'checkbox');
    // They stay ticked after a checkout that has failed, though the channels can be read then.
    backend.faults.add({ method: 'PUT', path: /^\/orders/, status: 500, times: 1 });
    await press(/^Proceed to checkout/);
    await findAlert('Error');
    await press('OK');
    // Lifts the lasting fault on reading the channels too, so that the online event below can lead
    // to a successful read. The stored email channel then hides the question, yet the final
    // checkout must still send what was ticked.
    backend.faults.clear();
    await act(async () => window.dispatchEvent(new Event('online')));
    await waitFor(() => expect(screen.queryByText('Notification preference:')).toBeNull());
  }
  await checkOut();
  expect(alertsOf(id).channels).toEqual({ isEmailNotification: true, ...expected });
});

test('a guest gets news of the timetable by e-mail, and signs in for more', async () => {
  await orderJourney();
  await open();
  await pressSwitch();
  await screen.findByRole('checkbox', { name: /^Email/, checked: true });
  await checkOut();
  // Waits, because the payment screen may show before the request has arrived.
  await waitFor(() => expect(backend.received('POST /ddm-alerts/service-change')).toHaveLength(1));
  expect(backend.received(/disruption-alerts/)).toEqual([]);

  await open();
  await pressSwitch();
  // Apps need an account, so the tick alone leads a guest to the login.
  await press(/^App/, 'checkbox');
  await waitForScreen(Routes.LOGIN);
});
