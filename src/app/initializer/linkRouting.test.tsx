import { act } from '@testing-library/react';
import { Config } from '@/config/Config';
import { MenuRoutes, Routes } from '@/config/routes';
import { openAttributionLink } from '@/platform/vendors/local/attribution';
import { apiGateway } from '@/services/gateway/apiGateway';
import { navigationReference } from '@/services/navigation';
import { setSession } from '@/services/session/sessionSlice';
import { dispatch, store } from '@/store/handle';
import { openApp } from '../testing/openApp';
import { startBackend } from '../testing/startBackend';
import { useAttributionLinks } from './useAttributionLinks';

const Links = () => {
  useAttributionLinks();
  return null;
};

startBackend();

type State = NonNullable<ReturnType<typeof navigationReference.getRootState>>;
/** The names of the open screens below the tab, outermost first. */
const readOpen = ({ routes, index, type }: State): string[] =>
  (type === 'tab' ? routes.slice(index, index + 1) : routes).flatMap(({ name, state }) => [
    name,
    ...(state ? readOpen(state as State) : []),
  ]);

const open = async (params: Record<string, unknown>) => {
  await openApp(undefined, undefined, { beside: <Links /> });
  await act(async () => openAttributionLink({ params }));
  return readOpen(navigationReference.getRootState() as State).filter(
    (name) => name !== Routes.TABS_NAVIGATION,
  );
};
const getParams = () => navigationReference.getCurrentRoute()?.params;

const { MENU, MENU_MAIN, LIVE, LIVE_MAIN, DELAY_REPAY_CLAIM_NAVIGATION } = Routes;
const { DELAY_REPAY_CLAIMS, DELAY_REPAY_CLAIM_CUSTOMER_DETAILS } = Routes;
const home = [Routes.HOME, Routes.HOME_MAIN];

it.each([
  ['journey-plan', [Routes.PLAN, Routes.PLAN_JOURNEY_PLANNER]],
  ['x/journey-results?y', [Routes.PLAN, Routes.PLAN_JOURNEY_PLANNER]],
  ['passenger-assist', [MENU, MENU_MAIN, Routes.ASSISTED_TRAVEL, Routes.ASSISTED_TRAVEL]],
  ['fault-reporting', [MENU, MENU_MAIN, Routes.FAULT_REPORTING, Routes.FAULT_REPORTING]],
  ['journey-alerts', [...home, Routes.JOURNEY_ALERTS]],
  ['one-click-delay-repay', [MENU, MENU_MAIN]],
  ['digital-railcards', [MENU, MENU_MAIN, Routes.DRC_NAVIGATION, Routes.DRC_MAIN]],
  ['departure-boards', [LIVE, LIVE_MAIN]],
  ['delay-repay/claims-history', [...home, DELAY_REPAY_CLAIM_NAVIGATION, DELAY_REPAY_CLAIMS]],
  ['delay-repay', [...home, DELAY_REPAY_CLAIM_NAVIGATION, DELAY_REPAY_CLAIM_CUSTOMER_DETAILS]],
  ['calling-points', home],
  ['settings', home],
  [MenuRoutes.REFUNDS, home],
  ['', home],
  [undefined, home],
  [['journey-plan'], home],
])('a link to %j leads to %j', async (path, screens) => {
  expect(await open({ $deeplink_path: path })).toEqual(screens);
});

it.each([
  [true, [Routes.OCDR_NAVIGATION, Routes.OCDR_SIGN_UP]],
  [false, [Routes.OCDR]],
])('opens One Click Delay Repay, native or not (%s), for a customer', async (isNative, screens) => {
  jest.replaceProperty(Config, 'enableNativeOCDRFeature', isNative);
  dispatch(setSession({ id: 7 }));
  expect(await open({ $deeplink_path: 'one-click-delay-repay' })).toEqual([
    MENU,
    MENU_MAIN,
    ...screens,
  ]);
});

it('starts a claim with what is known of the customer', async () => {
  const get = jest.spyOn(apiGateway, 'get').mockRejectedValue(new Error('No answer'));
  dispatch(setSession({ id: 7, firstNames: 'Ann', surname: 'Lee', email: 'a@b.example' }));
  await open({ $deeplink_path: 'delay-repay' });
  expect(get.mock.calls.join()).toContain('/customer/7/tickets');
  expect(store.getState().delayRepayDetails.delayRepayDetails[0]?.customer).toEqual({
    quavId: 7,
    title: null,
    firstNames: 'Ann',
    surname: 'Lee',
    phoneNumber: null,
    email: 'a@b.example',
  });
});

it('hands the planner what is of its stated form', async () => {
  const journey = {
    origin: 'WAT',
    destination: '../orders',
    adults: 2,
    children: '1',
    railcards: ['YNG'],
    outward: { rangeStart: '2026-07-01T08:30:00', arriveDepart: 'Whenever' },
    season: { startDate: 'soon' },
    screen: 'menu',
  };
  await open({ $deeplink_path: 'journey-results', $custom_meta_tags: JSON.stringify(journey) });
  expect(getParams()).toEqual({
    origin: 'WAT',
    destination: '../orders',
    adults: 2,
    railcards: ['YNG'],
    outward: { rangeStart: '2026-07-01T08:30:00' },
    season: {},
    isJourneySearch: true,
    triggerDate: expect.any(Number),
  });
  await open({ $deeplink_path: 'journey-plan', $custom_meta_tags: '{"adults":' });
  expect(getParams()).toEqual({ triggerDate: expect.any(Number) });
});

it('opens a shared train', async () => {
  const link = { $deeplink_path: 'calling-points', trainRID: '202607018012345', to: 'SOU' };
  expect(await open({ ...link, from: 'WAT' })).toEqual([
    LIVE,
    LIVE_MAIN,
    Routes.LIVE_CALLING_POINTS,
  ]);
  expect(getParams()).toMatchObject({
    departure: {
      id: '202607018012345',
      origin: { crs: 'WAT' },
      destination: { crs: 'SOU' },
      isCanceled: false,
    },
    stationFromCRS: 'WAT',
    activeTab: 'arrivals',
    fromDeepLink: true,
  });
  expect(await open({ ...link, from: 'wat/../..' })).toEqual(home);
});
