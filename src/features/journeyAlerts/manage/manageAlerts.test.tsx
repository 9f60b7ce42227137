import { act, screen, waitFor } from '@testing-library/react';
import { openScreen } from '@/app/testing/openScreen';
import { signIn } from '@/app/testing/signIn';
import { startBackend } from '@/app/testing/startBackend';
import { findAlert, goBack, press, waitForScreen } from '@/app/testing/user';
import { Routes } from '@/config/routes';
import { ServiceTime } from '@/model/ServiceTime';
import { addAlert } from '../alertFixtures';
import { GlobalPreference } from '../hub/GlobalPreference';
import { JourneyAlerts } from '../hub/JourneyAlerts';
import type { DisruptionAlert } from '../records';
import { ManageJourneyAlerts } from './ManageJourneyAlerts';
import { PauseJourneyAlerts } from './PauseJourneyAlerts';

const backend = startBackend();
const today = ServiceTime.now().formatDate();

/** Opens the card of a new alert. */
const open = async (fields?: Partial<DisruptionAlert>) => {
  const { id } = await signIn('new@passenger.example');
  const alert = addAlert(backend.world, id, fields);
  await openScreen(
    Routes.MANAGE_JOURNEY_ALERTS,
    ManageJourneyAlerts,
    { expandedAlertId: `journey-alert-${alert.disruptionAlertId}` },
    { screens: { [Routes.PAUSE_JOURNEY_ALERT]: PauseJourneyAlerts } },
  );
  return alert;
};

test('an alert for one date shows its weekday', async () => {
  await open({ departureDate: '2026-07-04' });
  expect(await screen.findByText('Saturday')).toBeTruthy();
  expect(screen.getByText('Ongoing')).toBeTruthy();
});

/** Opens the list of a customer who is told by the app, and chooses other channels for all alerts. */
const openChannels = async () => {
  const { id } = await signIn('new@passenger.example');
  addAlert(backend.world, id);
  const stored = backend.world.journeyAlerts.of(id);
  stored.channels.isCloudMessageNotification = true;
  await openScreen(Routes.JOURNEY_ALERTS, JourneyAlerts, undefined, {
    screens: { [Routes.CREATE_NOTOFICATION_PREFERENCE]: GlobalPreference },
  });
  await press('Edit journey alert preference');
  await press('Email', 'radio');
  return stored;
};

test('the channels that were chosen for all alerts show at once, and go into the next alert', async () => {
  await openChannels();
  backend.faults.add({ method: 'GET', path: /preference$/, drop: true });
  await press('Save');
  await press('Create alert');
  expect(await waitForScreen(Routes.CREATE_ALERT_DAYS)).toMatchObject({
    notificationPreference: { isEmailNotification: true, isCloudMessageNotification: false },
  });
});

test('of two choices of channels the later one holds, although the first is slow', async () => {
  const stored = await openChannels();
  backend.faults.add({ method: 'PUT', path: /preference$/, delayMs: 1500, times: 1 });
  await press('Save');
  await goBack();
  await press('Edit journey alert preference');
  await press('App notifications and email', 'radio');
  await press('Save');
  await act(() => new Promise((resolve) => setTimeout(resolve, 1500)));
  await waitFor(() => expect(stored.channels.isCloudMessageNotification).toBe(true));
});

test('a paused alert runs again once each of its pauses has ended', async () => {
  const alert = await open();
  await press('Tap to pause this alert');
  await press("Don't reactivate option", 'radio');
  await press('Pause alert');
  expect(await screen.findByText('Deactivated')).toBeTruthy();
  expect(alert.mutes).toMatchObject([{ muteFrom: today, muteUntil: null }]);
  backend.world.journeyAlerts.mute(alert, { muteFrom: today, muteUntil: today });

  await press('Tap to reactivate this alert');
  await press('Yes, reactivate');
  expect(await screen.findByText(/^Paused until/)).toBeTruthy();
  await press('Tap to reactivate this alert');
  await press('Yes, reactivate');
  expect(await screen.findByText('Ongoing')).toBeTruthy();
});

test('a pause begins on the day on which it is asked for, although the form was opened before', async () => {
  const alert = await open();
  await press('Tap to pause this alert');
  await press("Don't reactivate option", 'radio');
  const tomorrow = ServiceTime.now().plus({ days: 1 });
  jest.spyOn(Date, 'now').mockReturnValue(tomorrow.getTimestamp());
  const visibility = jest.spyOn(document, 'visibilityState', 'get');
  for (const state of ['hidden', 'visible'] as const) {
    visibility.mockReturnValue(state);
    act(() => void document.dispatchEvent(new Event('visibilitychange')));
  }
  await press('Pause alert');
  await waitFor(() => expect(alert.mutes).toMatchObject([{ muteFrom: tomorrow.formatDate() }]));
});

test('a pause that could not be sent stays on the screen', async () => {
  const alert = await open();
  await press('Tap to pause this alert');
  await press('1 week option', 'radio');
  backend.faults.add({ path: /alert-mute$/, drop: true });
  await press('Pause alert');
  await findAlert('Error');
  await waitForScreen(Routes.PAUSE_JOURNEY_ALERT);
  expect(alert.mutes).toEqual([]);
});

test('the chosen pause waits for a customer whose sign-in has expired', async () => {
  const alert = await open();
  await press('Tap to pause this alert');
  await press("Don't reactivate option", 'radio');
  backend.world.tokens.expireSignIns();
  await press('Pause alert');
  await findAlert('Please log in again');
  await press('Log in');
  await waitForScreen(Routes.LOGIN);
  await goBack();
  await signIn('new@passenger.example');
  await press('Pause alert');
  await waitForScreen(Routes.MANAGE_JOURNEY_ALERTS);
  expect(alert.mutes).toMatchObject([{ muteUntil: null }]);
});

test('an alert that cannot be deleted stays', async () => {
  const { disruptionAlertId } = await open();
  backend.faults.add({ method: 'DELETE', path: /disruption-alert/, drop: true, times: 1 });
  await press('Tap to delete this alert');
  await press('Yes, delete');
  expect((await findAlert('Error')).textContent).toMatch(/error with the network/);
  await press('OK');
  await press('Tap to delete this alert');
  await press('Yes, delete');
  expect(await screen.findByText("You don't have any alerts created")).toBeTruthy();
  await waitFor(() =>
    expect(backend.received(RegExp(`^DELETE .*/${disruptionAlertId}$`))).toHaveLength(2),
  );
});
