import { act, screen, waitFor } from '@testing-library/react';
import { showElement } from '@/app/testing/openScreen';
import { startBackend } from '@/app/testing/startBackend';
import { startStore } from '@/app/testing/startStore';
import { press, waitForScreen } from '@/app/testing/user';
import { Config } from '@/config/Config';
import { Routes } from '@/config/routes';
import { TenantConfig } from '@/config/tenantConfig';
import { getStationWidgetPinnedStations } from '@/features/home/stationsWidgetSlice';
import { aLiveService } from '@/model/live/liveFixtures';
import { dispatch, store } from '@/store/handle';
import type { CommonJourney } from '../CommonJourney';
import { addCommonJourney } from '../commonJourneysWidgetSlice';
import { getPinnedCommonJourneys } from '../selectors';
import { CommonJourneysWidget } from './CommonJourneysWidget';

const backend = startBackend();
const plan = 'POST /ojp-gateway/journey-plan';
const tonbridge = { name: 'Tonbridge', crs: 'TON', nlc: '5230' };
const charingCross = { name: 'London Charing Cross', crs: 'CHX', nlc: '5143' };
const london = { name: 'London Terminals', nlc: '1072', isGroupStation: true };
const journey = { from: tonbridge, to: charingCross };
const features = { enableCommonJourneysWidget: true, enableCommonJourneysWidgetEdit: true };
const outwardTimes = () =>
  backend.received(plan).map(({ body }) => (body as { outwardTime: string }).outwardTime);

const pin = (added: CommonJourney) =>
  act(async () => {
    dispatch(addCommonJourney(added));
  });

const show = async (...pinnedCommonJourneys: object[]) => {
  startStore({ commonJourneysWidget: { pinnedCommonJourneys } as never }, features);
  await showElement(<CommonJourneysWidget />);
};

test('later and earlier trains are asked for, and the swapped journey starts anew', async () => {
  await show(journey);
  await press('View more times');
  const rows = await screen.findAllByRole('link', { name: /^Service/ });
  expect(rows).toHaveLength(5);
  await press('Later services');
  await waitFor(() => expect(backend.received(plan)).toHaveLength(4));
  await press('Earlier services');
  await waitFor(() => expect(backend.received(plan)).toHaveLength(6));
  const [start = '', , later = '', , earlier = ''] = outwardTimes();
  expect(later > earlier && earlier >= start.slice(0, 16)).toBe(true);

  await press(/^Tap to swap Tonbridge/);
  await press('View more times');
  expect(screen.getByRole('button', { name: /^Tap to swap London Charing Cross/ })).toBeTruthy();
});

test('too few trains lead to the planner, which knows a group of stations by its own code', async () => {
  const body = { outwardJourney: [aLiveService()] };
  backend.faults.add({ path: '/ojp-gateway/journey-plan', body });
  await show({ from: tonbridge, to: london });
  await press('View more times');
  await press('Go to journey planner');
  expect(await waitForScreen(Routes.PLAN_JOURNEY_PLANNER)).toEqual({
    origin: 'TON',
    destination: '1072',
  });
});

test('an answer that does not come is not taken for a journey without trains', async () => {
  backend.faults.add({ path: '/ojp-gateway/journey-plan', drop: true });
  await show(journey);
  expect(await screen.findByText(/check your internet connection/)).toBeTruthy();
});

test('a repeated journey is explained, a new one offers its stations', async () => {
  await show(journey);
  await pin({ from: charingCross, to: tonbridge });
  expect(await screen.findByRole('heading', { name: /already pinned this journey/ })).toBeTruthy();
  await press('Done');

  const redhill = { name: 'Redhill', crs: 'RDH', nlc: '5357' };
  await pin({ from: tonbridge, to: redhill });
  await press(/^Tap to pin or unpin Redhill/);
  expect(store.getState().stationsWidget.pinnedStations).toEqual([redhill]);
  await press('Done');
  expect(store.getState().commonJourneysWidget.newJourneyStations).toEqual({});

  await pin({ from: tonbridge, to: { ...london, crs: '', isGroupStation: false } });
  await screen.findByRole('button', { name: /^Tap to pin or unpin Tonbridge/ });
  expect(screen.queryByRole('button', { name: /^Tap to pin or unpin London/ })).toBeNull();
});

test('a group of stations that was pinned earlier is left out', () => {
  const pinnedStations = [london, tonbridge, { name: 'London', crs: 'LON' }];
  startStore({ stationsWidget: { pinnedStations } });
  expect(getStationWidgetPinnedStations(store.getState())).toEqual([tonbridge]);
});

test('the default journeys are pinned once their stations have been found, on a later run if need be', async () => {
  Object.assign(TenantConfig, { commonJourneysWidgetDefaultPinnedJourneys: [['TON', 'CHX']] });
  jest.replaceProperty(Config, 'appTenant', 'pemberlo');
  backend.faults.add({ path: /^\/data\/stations/, status: 500, times: 2 });
  await show();
  await waitFor(() => expect(backend.received(/data.stations/)).toHaveLength(2));
  expect(store.getState().commonJourneysWidget.isFirstTimeSeen).toBe(false);

  await show();
  await waitFor(() =>
    expect(getPinnedCommonJourneys(store.getState())).toMatchObject([
      { from: { crs: 'TON' }, to: { crs: 'CHX' }, pemberloOnly: true, directOnly: true },
    ]),
  );
  expect(store.getState().commonJourneysWidget.isFirstTimeSeen).toBe(true);
});

test('a press on a train opens its details', async () => {
  await show(journey);
  await press(/^Service 1of/, 'link');
  expect(await waitForScreen(Routes.HOME_COMMON_JOURNEY_DETAILS)).toMatchObject({
    itemKey: 0,
    realtimeJourneyUniqueKey: '5230-5143-none',
    serviceIdentity: expect.stringMatching(/^TON,CHX,/),
  });
});
