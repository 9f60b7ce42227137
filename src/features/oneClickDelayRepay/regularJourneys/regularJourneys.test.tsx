import { act, screen, waitFor } from '@testing-library/react';
import { openApp } from '@/app/testing/openApp';
import { sendEachPostTwice } from '@/app/testing/sendEachPostTwice';
import { signIn } from '@/app/testing/signIn';
import { startBackend } from '@/app/testing/startBackend';
import { findAlert, press, user } from '@/app/testing/user';
import { Routes } from '@/config/routes';
import { countJourneys } from './countJourneys';
import type { RegularJourneyBody } from './regularJourneyBody';
import type { OCDRFavoriteJourney } from './requests';
import { saveRegularJourney } from './saveRegularJourney';

const backend = startBackend();
const customerId = 100003;
const getSaved = () => backend.world.regularJourneys.of(customerId);

const openList = async () => {
  await signIn('claims@passenger.example');
  await openApp(Routes.MENU, { screen: Routes.OCDR_NAVIGATION });
  await press('Tap to view and manage your regular journeys');
};

/** Changes the saved journey to two trains on three days. */
const edit = async () => {
  await openList();
  await press(/^Edit journey, Tonbridge to London Bridge/);
  await press('Wednesday', 'checkbox');
  await press(/^Next/);
  const trains = await screen.findAllByRole('checkbox', { name: /^Service/ });
  for (const train of trains.slice(0, 2)) {
    await user.click(train);
  }
  await press(/^Next/);
  await press('Set up regular journey alert', 'checkbox');
};

test('a change of which the answer is lost is found done, with one alert', async () => {
  await edit();
  backend.faults.add({ method: 'PUT', path: /favourite-journey/, loseAnswer: true });
  await press(/^Next/);
  await screen.findByText('Monday, Friday, Wednesday');
  expect(getSaved()).toMatchObject([
    { journeyId: 8101, daysOfWeek: ['monday', 'friday', 'wednesday'], journeyType: 'weekday' },
  ]);
  expect(getSaved()[0]?.serviceTimes).toHaveLength(2);
  expect(backend.world.journeyAlerts.of(customerId).disruption).toMatchObject([
    { origin: 'TON', destination: 'LBG', isStationAlert: false, isEmailNotification: true },
  ]);
});

test('a journey that is changed while it is being saved keeps the later trains', async () => {
  await edit();
  backend.faults.add({ method: 'PUT', path: /favourite-journey/, delayMs: 1500, times: 1 });
  await press(/^Next/);
  await waitFor(() => expect(backend.received(/^PUT .*favourite-journey/)).toHaveLength(1));
  await press('Navigate back');
  const [first] = await screen.findAllByRole('checkbox', {
    name: /^Service.* selected, tap to des/,
  });
  await user.click(first as Element);
  await press(/^Next/);
  await press(/^Next/);
  // By then the first change has been made, too.
  await act(() => new Promise((resolve) => setTimeout(resolve, 1500)));
  await waitFor(() => expect(backend.received(/^PUT .*favourite-journey/)).toHaveLength(2));
  await waitFor(() => expect(getSaved()[0]?.serviceTimes).toHaveLength(1));
});

test('an expired sign-in is all that the customer hears of when the journey cannot be saved', async () => {
  await edit();
  backend.world.tokens.expireSignIns();
  await press(/^Next/);
  await findAlert('Please log in again');
  expect(screen.getAllByRole('alertdialog')).toHaveLength(1);
});

test('the next try after a refusal creates no second alert', async () => {
  await edit();
  backend.faults.add({ method: 'PUT', path: /favourite-journey/, status: 400, times: 1 });
  await press(/^Next/);
  await findAlert('Error');
  await press('OK');
  await press(/^Next/);
  await screen.findByText('Monday, Friday, Wednesday');
  expect(backend.world.journeyAlerts.of(customerId).disruption).toHaveLength(1);
});

test('a new journey that a browser has sent twice is there once, also when nothing could be read at first', async () => {
  await signIn('claims@passenger.example');
  const [saved] = getSaved();
  const stations = {
    origin: saved?.origin.nlc ?? '',
    destination: saved?.destination.nlc ?? '',
  };
  const leg = { ...stations, mode: 'Train', toc: null, transferTime: 0 };
  const body = {
    ...stations,
    daysOfWeek: ['tuesday'],
    destinationCRS: 'LBG',
    journeyId: null,
    journeyType: 'weekday',
    originCRS: 'TON',
    routeCode: '00000',
    services: [{ legs: [leg], time: '09:10' }],
  } as unknown as RegularJourneyBody;
  sendEachPostTwice();
  backend.faults.add({ method: 'POST', path: /favourite-journey/, loseAnswer: true, delayMs: 50 });
  const firstTry = saveRegularJourney(customerId, body);
  await waitFor(() => expect(backend.received(/^POST .*favourite-journey/)).toHaveLength(1));
  backend.faults.add({ method: 'GET', path: /favourite-journey/, drop: true });
  await expect(firstTry).rejects.toBeTruthy();
  backend.faults.clear();
  for (const _ of ['the next try', 'the same journey once more']) {
    await saveRegularJourney(customerId, body);
    expect(getSaved()).toMatchObject([saved, { serviceTimes: ['09:10'] }]);
  }
});

test('a journey whose stations could not be read is saved after another try', async () => {
  backend.faults.add({ path: /data\/stations\/\d+$/, status: 500 });
  await openList();
  await press(/^Edit journey/);
  await press(/^Next/);
  await user.click((await screen.findAllByRole('checkbox', { name: /^Service/ }))[0] as Element);
  await press(/^Next/);
  await findAlert('Error');
  await press('OK');
  backend.faults.clear();
  await press(/^Next/);
  await press('Set up regular journey alert', 'checkbox');
});

test('a journey stays when it cannot be deleted', async () => {
  await openList();
  backend.faults.add({ method: 'DELETE', path: /journeys\/8101$/, status: 400, times: 1 });
  await press(/^Delete journey/);
  await findAlert('Error');
  await press('OK');
  await press(/^Delete journey/);
  await waitFor(() => expect(screen.queryByText('Saved journeys:')).toBeNull());
  expect(getSaved()).toEqual([]);
});

test('every train counts once for each of its days, and an edited journey gives way', () => {
  const journey = (journeyId: number, days: number, trains: number) =>
    ({
      journeyId,
      daysOfWeek: Array(days).fill('monday'),
      serviceTimes: Array(trains).fill('07:00'),
    }) as unknown as OCDRFavoriteJourney;
  const journeys = [journey(1, 5, 9), journey(2, 1, 1)];
  const count = (journeyToEdit?: OCDRFavoriteJourney) =>
    countJourneys({ journeys }, { dayCount: 2, trainCount: 3, journeyToEdit });
  expect([count(), count(journeys[0])]).toEqual([52, 7]);
});
