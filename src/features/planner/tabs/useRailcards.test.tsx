import { renderHook, waitFor } from '@testing-library/react';
import { AppProviders } from '@/app/testing/AppProviders';
import { startBackend } from '@/app/testing/startBackend';
import type { CustomerDRC } from '@/features/digitalRailcards/railcardRecords';
import { resetSessionState, setSession } from '@/services/session/sessionSlice';
import { dispatch, store } from '@/store/handle';
import { setRailcard } from '../journeyPlannerOperations';
import { useRailcards } from './useRailcards';

const path = '/customers/7/railcards';
const saved = (code: string, others: object = {}) => ({
  state: 'ACTIVE',
  isSeason: false,
  railcardCode: { code, name: `${code} name` },
  ...others,
});
const favourite = {
  state: 'Active',
  railcardCode: 'TSU',
  railcardName: '16-17 Saver Railcard',
  primaryFirstName: 'Robin',
  primaryLastName: 'Hughes',
  railcardNumber: 'TSU123456789012',
} as unknown as CustomerDRC;

const chosen = () =>
  store.getState().journeyPlanner.generalTicket.railcards.map(({ code }) => code);
const load = (favouriteDRC?: CustomerDRC) =>
  renderHook(() => useRailcards(7, favouriteDRC), { wrapper: AppProviders }).result;

const backend = startBackend();
beforeEach(() => {
  dispatch(setSession({ id: 7 }));
  dispatch(setRailcard({ code: 'YNG', label: '16-25 Railcard', quantity: 2 }));
});

it('adds the saved railcards to those chosen by hand', async () => {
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
  backend.faults.add({ path, status: 500 });
  const hook = load(favourite);
  await waitFor(() => expect(hook.current.error).toBeTruthy());
  expect(chosen()).toEqual(['TSU']);
  expect(store.getState().journeyPlanner.seasonFlexiTicket.railcard).toMatchObject({
    isSeason: true,
    saverDetails: { firstNames: 'Robin', surname: 'Hughes', railcardNumber: 'TSU123456789012' },
  });
});

it('ignores railcards that arrive after the customer has signed out', async () => {
  backend.faults.add({ path, body: { result: [saved('VET')] }, delayMs: 50 });
  const hook = load();
  dispatch(resetSessionState());
  await waitFor(() => expect(hook.current.savedRailcards).toHaveLength(1));
  expect(chosen()).toEqual(['YNG']);
});
