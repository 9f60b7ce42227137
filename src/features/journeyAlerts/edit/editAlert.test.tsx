import { screen, waitFor } from '@testing-library/react';
import { openScreen } from '@/app/testing/openScreen';
import { signIn } from '@/app/testing/signIn';
import { startBackend } from '@/app/testing/startBackend';
import { findAlert, goBack, press, waitForScreen } from '@/app/testing/user';
import { Routes } from '@/config/routes';
import { addAlert } from '../alertFixtures';
import type { DisruptionAlert } from '../records';
import { EditAlertNavigation } from './EditAlertNavigation';

const backend = startBackend();
const SAVE = 'Press to save alert preference';

/** Opens the summary, or a step, of a new alert. */
const open = async (fields: Partial<DisruptionAlert> = {}, step?: Routes) => {
  const { id } = await signIn('new@passenger.example');
  const journeyAlert = addAlert(backend.world, id, fields);
  const { disruptionAlertId } = journeyAlert;
  await openScreen(Routes.EDIT_ALERT_NAVIGATION, EditAlertNavigation, {
    screen: step ?? Routes.EDIT_ALERT,
    params: { disruptionAlertId, journeyAlert: structuredClone(journeyAlert) },
  });
  return journeyAlert;
};
const weekly = {
  alertForever: true,
  alertFrom: null,
  alertTo: null,
  daysOfWeek: ['MONDAY', 'FRIDAY'],
} as const;

test('a bought journey keeps its date and its order when its trains and type change', async () => {
  const alert = await open({ orderId: '7', tripId: '8' });
  const { departureDate } = alert;
  await press('Edit Journey');
  await press(/^Service, 10:34/, 'checkbox');
  await press(SAVE);
  await press('Edit Alert type');
  await press(/facility issues$/, 'radio');
  await press(SAVE);
  await waitFor(() => expect(alert).toMatchObject({ isStationAlert: true }));
  expect(alert).toMatchObject({
    alertForever: false,
    alertFrom: departureDate,
    alertTo: departureDate,
    departureDate,
    orderId: '7',
    tripId: '8',
  });
  const searches = backend.received('POST /jp/journey-plan').map(({ body }) => body);
  expect(JSON.stringify(searches)).toContain(departureDate);
});

test('days of the same kind are saved at once', async () => {
  const alert = await open(weekly);
  expect(await screen.findByText('Monday, Friday')).toBeTruthy();
  await press(/^Edit What days/);
  await press('Weekday', 'radio');
  await press('Alert me on Wednesdays', 'checkbox');
  await press(SAVE);
  await waitFor(() => expect(alert.daysOfWeek).toEqual(['WEDNESDAY']));
  expect(backend.received(/^PUT/)[0]?.body).not.toHaveProperty('originStationDetail');
});

test('a change that is still being saved is not taken back by the next one', async () => {
  const alert = await open(weekly);
  await press('Edit Alert type');
  await press(/facility issues$/, 'radio');
  backend.faults.add({ method: 'PUT', path: /ddm-alerts/, delayMs: 500, times: 1 });
  await press(SAVE);
  await goBack();
  await press(/^Edit What days/);
  await press('Weekday', 'radio');
  await press('Alert me on Wednesdays', 'checkbox');
  await press(SAVE);
  await waitFor(() =>
    expect(alert).toMatchObject({ isStationAlert: true, daysOfWeek: ['WEDNESDAY'] }),
  );
});

test('days of another kind are saved with their trains, and the alert does not pause until then', async () => {
  const alert = await open(weekly);
  await press(/^Edit What days/);
  await press('Saturday', 'radio');
  await press(SAVE);
  await press(/^Service, 10:34/, 'checkbox');
  expect(alert.daysOfWeek).toEqual(weekly.daysOfWeek);
  await press(SAVE);
  await waitFor(() => expect(alert.daysOfWeek).toEqual(['SATURDAY']));
  expect(alert).toMatchObject({ alertForever: true, alertFrom: null, alertTo: null });
});

test('an end that was chosen stays through days and trains', async () => {
  const alert = await open(weekly, Routes.EDIT_ALERT_DURATION);
  await press(/^6 months/, 'radio');
  await press(SAVE);
  await press('Sunday', 'radio');
  await press(SAVE);
  await press(/^Service, 10:34/, 'checkbox');
  await press(SAVE);
  await waitFor(() => expect(alert.daysOfWeek).toEqual(['SUNDAY']));
  expect(alert).toMatchObject({ alertForever: false, alertTo: expect.any(String) });
});

test('a change whose answer was lost is found, also under another id', async () => {
  const alert = await open(weekly);
  backend.faults.add({ method: 'PUT', path: /ddm-alerts/, loseAnswer: true });
  await press('Edit Alert type');
  await press(/facility issues$/, 'radio');
  await press(SAVE);
  await waitForScreen(Routes.EDIT_ALERT);
  expect(alert).toMatchObject({ isStationAlert: true });

  await press('Edit Alert type');
  await press(/journey only$/, 'radio');
  backend.faults.add({ method: 'PUT', path: /ddm-alerts/, drop: true });
  Object.assign(alert, { disruptionAlertId: 1, isStationAlert: false });
  await press(SAVE);
  expect(await waitForScreen(Routes.EDIT_ALERT)).toMatchObject({ disruptionAlertId: 1 });
  expect(screen.queryByRole('alertdialog')).toBeNull();
});

test('a customer whose sign-in has expired learns why nothing is saved', async () => {
  await open(weekly, Routes.EDIT_ALERT_TYPE);
  backend.world.tokens.expireSignIns();
  await press(SAVE);
  await findAlert('Please log in again');
});

test('a change that is not saved stays on the screen', async () => {
  const alert = await open(weekly, Routes.EDIT_ALERT_PREFERENCE);
  backend.faults.add({ method: 'PUT', path: /ddm-alerts/, status: 500 });
  await press('Email', 'radio');
  await press(SAVE);
  expect((await findAlert('Error')).textContent).toMatch(/couldn't save your alert/);
  expect(screen.getByRole('radio', { name: 'Email' }).getAttribute('aria-checked')).toBe('true');
  expect(alert.isEmailNotification).toBe(false);
});
