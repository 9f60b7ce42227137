import { screen, waitFor } from '@testing-library/react';
import { showElement } from '@/app/testing/openScreen';
import { startBackend } from '@/app/testing/startBackend';
import { findAlert, press, user, waitForScreen } from '@/app/testing/user';
import { Routes } from '@/config/routes';
import { StoredItem } from '@/config/storageKeys';
import { getItem } from '@/services/storage';
import { store } from '@/store/handle';
import { BestFareFinderWidget } from './BestFareFinderWidget';
import { readJourneyTime } from './journeyTime';

const backend = startBackend();
const prices = /^GET .*prices/;
const chooseStation = async (name: string) => {
  await press('Tap to search for a station', 'link');
  await user.type(await screen.findByRole('textbox'), name);
  await press(RegExp(`^${name},`));
};

test('a fare leads to the planner, which knows where the customer came from', async () => {
  await showElement(<BestFareFinderWidget />);
  await press('Show more journeys');
  const buttons = await screen.findAllByRole('button', { name: /^Book now for £\d+\.\d\d$/ });
  expect(buttons.length).toBeGreaterThan(1);
  await press('Hide journeys');
  await press(/^Book now/);
  expect(await waitForScreen(Routes.PLAN_JOURNEY_PLANNER)).toEqual({
    origin: '5143',
    destination: expect.stringMatching(/^\d{4}$/),
    isBestFareFinder: true,
  });
  expect(store.getState().analytics.purchaseTicketTrigger).toBe('Best fare finder');
});

test("only the brand's own stations are accepted, and the phone remembers them", async () => {
  await showElement(<BestFareFinderWidget />);
  await screen.findByText('London Charing Cross');
  await chooseStation('Penzance');
  await findAlert('Error');
  await press('OK');
  expect(screen.getByText('London Charing Cross')).toBeTruthy();

  await chooseStation('Ashford International');
  await screen.findByText('Ashford International');
  expect(await getItem(StoredItem.BEST_FARE_FINDER_STATION)).toBe('5004');
  // Otherwise the next test would receive the request.
  await waitFor(() => expect(backend.received(/^GET .*prices\/5004/)).toHaveLength(1));
});

test('no prices are asked for without destinations, and a failure is told', async () => {
  backend.faults.add({ path: /top.destinations/, body: { result: [] } });
  await showElement(<BestFareFinderWidget />);
  await screen.findByText('London Charing Cross');
  await waitFor(() => expect(screen.queryByLabelText('Loading')).toBeNull());
  expect(backend.received(prices)).toHaveLength(0);

  backend.faults.add({ path: /top.destinations/, status: 500 });
  await showElement(<BestFareFinderWidget />);
  await screen.findByText(/we require an internet connection/);
});

test.each([
  ['PT1H5M', 1, 5],
  ['PT90M', 0, 90],
  ['PT2H', 2, 0],
  ['P1D', 0, 0],
  [undefined, 0, 0],
])('reads the duration %s', (duration, hours, minutes) => {
  expect(readJourneyTime(duration)).toEqual({ hours, minutes });
});
