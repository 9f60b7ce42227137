import { screen, waitFor } from '@testing-library/react';
import { openScreen } from '@/app/testing/openScreen';
import { signIn } from '@/app/testing/signIn';
import { startBackend } from '@/app/testing/startBackend';
import { findAlert, press, user } from '@/app/testing/user';
import { MenuRoutes } from '@/config/routes';
import { addAlert } from '@/features/journeyAlerts/alertFixtures';
import { remoteConfig } from '@/platform/vendors/remoteConfig';
import { getConsentFields } from './consents';
import { Preferences } from './Preferences';

const backend = startBackend();
const open = () => openScreen(MenuRoutes.PREFERENCES, Preferences);
const posted = () => backend.received(/preferences$/).map(({ body }) => body);

const TRAVEL = 'Travel updates';
const OFFERS = 'Promotions, products, services and rewards';
const findSwitch = (name: string) => screen.findByRole<HTMLInputElement>('switch', { name });

it('stores two changes in quick succession, and nothing else with them', async () => {
  const customer = await signIn('claims@passenger.example');
  await open();
  const [travel, offers] = [await findSwitch(TRAVEL), await findSwitch(OFFERS)];
  // Changed on the website since the screen was opened.
  customer.preferences.smsProducts = true;
  backend.faults.add({ path: /preferences$/, delayMs: 100 });
  await user.click(travel);
  await user.click(offers);
  expect([travel.checked, offers.checked]).toEqual([true, true]);
  await waitFor(() => expect(posted()).toHaveLength(2));
  await waitFor(() =>
    expect(customer.preferences).toMatchObject({
      emailServiceUpdates: true,
      emailProducts: true,
      emailPromotions: true,
      smsProducts: true,
      autoDelayRepayApp: true,
    }),
  );
});

it('stores the first choice of a customer who has made none', async () => {
  const customer = await signIn('new@passenger.example');
  Object.assign(customer, { preferences: null });
  await open();
  await user.click(await findSwitch(TRAVEL));
  await waitFor(() => expect(customer.preferences).toEqual({ emailServiceUpdates: true }));
});

it('moves a switch back when its change was not stored', async () => {
  await signIn('tickets@passenger.example');
  await open();
  const travel = await findSwitch(TRAVEL);
  backend.faults.add({ path: /preferences$/, status: 500 });
  await user.click(travel);
  expect((await findAlert('Error')).textContent).toContain('unknown error');
  await waitFor(() => expect(travel.checked).toBe(true));
});

it('keeps a switch where it was put when the change was stored, though its answer was lost', async () => {
  const customer = await signIn('claims@passenger.example');
  addAlert(backend.world, customer.id);
  const alerts = backend.world.journeyAlerts.of(customer.id);
  alerts.channels = { isEmailNotification: true, isCloudMessageNotification: true };
  jest.spyOn(remoteConfig, 'getBoolean').mockReturnValue(true);
  await open();
  const travel = await findSwitch(TRAVEL);
  const findChannels = () => screen.findAllByRole<HTMLInputElement>('switch', { name: 'Email' });
  await waitFor(async () => expect(await findChannels()).toHaveLength(2));
  const [claims, journeys] = await findChannels();
  backend.faults.add({ method: 'POST', path: /preferences$/, loseAnswer: true });
  backend.faults.add({ method: 'PUT', path: /subscribe$|preference$/, loseAnswer: true });
  for (const [control, isOn] of [
    [travel, true],
    [claims, false],
    [journeys, false],
  ] as const) {
    await user.click(control as HTMLInputElement);
    await waitFor(() => expect([control?.checked, control?.disabled]).toEqual([isOn, false]));
  }
  await waitFor(() => expect(alerts.channels.isEmailNotification).toBe(false));
  expect(customer.preferences).toMatchObject({
    emailServiceUpdates: true,
    autoDelayRepayEmail: false,
  });
  expect(screen.queryByRole('alertdialog')).toBeNull();
});

it('takes back the offers with the age, and lets nobody under 16 have them', async () => {
  const customer = await signIn('new@passenger.example');
  customer.isOver16 = false;
  customer.preferences.emailPromotions = true;
  await open();
  await screen.findByText(/only opted in to receive promotions/);
  const age = await findSwitch('I’m over 16 years old');
  await user.click(age);
  await waitFor(() => expect(customer.isOver16).toBe(true));
  await user.click(age);
  await waitFor(async () => expect((await findSwitch(OFFERS)).disabled).toBe(true));
  expect(posted().at(-1)).toMatchObject({
    isOver16: false,
    emailProducts: false,
    emailPromotions: false,
  });
  expect(getConsentFields('offers', true, { isOver16: false })).toBeUndefined();
});

it('keeps one channel of One Click Delay Repay on, and shows what is stored', async () => {
  const customer = await signIn('claims@passenger.example');
  await open();
  const email = await findSwitch('Email');
  const app = await findSwitch('App notification');
  const subscription = { path: '/delay-repay/auto/subscribe' };
  backend.faults.add({ ...subscription, drop: true });
  await user.click(email);
  await findAlert('Error');
  await press('OK');
  await waitFor(() => expect([email.checked, email.disabled]).toEqual([true, false]));

  backend.faults.clear();
  await user.click(email);
  await waitFor(() => expect(customer.preferences.autoDelayRepayEmail).toBe(false));
  // The other one can be used again, but not be switched off.
  await waitFor(() => expect(email.disabled).toBe(false));
  expect([email.checked, app.checked, app.disabled]).toEqual([false, true, true]);
});

it('offers the channels of journey alerts although they cannot be read', async () => {
  const { id } = await signIn('new@passenger.example');
  addAlert(backend.world, id);
  jest.spyOn(remoteConfig, 'getBoolean').mockReturnValue(true);
  backend.faults.add({ method: 'GET', path: /preference$/, status: 500 });
  await open();
  const email = await findSwitch('Email');
  expect([email.checked, email.disabled]).toEqual([false, false]);
  await user.click(email);
  await waitFor(() => expect(backend.received(/^PUT .*preference$/)).toHaveLength(1));
  expect(backend.received(/^PUT .*preference$/)[0]?.body).toEqual({ isEmailNotification: true });
});

it('tells when the preferences cannot be read, and reads them again', async () => {
  await signIn('tickets@passenger.example');
  backend.faults.add({ method: 'GET', path: '/customers/100002', drop: true });
  await open();
  await screen.findByText('Something went wrong');
  backend.faults.clear();
  await press('Try again');
  expect((await findSwitch(TRAVEL)).checked).toBe(true);
});
