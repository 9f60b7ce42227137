import { act, screen, waitFor } from '@testing-library/react';
import { openScreen } from '@/app/testing/openScreen';
import { signIn } from '@/app/testing/signIn';
import { startBackend } from '@/app/testing/startBackend';
import { findAlert, goBack, press, waitForScreen } from '@/app/testing/user';
import { Routes } from '@/config/routes';
import { ServiceTime } from '@/model/ServiceTime';
import { resetSessionState } from '@/services/session/sessionSlice';
import { dispatch } from '@/store/handle';
import { getSearchDate } from '../alertDays';
import { addAlert, londonBridge, tonbridge } from '../alertFixtures';
import { CreateAlertNavigation } from './CreateAlertNavigation';

const backend = startBackend();
const customerId = 100001;
const saturday = getSearchDate('SATURDAY');

/** Opens the form for a train that leaves Tonbridge on a Tuesday at 10:34. */
const open = async (params: object = {}) => {
  await signIn('new@passenger.example');
  const tuesday = new ServiceTime(getSearchDate('MONDAY')).plus({ days: 1 }).formatDate();
  await openScreen(Routes.CREATE_ALERT_NAVIGATION, CreateAlertNavigation, {
    screen: Routes.CREATE_ALERT_DAYS,
    params: {
      departingStation: tonbridge,
      arrivalStation: londonBridge,
      date: tuesday,
      time: '10:34',
      ...params,
    },
  });
};
const goOn = () => press(/^Next/);
const getAlerts = () => backend.world.journeyAlerts.of(customerId).disruption;

const answerUpToSummary = async () => {
  await open();
  await press('Saturday', 'radio');
  await goOn();
  await screen.findByRole('checkbox', { name: /^Service, 10:34 .* selected, tap to deselect/ });
  await goOn();
  await press('Email', 'radio');
  await goOn();
  await press(/journey only$/, 'radio');
  await goOn();
  await screen.findByText('Your personalised journey alert');
};

test('the train of another day gives way to that of the chosen day', async () => {
  await answerUpToSummary();
  await press('Press here to create alert');
  await screen.findByText('Journey alert created');
  expect(getAlerts()).toMatchObject([
    {
      origin: 'TON',
      destination: 'LBG',
      departureTime: '10:34:00',
      departureDate: saturday,
      daysOfWeek: ['SATURDAY'],
      alertForever: true,
      alertFrom: null,
      alertTo: null,
      isStationAlert: false,
      isEmailNotification: true,
      isCloudMessageNotification: false,
      legs: [{ departureTime: '10:34:00', groupId: 1, legOrder: 1 }],
    },
  ]);
  expect(backend.world.journeyAlerts.of(customerId).channels.isEmailNotification).toBe(true);

  await press(/return/);
  await press('Sunday', 'radio');
  await goOn();
  expect(await screen.findByText('London Bridge')).toBeTruthy();
  expect(screen.queryAllByRole('checkbox')).toEqual([]);
});

test('other days ask for the trains again, and keep the other answers', async () => {
  addAlert(backend.world, customerId);
  await answerUpToSummary();
  await press('Edit What days do you want to be alerted on?');
  await press('Sunday', 'radio');
  await press('Press to save alert days');
  const save = await screen.findByRole('button', { name: 'Press to save alert journeys' });
  expect(save.getAttribute('aria-disabled')).toBe('true');
  expect(screen.queryByText('Tonbridge')).toBeNull();
});

test('a customer with channels is not asked for them, and the alert gets those chosen last', async () => {
  const { channels } = backend.world.journeyAlerts.of(customerId);
  Object.assign(channels, { isEmailNotification: true, isCloudMessageNotification: false });
  // As they were when the form was opened.
  await open({ notificationPreference: { isCloudMessageNotification: true } });
  await press('Weekday', 'radio');
  await press('Alert me on Mondays', 'checkbox');
  await goOn();
  await screen.findByRole('checkbox', { name: /^Service, 10:34 .* selected, tap to deselect/ });
  await goOn();
  await screen.findByText('Alert type');
  await press(/journey only$/, 'radio');
  await goOn();
  await press('Press here to create alert');
  await screen.findByText('Journey alert created');
  expect(getAlerts()).toMatchObject([
    { isEmailNotification: true, isCloudMessageNotification: false },
  ]);
  expect(backend.received(/^PUT .*preference$/)).toEqual([]);
});

test.each([
  ['at the limit', /maximum number/],
  ['without a signal', /Please try again/],
  ['after the sign-in has ended', /Please try again/],
])('%s the alert is not created, and the answers stay', async (when, text) => {
  await answerUpToSummary();
  if (when === 'at the limit') {
    Array.from({ length: 10 }, () => addAlert(backend.world, customerId));
  } else if (when === 'without a signal') {
    backend.faults.add({ path: /disruption-alerts$/, drop: true });
  } else {
    await act(() => dispatch(resetSessionState()));
  }
  const sent = backend.received(/^(PUT|POST) .*ddm-alerts/).length;
  await press('Press here to create alert');
  expect((await findAlert('Error')).textContent).toMatch(text);
  expect(screen.getByText('Your personalised journey alert')).toBeTruthy();
  if (when.startsWith('after')) {
    expect(backend.received(/^(PUT|POST) .*ddm-alerts/)).toHaveLength(sent);
  }
});

test('a customer whose sign-in has expired learns that on each try', async () => {
  await answerUpToSummary();
  backend.world.tokens.expireSignIns();
  const tryInVain = async () => {
    await press('Press here to create alert');
    await findAlert('Please log in again');
    await press('Log in');
  };
  await tryInVain();
  await goBack();
  await tryInVain();
});

test('while the alert is being created there is no way back into the form', async () => {
  await answerUpToSummary();
  backend.faults.add({ method: 'POST', path: /disruption-alerts$/, delayMs: 1000 });
  await press('Press here to create alert');
  await press('Navigate back');
  await press('Edit What days do you want to be alerted on?');
  expect(screen.getByText('Your personalised journey alert')).toBeTruthy();
  await screen.findByText('Journey alert created');
  expect(getAlerts()).toHaveLength(1);
});

test('closing the form leaves for the alerts', async () => {
  await open();
  await press('Close form');
  await press('Yes, close the form');
  await waitForScreen(Routes.JOURNEY_ALERTS);
  await waitFor(() => expect(getAlerts()).toEqual([]));
});
