/*
 * Runs the live screen against a simulated backend and checks it through what a customer sees and
 * presses. Each test opens the screen with stations as its parameters, then changes trains, faults
 * or parameters and waits for the board to follow. The refresh interval is cut down so that
 * repeated requests happen within a test.
 */
import { act, screen, waitFor } from '@testing-library/react';
import { openScreen } from '@/app/testing/openScreen';
import { startBackend } from '@/app/testing/startBackend';
import { press, waitForScreen } from '@/app/testing/user';
import { Config } from '@/config/Config';
import { Routes } from '@/config/routes';
import type { StationRecord } from '@/model/Station';
import { navigate } from '@/services/navigation';
import { store } from '@/store/handle';
import { Live } from './Live';

const backend = startBackend();

const tonbridge = { name: 'Tonbridge', crs: 'TON', nlc: '5230' };
const charingCross = { name: 'London Charing Cross', crs: 'CHX', nlc: '5143' };
const leeds = { name: 'Leeds', crs: 'LDS', nlc: '8487' };

/**
 * Without arguments both stations are undefined and the screen starts with an empty search.
 */
const openBoard = async (stationFrom?: StationRecord, stationTo?: StationRecord) => {
  await openScreen(Routes.LIVE_MAIN, Live, { stationFrom, stationTo });
};
/**
 * Rows are recognised by the end of their spoken label. The query waits and fails if none turns
 * up, so awaiting it is also a check that trains are shown.
 */
const findRows = () => screen.findAllByRole('button', { name: /Tap to see more information$/ });
/**
 * A station that was not chosen leaves its side empty: Leeds alone reads `LDS-`.
 */
const getHistory = () =>
  store
    .getState()
    .liveDepartureBoards.lastFiveSearches.map(({ origin, destination }) =>
      [origin?.crs, destination?.crs].join('-'),
    );
/**
 * Real time, inside `act` so that updates from requests that arrive meanwhile are applied.
 */
const wait = (ms: number) => act(() => new Promise((resolve) => setTimeout(resolve, ms)));
const readFromTonbridge = 'GET /departure-boards/departures/from/TON';

beforeEach(() => {
  backend.world.clock.set('2026-07-01T10:00:00');
  // Short enough for several refreshes within the waits below.
  jest.replaceProperty(Config, 'liveDeparturesArrivalsRefreshInterval', 50);
});

test('a board follows its trains, and opens their calling points', async () => {
  await openBoard(tonbridge, charingCross);
  const [first] = await findRows();
  // The label begins with the time, so five characters of `10:04, to London Charing Cross` give
  // `10:04`.
  const departure = first?.getAttribute('aria-label')?.slice(0, 5);
  await press(RegExp(`^${departure}, to London Charing Cross`));
  const opened = (await waitForScreen(Routes.LIVE_CALLING_POINTS)) as { departure: { id: string } };
  expect(opened).toMatchObject({
    activeTab: 'departures',
    listPosition: 0,
    stationFromCRS: 'TON',
    stationToCRS: 'CHX',
    isSharing: true,
    isTracking: true,
  });
  // The last request may still be on its way.
  await wait(150);
  // The count is taken after the first wait and must be the same after the second: a board behind
  // another screen stops asking.
  const { length } = backend.received();
  await wait(150);
  expect(backend.received()).toHaveLength(length);

  await act(async () => navigate(Routes.LIVE_MAIN, undefined));
  // Nothing is pressed after this, so the new label has to come from the board asking again by
  // itself.
  backend.world.running.set(opened.departure.id, { cancelled: 'all' });
  await screen.findByRole('button', { name: RegExp(`^${departure}, .* is cancelled`) });
});

test('without a signal the trains stay, below a warning', async () => {
  await openBoard(tonbridge);
  const { length } = await findRows();
  // Both the board and the check for a connection get no answer, which is what tells being offline
  // from a failing server.
  backend.faults.add({ path: /departures/, drop: true });
  backend.faults.add({ path: /generate_204/, drop: true });
  await screen.findByText(/you might be offline/);
  expect(await findRows()).toHaveLength(length);
  await press('Show Live Departures');
  // The rows are counted once loading has ended, so they are the ones kept after the refresh got
  // no answer.
  await waitFor(() => expect(screen.queryByTestId('SCREEN_LOADING')).toBeNull());
  expect(await findRows()).toHaveLength(length);
});

test('a board that fails is not called empty', async () => {
  // Just one request fails, so the trains found further down come from a later refresh that nobody
  // pressed for.
  backend.faults.add({ path: /departures/, status: 500, times: 1 });
  await openBoard(tonbridge);
  await screen.findByText('Something went wrong');
  expect(screen.queryByText('No direct journeys found')).toBeNull();
  await findRows();
  // Now there is no limit on the failures, and the trains already read have to stay beside the
  // message.
  backend.faults.add({ path: /departures/, status: 500 });
  await press('Show Live Departures');
  await screen.findByText('Something went wrong');
  await findRows();
});

test('opens the updates for a station', async () => {
  // One bulletin of each form: a bare text, and a notice whose severity is unknown and ends up as
  // information.
  backend.faults.add({
    path: /departures/,
    body: {
      departures: [],
      bulletins: [
        'Lines are flooded',
        { message: '<p>A train is <b>short</b></p>', severity: 'odd' },
      ],
    },
  });
  await openBoard(tonbridge);
  await press(/^A service update/, 'link');
  // The text of a card runs its heading and message together without a space, and the HTML tags
  // are gone.
  const cards = [0, 1].map((place) => screen.getByTestId(`BULLETIN_${place}`).textContent);
  expect(cards).toEqual(['DisruptionLines are flooded', 'InformationA train is short']);
});

test('stations from another screen replace the search, and each new search is kept once', async () => {
  await openBoard(tonbridge, charingCross);
  await findRows();
  await press(/^Arrivals,/);
  await press('Clear Tonbridge');
  // The new parameters bring one station, so the second box is emptied and the tab goes back to
  // departures, as the next two checks show.
  await act(async () => navigate(Routes.LIVE_MAIN, { stationFrom: leeds }));
  await screen.findByRole('link', { name: /^Leaving from station, Leeds selected/ });
  screen.getByRole('link', { name: 'Tap to search for Going to station.' });
  await press('Clear Leeds');
  await press(/^From Tonbridge/);
  // The newest comes first. `TON-CHX` and `CHX-TON` come from the same two boxes: under arrivals
  // the first box is where the trains go to. Pressing the kept search neither repeats nor moves
  // it.
  await waitFor(() => expect(getHistory()).toEqual(['LDS-', 'CHX-TON', 'TON-CHX']));
});

test('a board needs a station, and two stations have to differ', async () => {
  await openBoard();
  await press('Show Live Departures');
  await screen.findByText('Please select a station');
  await act(async () => navigate(Routes.LIVE_MAIN, { stationFrom: leeds, stationTo: leeds }));
  await waitFor(() => expect(screen.queryByText('Please select a station')).toBeNull());
  // One message below each of the two boxes.
  expect(screen.getAllByText('Origin and destination stations must be different')).toHaveLength(2);
  expect(backend.received(readFromTonbridge)).toEqual([]);
});
