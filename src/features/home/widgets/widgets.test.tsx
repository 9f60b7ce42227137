import { act, screen } from '@testing-library/react';
import { showElement } from '@/app/testing/openScreen';
import { signIn } from '@/app/testing/signIn';
import { startBackend } from '@/app/testing/startBackend';
import { startStore } from '@/app/testing/startStore';
import { findAlert, press, waitForScreen } from '@/app/testing/user';
import { QorbStatus } from '@/config/qorbs';
import { Routes } from '@/config/routes';
import { TenantConfig } from '@/config/tenantConfig';
import { setQorbs } from '@/features/tickets/ticketsSlice';
import type { QorbRecord } from '@/model/order/QorbRecord';
import { ServiceTime } from '@/model/ServiceTime';
import * as appState from '@/platform/appState';
import { getDeviceUniqueId } from '@/platform/installation';
import { remoteConfig } from '@/platform/vendors/remoteConfig';
import { dispatch, store } from '@/store/handle';
import { JourneyPlannerWidget } from './JourneyPlannerWidget';
import { MagazineWidget } from './MagazineWidget';
import { QorbItem } from './QorbItem';
import { QorbsWidget } from './QorbsWidget';
import { StationsWidget } from './StationsWidget';

const backend = startBackend();

const showMagazine = async (value: object) => {
  jest.spyOn(remoteConfig, 'getText').mockReturnValue(JSON.stringify(value));
  await showElement(<MagazineWidget />);
};
const edition = { srTitle: 'Wayfold', description: 'Winter', url: 'http://127.0.0.1/w.pdf' };

test('the magazine opens its document, or the tab that the operator names', async () => {
  await showMagazine({ ...edition, title: 'Wayfold 12' });
  await press('Wayfold', 'link');
  expect(await screen.findByRole('heading', { name: 'Wayfold 12' })).toBeTruthy();
  await showMagazine({ ...edition, screenToNavigate: 'LIVE_TAB' });
  await press('Wayfold', 'link');
  await waitForScreen(Routes.LIVE);
  await showMagazine({});
  expect(screen.queryByRole('link')).toBeNull();
});

test("the tenant's stations are pinned once, and lead to their pages", async () => {
  Object.assign(TenantConfig, { stationsWidgetDefaultPinnedStations: ['SOV', 'LST'] });
  startStore({}, { enableMyStationsWidget: true, enableMyStationsWidgetEdit: false });
  await showElement(<StationsWidget />);
  expect(screen.queryByText('Search for a station')).toBeNull();
  expect(store.getState().stationsWidget.pinnedStations).toHaveLength(2);
  await press(/^London Liverpool Street/, 'link');
  expect(await waitForScreen(Routes.HOME_STATION_DETAILS)).toEqual({ stationCRS: 'LST' });

  startStore({ stationsWidget: { isFirstTimeSeen: true } }, { enableMyStationsWidget: true });
  await showElement(<StationsWidget />);
  expect(store.getState().stationsWidget.pinnedStations).toEqual([]);
});

test('the planner opens with the search for the pressed station', async () => {
  await showElement(<JourneyPlannerWidget />);
  await press('To');
  expect(await waitForScreen(Routes.PLAN_JOURNEY_PLANNER)).toEqual({
    journeyPlannerStationType: 'Destination',
  });
});

const inMinutes = (minutes: number) => ServiceTime.now().plus({ minutes }).formatISOForAPI();
const qorb = {
  id: 'q1',
  origin: { name: 'Tonbridge' },
  destination: { name: 'Hastings' },
  isFlexi: true,
  ticketTypeCode: 'FL1',
} as unknown as QorbRecord;

test('a flexi ticket opens only while a pass is running', async () => {
  await showElement(<QorbItem item={qorb} />);
  await press(/Tonbridge/);
  await waitForScreen(Routes.ACTIVE_TICKETS_TAB);

  const running = { ...qorb, flexiValidToDate: inMinutes(5) } as QorbRecord;
  await showElement(<QorbItem item={running} />);
  await press(/Tonbridge/);
  await waitForScreen(Routes.QORB_COUPON_PRESENTATION);

  await showElement(<QorbItem item={running} />);
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 600_000);
  await press(/Tonbridge/);
  await findAlert('');
});

test('a ticket whose last pass has ended leaves Home as soon as the customer comes back', async () => {
  const listen = jest.spyOn(appState, 'onReturnToForeground');
  await signIn('new@passenger.example');
  backend.faults.add({ path: /^\/qorbs/, drop: true });
  const status = { status: QorbStatus.ACTIVE, assignedDeviceId: await getDeviceUniqueId() };
  const running = { ...qorb, ...status, flexiValidToDate: inMinutes(5) } as QorbRecord;
  dispatch(setQorbs([running]));
  await showElement(<QorbsWidget />);
  await screen.findByTestId('QorbsWidget');
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 10 * 60_000);
  act(() => {
    for (const [listener] of listen.mock.calls) {
      listener();
    }
  });
  expect(screen.queryByTestId('QorbsWidget')).toBeNull();
});
