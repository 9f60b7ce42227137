/*
 * Runs useRailcards against a fake backend and the real store, and checks which railcards end up
 * in the search. Railcards reach the search from three sources: chosen by hand through actions,
 * saved with the account through the backend, and the favourite through the digital railcards in
 * the store. The setup before each test signs customer 7 in and chooses YNG by hand, so a test
 * that needs an empty search clears it first.
 */
import { act, renderHook, waitFor } from '@testing-library/react';
import { AppProviders } from '@/app/testing/AppProviders';
import { startBackend } from '@/app/testing/startBackend';
import { setCustomerDRCs } from '@/features/digitalRailcards/digitalRailcardsSlice';
import type { CustomerDRC } from '@/features/digitalRailcards/railcardRecords';
import { ServiceTime } from '@/model/ServiceTime';
import { resetSessionState, setSession } from '@/services/session/sessionSlice';
import { dispatch, store } from '@/store/handle';
import {
  removeRailcard,
  resetJPToInitialState,
  setAdultQuantity,
  setRailcard,
  setRailcards,
} from '../journeyPlannerOperations';
import { useRailcards } from './useRailcards';

const path = '/customers/7/railcards';
/**
 * The overrides are spread last, so a test can replace the state or the season flag.
 */
const saved = (code: string, others: object = {}) => ({
  state: 'ACTIVE',
  isSeason: false,
  railcardCode: { code, name: `${code} name` },
  ...others,
});
/**
 * Has no validUntil, which isDayOver treats as not over, so its state alone makes it active. The
 * cast allows a record with only the fields that matter here.
 */
const favourite = {
  id: 1,
  isFavourite: true,
  state: 'Active',
  railcardCode: 'TSU',
  railcardName: '16-17 Saver Railcard',
  primaryFirstName: 'Robin',
  primaryLastName: 'Hughes',
  railcardNumber: 'TSU123456789012',
} as unknown as CustomerDRC;

const chosen = () =>
  store.getState().journeyPlanner.generalTicket.railcards.map(({ code }) => code);
const load = () => renderHook(() => useRailcards(7), { wrapper: AppProviders }).result;
/**
 * Wrapped in act so that the hook's effects have run before the next expectation.
 */
const hold = (...railcards: CustomerDRC[]) => act(() => dispatch(setCustomerDRCs(railcards)));

const backend = startBackend();
beforeEach(() => {
  dispatch(setSession({ id: 7 }));
  dispatch(setRailcard({ code: 'YNG', label: '16-25 Railcard', quantity: 2 }));
});

it('adds the saved railcards to those chosen by hand', async () => {
  // The deleted record is dropped on reading, which leaves three. The season one stays in that
  // list but is not added to the search, and the saved YNG does not change the quantity of 2
  // chosen by hand.
  const result = [
    saved('YNG'),
    saved('SRN', { state: 'DELETED' }),
    saved('TSU', { isSeason: true }),
    saved('VET'),
  ];
  backend.faults.add({ path, body: { result } });
  const hook = load();
  await waitFor(() => expect(hook.current.savedRailcards).toHaveLength(3));
  expect(chosen()).toEqual(['YNG', 'VET']);
  expect(store.getState().journeyPlanner.generalTicket.railcards[0]?.quantity).toBe(2);
});

it('takes an active favourite alone, even when the saved ones cannot be read', async () => {
  dispatch(setRailcards([]));
  backend.faults.add({ path, status: 500 });
  hold(favourite);
  const hook = load();
  // The error appears only after the fetcher has tried the favourite, so the failed request does
  // not keep it out.
  await waitFor(() => expect(hook.current.error).toBeTruthy());
  expect(chosen()).toEqual(['TSU']);
  expect(store.getState().journeyPlanner.seasonFlexiTicket.railcard).toMatchObject({
    isSeason: true,
    saverDetails: { firstNames: 'Robin', surname: 'Hughes', railcardNumber: 'TSU123456789012' },
  });
});

it('follows the favourite: bought, replaced, expired', async () => {
  // Three adults leave room for a favourite beside YNG; without room, applyFavourite would not add
  // it.
  dispatch(setAdultQuantity(3));
  backend.faults.add({ path, body: { result: [saved('VET')] } });
  load();
  await waitFor(() => expect(chosen()).toEqual(['YNG', 'VET']));
  hold(favourite);
  // VET came from the account, so the favourite takes its place, while YNG was chosen by hand and
  // stays.
  expect(chosen()).toEqual(['YNG', 'TSU']);

  const former = { ...favourite, isFavourite: false };
  const next = { ...favourite, id: 2, railcardCode: 'SRN', railcardNumber: 'SRN2' } as const;
  // The old favourite is recognised in the search by its railcard number and taken out of both
  // tickets.
  hold(former, next);
  expect(chosen()).toEqual(['YNG', 'SRN']);
  expect(store.getState().journeyPlanner.seasonFlexiTicket.railcard).toBeUndefined();

  act(() => dispatch(removeRailcard('SRN')));
  // A new object with the same id runs only the clean-up effect, so a favourite that the customer
  // has removed does not come back.
  hold(former, { ...next });
  expect(chosen()).toEqual(['YNG']);
  // Without a favourite in between, the id changes to undefined and back to 2, which applies it
  // again.
  hold(former);
  hold(former, next);
  expect(chosen()).toEqual(['YNG', 'SRN']);
  hold(former, { ...next, state: 'Expired' });
  expect(chosen()).toEqual(['YNG']);
});

it('takes a favourite until its last day is over, and only while its owner is signed in', async () => {
  dispatch(setRailcards([]));
  const today = ServiceTime.now().formatDate();
  const yesterday = ServiceTime.now().plus({ days: -1 }).formatDate();
  load();
  hold({ ...favourite, validUntil: `${yesterday} 23:59:59` });
  expect(chosen()).toEqual([]);
  // Only the day counts, so midnight at the start of today is still valid. A text in another
  // format cannot be read as a day and never counts as over.
  for (const validUntil of [`${today} 00:00:00`, '01/01/2099']) {
    hold({ ...favourite, validUntil });
    expect(chosen()).toEqual(['TSU']);
  }

  act(() => {
    // The digital railcards outlive this reset, as the length below shows, so it is the missing
    // customer id that rules the favourite out.
    dispatch(resetSessionState({ isRefreshTokenExpired: true }));
    dispatch(resetJPToInitialState());
  });
  load();
  expect(store.getState().digitalRailcards.customerDRCs).toHaveLength(1);
  expect(chosen()).toEqual([]);
});

it('leaves the railcards that were chosen for every passenger', () => {
  hold(favourite);
  load();
  expect(chosen()).toEqual(['YNG']);
});

it('ignores railcards that arrive after the customer has signed out', async () => {
  // The delay lets the sign-out below happen before the answer arrives. The hook still returns the
  // data, but the search is left alone.
  backend.faults.add({ path, body: { result: [saved('VET')] }, delayMs: 50 });
  const hook = load();
  dispatch(resetSessionState());
  await waitFor(() => expect(hook.current.savedRailcards).toHaveLength(1));
  expect(chosen()).toEqual(['YNG']);
});
