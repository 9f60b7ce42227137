import { act, screen, waitFor } from '@testing-library/react';
import { findTrain, setTime } from '@/app/testing/liveTrain';
import { showElement } from '@/app/testing/openScreen';
import { startBackend } from '@/app/testing/startBackend';
import { findAlert, press, waitForScreen } from '@/app/testing/user';
import { Routes } from '@/config/routes';
import { navigationReference } from '@/services/navigation';
import { requireStation } from '../../../../backend/world/stations';
import { timeAt } from '../../../../backend/world/timetable/serviceDay';
import { TrackMyJourneyNavigation } from '../TrackMyJourneyNavigation';
import { TrackMyJourneyWidget } from '../widget/TrackMyJourneyWidget';

const backend = startBackend();
const detections = 'POST /outside/train-location/detect';

/** The phone is at the station, or its position fails with the code. */
const setPosition = (crs: string, code?: number) => {
  const { latitude, longitude } = requireStation(crs);
  const getCurrentPosition = jest.fn((onPosition, onError) =>
    code ? onError({ code }) : onPosition({ coords: { latitude, longitude, accuracy: 8 } }),
  );
  const watchPosition = jest.fn();
  Object.defineProperty(navigator, 'geolocation', {
    configurable: true,
    value: { getCurrentPosition, watchPosition },
  });
  return { getCurrentPosition, watchPosition };
};

const open = () =>
  showElement(<TrackMyJourneyWidget />, {
    screens: { [Routes.TMJ_NAVIGATION]: TrackMyJourneyNavigation },
  });
const search = () => press('Track my journey widget');

beforeEach(() => setTime('2026-07-01T10:00:00'));

test('the customer picks the train and the destination, and sees the stops between', async () => {
  const { id, std } = findTrain('VIC', 'EBN');
  setTime(timeAt(std ?? '', 45));
  const phone = setPosition('PMP');
  await open();
  expect(phone.getCurrentPosition).not.toHaveBeenCalled();
  await search();
  await press(/train to Eastbourne/);
  expect(await waitForScreen(Routes.TMJ_SELECT_DESTINATION)).toMatchObject({ trainId: id });
  await press(/^Lewes/);
  expect(await waitForScreen(Routes.TMJ_CALLING_POINTS)).toMatchObject({
    departure: { id },
    stationFromCRS: 'WVF',
    stationToCRS: 'LWS',
    isPartiallyVisible: true,
  });
  await screen.findByRole('listitem', { name: /station Plumpton/ });
  expect(screen.queryByRole('listitem', { name: /station Eastbourne/ })).toBeNull();
  expect(phone.watchPosition).not.toHaveBeenCalled();
  await press('Close Track my journey');
  await waitForScreen(Routes.HOME_MAIN);
});

test('no train, no signal: both are told, and each search takes a new position', async () => {
  const phone = setPosition('CLJ');
  backend.faults.add({ path: /detect$/, body: { trains: [] }, times: 1 });
  await open();
  await search();
  await screen.findByText('No Trains nearby');
  const count = phone.getCurrentPosition.mock.calls.length;
  backend.faults.add({ path: /detect$/, drop: true, times: 1 });
  await press('Try again');
  await screen.findByText('Connection lost');
  expect(phone.getCurrentPosition.mock.calls.length).toBeGreaterThan(count);
  await press('Try again');
  await screen.findByText("Can't see your train?");
  expect(backend.received(detections)).toHaveLength(3);
});

test('a position that comes too late opens nothing over another screen', async () => {
  const { getCurrentPosition } = setPosition('CLJ');
  await open();
  let answer = () => {};
  getCurrentPosition.mockImplementation((onPosition) => {
    answer = () => onPosition({ coords: { latitude: 51, longitude: 0, accuracy: 8 } });
  });
  await search();
  await act(async () => navigationReference.navigate(Routes.PLAN));
  await act(async () => answer());
  await waitFor(() => expect(getCurrentPosition).toHaveBeenCalledTimes(2));
  await act(async () => answer());
  await waitForScreen(Routes.PLAN);
});

test.each([
  [1, 'Location is not provided', 'dialog'],
  [3, 'We Can’t Find Your Location', 'alertdialog'],
])('a phone without a position (%i) says what to do', async (code, title, role) => {
  setPosition('CLJ', code);
  await open();
  await search();
  await (role === 'alertdialog' ? findAlert(title) : screen.findByText(title));
  await waitForScreen(Routes.TABS_NAVIGATION);
  expect(backend.received(detections)).toHaveLength(0);
});
