import { screen, waitFor, within } from '@testing-library/react';
import { openScreen } from '@/app/testing/openScreen';
import { startBackend } from '@/app/testing/startBackend';
import { startStore } from '@/app/testing/startStore';
import { press, waitForScreen } from '@/app/testing/user';
import { Config } from '@/config/Config';
import { Routes } from '@/config/routes';
import { store } from '@/store/handle';
import { StationDetails } from './StationDetails';

const backend = startBackend();

const open = (stationCRS: string) =>
  openScreen(Routes.HOME_STATION_DETAILS, StationDetails, { stationCRS });
const openTab = (name: string) => press(RegExp(`^Tab: ${name}`), 'tab');

test('a station is pinned as long as there is room', async () => {
  const pinnedStations = Array.from({ length: 9 }, (_, place) => ({ crs: `X${place}`, nlc: '' }));
  startStore({ stationsWidget: { pinnedStations } }, { enableMyStationsWidgetEdit: true });
  await open('TON');
  await screen.findByText(/^Tap the icon to pin/);
  await press(/^This station is not pinned/);
  await screen.findByRole('button', { name: /^This station is pinned/ });
  expect(store.getState().stationsWidget.pinnedStations.at(-1)).toMatchObject({ crs: 'TON' });
  expect(screen.queryByText(/^Tap the icon/)).toBeNull();

  await open('LDS');
  await screen.findByText(/maximum of 10 pinned stations/);
  expect(screen.queryByRole('button', { name: /pinned/ })).toBeNull();
});

test('leads to journeys and to the departures of the station', async () => {
  await open('TON');
  await press(/to Tonbridge/i);
  const nlc = '5229';
  expect(await waitForScreen(Routes.PLAN_JOURNEY_PLANNER)).toEqual({ destination: nlc });
  await open('TON');
  await press(/live departures from Tonbridge/, 'link');
  expect(await waitForScreen(Routes.LIVE_MAIN)).toMatchObject({
    stationFrom: { crs: 'TON', name: 'Tonbridge', nlc },
  });
});

test('shows a notice once, and facilities of which something is known', async () => {
  await open('BTN');
  expect(await screen.findAllByText(/ticket gates/)).toHaveLength(1);
  await openTab('Facilities');
  screen.getByText('Toilets');
  await openTab('Accessibility');
  await press('Step-free access', 'link');
  await screen.findByText('At this station: Step-free access');
});

test('tells hours and charges of car parks, and where to buy a space', async () => {
  startStore(
    {},
    { enableStationCarParkingDetails: true, enableStationCarParkingMoreInfoLink: true },
  );
  await open('BTN');
  await openTab('Parking');
  const [station, other] = await screen.findAllByTestId('PARKING_CONTENT_LIST_ITEM');
  const table = within(other as HTMLElement);
  expect(table.getByTestId('PARKING_SPACES').textContent).toBe('1,200');
  expect(table.getByTestId('PARKING_CHARGE_ITEM_annualCharge').textContent).toBe('--.--');
  table.getByRole('group', { name: /Weekend, from 08:00 to 22:00/ });
  table.getByRole('group', { name: /Annual: Unavailable/ });
  expect(table.queryByTestId('PARKING_BUY_CTA')).toBeNull();
  within(station as HTMLElement).getByTestId('PARKING_BUY_CTA');

  await open('CHX');
  await openTab('Parking');
  await screen.findByText('No results');
});

test('a station that was read stays when the signal goes', async () => {
  jest.replaceProperty(Config, 'stationsRefreshInterval', 50);
  await open('TON');
  await screen.findByText('Station alerts');
  backend.faults.add({ path: /station-information/, drop: true });
  const { length } = backend.received();
  await waitFor(() => expect(backend.received().length).toBeGreaterThan(length + 1));
  screen.getByText('Station alerts');
  await open('TON');
  await screen.findByRole('alert');
});
