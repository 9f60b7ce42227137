import { act, screen } from '@testing-library/react';
import { openScreen } from '@/app/testing/openScreen';
import { startBackend } from '@/app/testing/startBackend';
import { startStore } from '@/app/testing/startStore';
import { findAlert, press } from '@/app/testing/user';
import { Routes } from '@/config/routes';
import { getPassengerAssistServices } from '@/features/journeyAlerts/trains/getPassengerAssistServices';
import { ServiceTime } from '@/model/ServiceTime';
import { store } from '@/store/handle';
import { makeLeg } from '../assistanceFixtures';
import { convertJourney } from '../booking/createUP3Journey';
import { AssistedTravelDateSelectionScreen } from './AssistedTravelDateSelectionScreen';
import { hasLeft } from './assistanceServices';
import { OutwardDetails } from './OutwardDetails';
import { travelAssistMatchService } from './travelAssistMatchService';

const backend = startBackend();

const [origin, destination] = [
  { name: 'Tonbridge', nlc: '5229' },
  { name: 'London Bridge', nlc: '5148' },
];
const selectedJourney = {
  origin,
  destination,
  departureDate: '24/06/2026',
  departureHour: '10',
  departureMinutes: '00',
  arrivalHour: '10',
  arrivalMinutes: '24',
  legs: [],
};

const setClock = (clock: string) => {
  const now = `2026-07-02T${clock}:00`;
  jest.spyOn(Date, 'now').mockReturnValue(new ServiceTime(now).getTimestamp());
  backend.world.clock.set(now);
};

const open = () => {
  startStore({ assistedTravel: { selectedDay: '2026-07-02' } });
  return openScreen(Routes.ASSIST_BOOKING_OUTWARD_DETAILS, OutwardDetails, { selectedJourney });
};

/** Finds the train of 10:00, and makes it late. */
const delayTrain = async (delay: number) => {
  const [train] = await getPassengerAssistServices({
    origin: origin.nlc,
    destination: destination.nlc,
    time: '2026-07-02T10:00:00',
  });
  const { trainRid = '', trainUid } = train?.legs[0]?.serviceDetails ?? {};
  backend.world.running.set(trainRid, { delay });
  return makeLeg(
    [origin.name, origin.nlc, '10:00'],
    [destination.name, destination.nlc, '10:24'],
    '02/07/2026',
    trainUid,
  );
};

test.each([
  ['has left', 0, true],
  ['is late, and still to come', 15, false],
])('a train that %s', async (_, delay, isGone) => {
  setClock('10:10');
  const leg = await delayTrain(delay);
  await open();
  await screen.findByRole('radio', { name: /^10:14/ });
  expect(screen.queryAllByRole('radio', { name: /^10:00/ })).toHaveLength(isGone ? 0 : 1);
  expect(await hasLeft([leg])).toBe(isGone);
});

test('help on the way across London is needed for the trains alone', async () => {
  setClock('08:00');
  const services = await getPassengerAssistServices({
    origin: origin.nlc,
    destination: '8263',
    time: '2026-07-02T10:00:00',
  });
  const journey = services[0];
  const uids = journey?.legs.flatMap(({ serviceDetails }) => serviceDetails?.trainUid ?? []);
  expect(journey?.legs.length).toBeGreaterThan(uids?.length ?? 0);
  const legs = await convertJourney({ journey, useJourneyTimeFallback: true, needsAllTimes: true });
  expect(legs.map(({ trainUid }) => trainUid)).toEqual(uids);
  const earlier = {
    ...selectedJourney,
    destination: { name: 'York', nlc: '8263' },
    departureHour: journey?.origin.time?.scheduledTime?.slice(11, 13) ?? '',
    departureMinutes: journey?.origin.time?.scheduledTime?.slice(14, 16) ?? '',
    legs: legs.map(({ trainUid = '' }) => ({ trainUid })),
  };
  expect(travelAssistMatchService({ journey: earlier, selectedDay: '2026-07-02', services })).toBe(
    journey,
  );
});

const setNow = (now: string) =>
  jest.spyOn(Date, 'now').mockReturnValue(new ServiceTime(now).getTimestamp());
const comeBackAt = (now: string) => {
  setNow(now);
  const visibility = jest.spyOn(document, 'visibilityState', 'get');
  for (const state of ['hidden', 'visible'] as const) {
    visibility.mockReturnValue(state);
    act(() => void document.dispatchEvent(new Event('visibilitychange')));
  }
};

test('the days are those of today, although the step was open overnight', async () => {
  setNow('2026-07-01T22:00:00');
  await openScreen(Routes.ASSIST_BOOKING_DATE_SELECTION, AssistedTravelDateSelectionScreen);
  await screen.findByRole('button', { name: 'Tomorrow, 2 July' });
  comeBackAt('2026-07-02T07:00:00');
  await screen.findByRole('button', { name: 'Tomorrow, 3 July' });
});

test('another day stays as the customer turns to it, although the step is drawn anew', async () => {
  setNow('2026-07-01T10:00:00');
  await openScreen(Routes.ASSIST_BOOKING_DATE_SELECTION, AssistedTravelDateSelectionScreen);
  await press(/^Another day/, 'link');
  await press('20', 'option');
  comeBackAt('2026-07-01T10:01:00');
  await press('Confirm');
  expect(store.getState().assistedTravel.selectedDay).toBe('2026-07-20');
});

test('a train that leaves after it was chosen cannot be taken', async () => {
  setClock('09:59');
  await open();
  await press(/^10:00/, 'radio');
  setClock('10:01');
  await press('Next');
  expect((await findAlert('Error')).textContent).toContain('This train has already left');
  await press('OK');
  expect(screen.queryByRole('radio', { name: /^10:00/ })).toBeNull();
});

test('when all trains have left, the customer is asked for a later time', async () => {
  setClock('14:30');
  await open();
  await screen.findByText(/trains at this time have left/);
});
