import { act, screen, waitFor } from '@testing-library/react';
import { findTrain, setTime } from '@/app/testing/liveTrain';
import { showElement } from '@/app/testing/openScreen';
import { startBackend } from '@/app/testing/startBackend';
import { startStore } from '@/app/testing/startStore';
import { getInnermostRoute, press } from '@/app/testing/user';
import { Config } from '@/config/Config';
import { Routes } from '@/config/routes';
import { navigationReference } from '@/services/navigation';
import { dispatch, store } from '@/store/handle';
import { timeAt } from '../../../../backend/world/timetable/serviceDay';
import { addTrackJourneyAction, updateHistoryAction } from '../trackMyJourneySlice';
import { TrackMyJourneyWidget } from './TrackMyJourneyWidget';

const backend = startBackend();
const boards = /^GET .departure-boards.service.*at/;
const getTracked = () => store.getState().trackMyJourney;

/** Tracks the next train from Victoria to Eastbourne. */
const track = (state = {}) => {
  setTime('2026-07-01T10:00:00');
  const train = findTrain('VIC', 'EBN');
  const ride = { trainRID: train.id, originCRS: 'VIC', destinationCRS: 'EBN' };
  startStore({ trackMyJourney: { ...ride, isTrackJourneyPinned: true, ...state } });
  return train;
};
const getText = () => document.body.textContent;

test('the card follows the train until five minutes after its arrival', async () => {
  const { id, to } = track();
  const arrival = to?.sta ?? '';
  backend.world.running.set(id, { delay: 3 });
  jest.replaceProperty(Config, 'liveDeparturesArrivalsRefreshInterval', 100);
  await showElement(<TrackMyJourneyWidget />);
  await screen.findByText('Arriving at', { exact: false });
  expect(getText()).toContain(`${timeAt(arrival, 3).slice(11, 16)}, Delayed`);
  expect(getText()).toMatch(/1 hr \d+ mins/);

  setTime(timeAt(arrival, 4));
  await screen.findByText('Arrived at', { exact: false });
  expect(getTracked().arrived).toMatchObject({ cause: 'arrived' });
  const count = backend.received(boards).length;

  setTime(timeAt(arrival, 9));
  await screen.findByLabelText('Track my journey widget');
  expect(getTracked().trainRID).toBe('');
  expect(backend.received(boards)).toHaveLength(count);
});

test.each(['all', 'start'] as const)('a cancelled journey (%s)', async (cancelled) => {
  backend.world.running.set(track().id, { cancelled });
  await showElement(<TrackMyJourneyWidget />);
  await screen.findByText('Cancelled');
  expect(getText()).toContain('Your journey to Eastbourne has been cancelled');
  expect(getTracked().arrived).toMatchObject({ cause: 'canceled' });
});

test('a train that runs again after all can be tracked anew', async () => {
  const { id } = track();
  backend.world.running.set(id, { cancelled: 'all' });
  await showElement(<TrackMyJourneyWidget />);
  await screen.findByText('Cancelled');
  backend.world.running.set(id, {});
  const { trainRID, originCRS, destinationCRS } = getTracked();
  const trackJourney = { trainRID, originCRS, destinationCRS, isTrackJourneyPinned: true };
  act(() => {
    dispatch(addTrackJourneyAction({ trackJourney }));
  });
  await screen.findByText('On time');
  expect(getTracked().arrived).toBeNull();
});

test.each([
  [404, undefined, true],
  [404, { message: 'No route matched.' }, false],
  [401, undefined, false],
  [429, undefined, false],
  [503, undefined, false],
])('status %i with %j ends the tracking: %s', async (status, body, isEnded) => {
  track();
  backend.faults.add({ path: /at\/VIC/, status, body });
  await showElement(<TrackMyJourneyWidget />);
  await screen.findByText(isEnded ? 'Find your train automatically' : 'Update');
  expect(getTracked().isTrackJourneyPinned).toBe(!isEnded);
});

test('without an answer the card shows the last reading with its time, and reads again', async () => {
  const { id } = track();
  jest.replaceProperty(Config, 'liveDeparturesArrivalsRefreshInterval', 300);
  await showElement(<TrackMyJourneyWidget />);
  await screen.findByText('On time');
  backend.faults.add({ path: /at\/VIC/, drop: true });
  await screen.findByText('Update');
  setTime('2026-07-01T10:20:00');
  await press('Update');
  await screen.findByText('Last updated: 10:00');
  screen.getByText('On time');

  backend.world.running.set(id, { delay: 7 });
  backend.faults.clear();
  await waitFor(() => expect(screen.queryByText('Update')).toBeNull());
  expect(getText()).toContain('Delayed');
});

test('a reading that has not been renewed for minutes, as without a signal, shows its age', async () => {
  track();
  await showElement(<TrackMyJourneyWidget />);
  await screen.findByText('On time');
  expect(screen.queryByText(/^Last updated/)).toBeNull();
  act(() => {
    dispatch(updateHistoryAction({ stationInfo: getTracked().history?.stationInfo ?? {} }));
    setTime('2026-07-01T10:20:00');
  });
  screen.getByText(/^Last updated: 1 \w+ 2026 at 10:00$/);
});

test('a server in trouble is asked again only by the customer', async () => {
  track();
  jest.replaceProperty(Config, 'liveDeparturesArrivalsRefreshInterval', 50);
  backend.faults.add({ path: /at\/VIC/, status: 503 });
  await showElement(<TrackMyJourneyWidget />);
  await screen.findByText('Update');
  await act(() => new Promise((resolve) => setTimeout(resolve, 300)));
  expect(backend.received(boards)).toHaveLength(1);
  backend.faults.clear();
  await press('Update');
  await screen.findByText('On time');
});

test('a press on the card opens the stops of the tracked ride', async () => {
  const { id } = track();
  await showElement(<TrackMyJourneyWidget />);
  await press(/Eastbourne/);
  const route = navigationReference.getCurrentRoute();
  expect(getInnermostRoute(route ?? { name: '' })).toMatchObject({
    name: Routes.TMJ_CALLING_POINTS,
    params: {
      departure: { id },
      stationFromCRS: 'VIC',
      stationToCRS: 'EBN',
      isPartiallyVisible: true,
    },
  });
});
