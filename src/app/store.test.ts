import { getRecentStations, setRecentStations } from '@/components/stations/recentStations';
import { setLastUsedCustomerClaimAddress } from '@/features/delayRepay/drafts/delayRepayDetailsSlice';
import { resetSessionState, setSession } from '@/services/session/sessionSlice';
import { store as handle } from '@/store/handle';
import { createAppStore } from './store';

test('the state has its slices in order', () => {
  expect(Object.keys(createAppStore().getState())).toEqual([
    ...['dashboard', 'messagesWidget', 'tflWidget', 'routesWidget', 'stationsWidget', 'device'],
    ...['session', 'settings', 'smartcard', 'assistedTravel', 'welcome', 'commonJourneysWidget'],
    ...['journeyPlanner', 'order', 'basket', 'delayRepayDetails', 'trackMyJourney', 'alerts'],
    ...['easUpdate', 'digitalRailcards', 'tickets', 'analytics', 'passengerAssist'],
    ...['liveDepartureBoards', 'changeovers', 'paymentInfo', 'orderHistory', 'refunds'],
    'unsentPreferences',
  ]);
});

test('signing out first clears the address of the last claim', () => {
  const { dispatch, subscribe } = createAppStore();
  const address = { line1: '1 High St', line2: '', line3: '', town: '', postcode: '', country: '' };
  dispatch(setSession({ id: 7 }));
  dispatch(setLastUsedCustomerClaimAddress(address));

  const seen: unknown[] = [];
  subscribe(() => seen.push(handle.getState().delayRepayDetails.lastUsedCustomerClaimAddress));
  dispatch(resetSessionState());

  expect(seen).toEqual([null, null]);
});

test('recent stations outlast a sign-out, but not the next customer', async () => {
  const { dispatch } = createAppStore();
  const enter = (id: number) => dispatch(setSession({ id } as Parameters<typeof setSession>[0]));
  const hastings = { name: 'Hastings', crs: 'HGS', nlc: '5022' };
  enter(1);
  await setRecentStations(hastings as Parameters<typeof setRecentStations>[0]);
  dispatch(resetSessionState());
  enter(1);
  expect(await getRecentStations()).toHaveLength(1);
  dispatch(resetSessionState());
  enter(2);
  expect(await getRecentStations()).toBeFalsy();
});
