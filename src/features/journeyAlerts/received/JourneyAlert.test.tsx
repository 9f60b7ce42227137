import { act, screen, waitFor } from '@testing-library/react';
import { openScreen } from '@/app/testing/openScreen';
import { signIn } from '@/app/testing/signIn';
import { startBackend } from '@/app/testing/startBackend';
import { goBack, press, waitForScreen } from '@/app/testing/user';
import { Routes } from '@/config/routes';
import { navigationReference } from '@/services/navigation';
import { store } from '@/store/handle';
import { addAlert, getTrain } from '../alertFixtures';
import { getViewedAlertsIds } from '../alertsSlice';
import { JourneyAlerts } from '../hub/JourneyAlerts';
import { JourneyAlert } from './JourneyAlert';

const backend = startBackend();

/** Two alerts about the same train: it is late, then cancelled. */
const disrupt = async () => {
  const { id } = await signIn('new@passenger.example');
  const alert = addAlert(backend.world, id);
  const { rid } = getTrain(backend.world);
  await backend.control(`trains/${rid}`, { delay: 12 });
  await backend.control(`trains/${rid}`, { cancelled: 'all' });
  return { alert, rid, sent: backend.world.journeyAlerts.of(id).sent };
};
const openMessage = (disruptionAlertId: number) =>
  openScreen(Routes.JOURNEY_ALERT, JourneyAlert, { disruptionAlertId });

test('a message opens on the newest alert, which counts as read', async () => {
  const { alert, rid, sent } = await disrupt();
  await openMessage(alert.disruptionAlertId);
  expect(await screen.findByText(/has been cancelled/)).toBeTruthy();
  expect(getViewedAlertsIds(store.getState())).toEqual([sent[0]?.id]);

  await press('Pause all alerts on this journey today');
  await press('Yes, mute');
  expect(await screen.findByText('This alert is muted today')).toBeTruthy();
  await press('Reactivate all alerts');
  await press('Yes');
  await waitFor(() => expect(alert.mutes).toEqual([]));

  await press(/Show calling points$/, 'link');
  expect(await waitForScreen(Routes.HOME_COMMON_JOURNEY_CALLING_POINTS)).toMatchObject({
    serviceId: rid,
    leg: { board: { crs: 'TON' } },
  });
});

test('an alert stays on the screen without a signal', async () => {
  const { alert } = await disrupt();
  await openMessage(alert.disruptionAlertId);
  await screen.findByText(/has been cancelled/);
  await act(async () => navigationReference.navigate(Routes.PLAN));
  backend.faults.add({ path: /./, drop: true });
  const count = backend.received(/alerts-sent$/).length;
  await goBack();
  await waitFor(() => expect(backend.received(/alerts-sent$/).length).toBeGreaterThan(count));
  await act(() => new Promise((resolve) => setTimeout(resolve, 100)));
  expect(screen.getByText(/has been cancelled/)).toBeTruthy();
});

test('a list that does not come is not taken for an alert that is over', async () => {
  const { alert, sent } = await disrupt();
  backend.faults.add({ path: /alerts-sent$/, drop: true, times: 2 });
  await openMessage(alert.disruptionAlertId);
  expect(await screen.findByText('Something went wrong')).toBeTruthy();

  backend.faults.clear();
  sent.length = 0;
  await openMessage(alert.disruptionAlertId);
  expect(await screen.findByText('This journey has reached its destination.')).toBeTruthy();
});

test('a guest is asked to sign in', async () => {
  await openMessage(7);
  await press('Log in');
  expect(await waitForScreen(Routes.LOGIN)).toMatchObject({
    redirectData: [Routes.TABS_NAVIGATION, expect.anything()],
  });
});

test('the list of received alerts opens each of them', async () => {
  const { sent } = await disrupt();
  await openScreen(Routes.JOURNEY_ALERTS, JourneyAlerts);
  expect(await screen.findByText('2 notifications today')).toBeTruthy();
  await press(/is 12 minutes late/);
  expect(await waitForScreen(Routes.JOURNEY_ALERT)).toEqual({ id: sent[1]?.id });
});
