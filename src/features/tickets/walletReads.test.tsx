import { act, renderHook, waitFor } from '@testing-library/react';
import { SWRConfig } from 'swr';
import { AppProviders } from '@/app/testing/AppProviders';
import { signIn } from '@/app/testing/signIn';
import { startBackend } from '@/app/testing/startBackend';
import type { QorbRecord } from '@/model/order/QorbRecord';
import { getDeviceUniqueId } from '@/platform/installation';
import { logout } from '@/services/session/logout';
import { useSession } from '@/services/session/useSession';
import { dispatch, store } from '@/store/handle';
import { updateBackupCoupons } from './backupCoupons';
import { getWalletTickets, putQorbDevice, putQorbFlexiActivate } from './requests';
import { backupCoupons } from './storedCoupons';
import { setQorbs } from './ticketsSlice';
import { useQorbs } from './useQorbs';
import { useWalletTickets } from './useWalletTickets';
import { useWalletPages } from './wallet/useWalletPages';

const backend = startBackend();
const CUSTOMER = 100002;

interface Wish {
  readonly page?: number;
  readonly expired?: boolean;
  readonly focused?: boolean;
  readonly orderId?: string;
}

const readWallet = (initialProps: Wish = {}) =>
  renderHook(
    ({ page = 1, expired = false, focused = true, orderId }: Wish) =>
      useWalletTickets(useSession().customerId, expired, focused, page, orderId),
    { wrapper: AppProviders, initialProps },
  );

const readQorbs = () =>
  renderHook(() => useQorbs(useSession().customerId, true), { wrapper: AppProviders });

test('further pages are appended, and the first one begins the list anew', async () => {
  await signIn('tickets@passenger.example');
  const { result, rerender } = readWallet();
  await waitFor(() => expect(result.current.tickets).toHaveLength(5));
  expect(result.current.pagination.moreResultsAvailable).toBe(true);
  const firstIds = result.current.tickets.map(({ id }) => id);

  rerender({ page: 2 });
  await waitFor(() => expect(result.current.tickets.length).toBeGreaterThan(5));
  const ids = result.current.tickets.map(({ id }) => id);
  expect(ids.slice(0, 5)).toEqual(firstIds);
  expect(new Set(ids).size).toBe(ids.length);

  rerender({ page: 1 });
  await waitFor(() => expect(result.current.tickets.map(({ id }) => id)).toEqual(firstIds));
  const expired = readWallet({ expired: true });
  await waitFor(() => expect(expired.result.current.tickets.length).toBeGreaterThan(0));
  const states = new Set(expired.result.current.tickets.map(({ ticketState }) => ticketState));
  expect(states).toEqual(new Set(['REFUNDED', 'EXPIRED']));
});

test('a paid order turns up with its e-tickets', async () => {
  await signIn('tickets@passenger.example');
  const [order] = backend.world.orders.boughtBy(CUSTOMER);
  const { result } = readWallet({ orderId: `${order?.id}` });
  await waitFor(() => expect(result.current.tickets).toHaveLength(1));
  const [ticket] = result.current.tickets;
  expect(ticket?.getTotalTicketsCount()).toBe(2);
  expect(ticket?.eticketData.map(({ origin }) => origin?.name)).toEqual([
    'Ashford International',
    'London Terminals',
  ]);
  expect(store.getState().tickets.tickets.result).toEqual([]);
});

test('without an answer the list stays, and a screen behind others asks for nothing', async () => {
  await signIn('tickets@passenger.example');
  const { result, rerender } = readWallet();
  await waitFor(() => expect(result.current.heldTickets).toHaveLength(12));
  rerender({ focused: false });
  expect(result.current).toMatchObject({ isLoading: true, isError: undefined });
  const asked = backend.received(/wallet$/).length;

  backend.faults.add({ path: /wallet$/, drop: true });
  rerender({});
  await waitFor(() => expect(result.current.isError).toBeDefined());
  expect(result.current.tickets).toHaveLength(5);
  expect(backend.received(/wallet$/)).toHaveLength(asked + 1);
});

const openWallet = (expired = false) =>
  renderHook(({ isFocused }) => useWalletPages({ expired, isFocused }), {
    wrapper: AppProviders,
    initialProps: { isFocused: true },
  });
const refund = (tripIds: readonly string[], refunded = true) =>
  backend.world.orders
    .boughtBy(CUSTOMER)
    .flatMap(({ trips }) => trips)
    .filter(({ id }) => tripIds.includes(`${id}`))
    .flatMap(({ fares }) => fares.flatMap(({ tickets }) => tickets))
    .forEach((ticket) => {
      ticket.refunded = refunded;
    });

test.each(['active', 'expired'])(
  'after more %s tickets were loaded, a new one turns up on return, and the list stays as long',
  async (state) => {
    await signIn('tickets@passenger.example');
    const isExpired = state === 'expired';
    const { result: active } = await getWalletTickets(CUSTOMER, { expired: false, limit: 50 });
    const [fresh = '', ...others] = active.map(({ id }) => id);
    refund(isExpired ? others : [fresh]);
    const { result, rerender } = openWallet(isExpired);
    await waitFor(() => expect(result.current.tickets).toHaveLength(5));
    act(() => result.current.loadMore());
    await waitFor(() => expect(result.current.tickets).toHaveLength(10));

    rerender({ isFocused: false });
    refund([fresh], isExpired);
    rerender({ isFocused: true });
    expect(result.current.tickets).toHaveLength(10);
    const getIds = () => result.current.tickets.map(({ id }) => id);
    await waitFor(() => expect(getIds()).toContain(fresh));
    expect(getIds()).toHaveLength(10);
  },
);

test('pages that bring nothing new are not drawn one by one', async () => {
  await signIn('tickets@passenger.example');
  const { result } = openWallet();
  await waitFor(() => expect(result.current.heldTickets).toHaveLength(12));
  const lists = new Set([store.getState().tickets.tickets]);
  const stop = store.subscribe(() => lists.add(store.getState().tickets.tickets));
  const asked = backend.received(/wallet$/).length;
  await act(async () => void (await result.current.refresh()));
  await waitFor(() => expect(backend.received(/wallet$/)).toHaveLength(asked + 3));
  await act(() => new Promise((resolve) => setTimeout(resolve, 100)));
  expect(lists.size).toBe(3);
  stop();
});

describe('with seven active tickets', () => {
  const getHeld = () => {
    const { result, further = [] } = store.getState().tickets.tickets;
    return [...result, ...further].map(({ id }) => id);
  };

  beforeEach(async () => {
    await signIn('tickets@passenger.example');
    const { result } = await getWalletTickets(CUSTOMER, { expired: false });
    refund(result.slice(7).map(({ id }) => id));
  });

  test('all are shown without a network after a restart with one', async () => {
    const first = openWallet();
    await waitFor(() => expect(getHeld()).toHaveLength(7));
    expect(first.result.current.tickets).toHaveLength(5);
    expect(first.result.current.pagination.moreResultsAvailable).toBe(true);
    first.unmount();

    const restarted = openWallet();
    await waitFor(() => expect(restarted.result.current.isLoading).toBe(false));
    expect(restarted.result.current.tickets).toHaveLength(7);
    backend.faults.add({ path: /wallet$/, drop: true });
    restarted.unmount();

    const offline = openWallet();
    expect(offline.result.current.tickets).toHaveLength(7);
    await waitFor(() => expect(offline.result.current.isError).toBeDefined());
    expect(offline.result.current.tickets).toHaveLength(7);
  });

  test('one that was refunded goes once its page was read', async () => {
    const { result } = openWallet();
    await waitFor(() => expect(getHeld()).toHaveLength(7));
    const ids = getHeld();
    refund(ids.slice(5, 6));
    backend.faults.add({ path: /wallet$/, drop: true, times: 1 });
    backend.faults.add({ path: /wallet$/, delayMs: 1, times: 1 });
    await act(async () => void (await result.current.refresh()));
    expect(getHeld()).toEqual(expect.arrayContaining(ids));
    await act(async () => void (await result.current.refresh()));
    await waitFor(() => expect(getHeld()).toEqual(ids.filter((id) => id !== ids[5])));
  });
});

test('an answer that comes after the sign-out is dropped', async () => {
  await signIn('tickets@passenger.example');
  backend.faults.add({ path: /wallet$|tickets$/, delayMs: 200 });
  readWallet();
  readQorbs();
  await act(() => dispatch(logout()));
  await act(() => new Promise((resolve) => setTimeout(resolve, 400)));
  const { tickets, qorbs } = store.getState().tickets;
  expect([tickets.result, qorbs]).toEqual([[], []]);
});

test('Qorb tickets tell whether they can be shown offline, and what the phone changed is read again', async () => {
  await signIn('tickets@passenger.example');
  await updateBackupCoupons(CUSTOMER);
  const coupons = await backupCoupons.read();
  const { result } = readQorbs();
  await waitFor(() => expect(result.current.isLoading).toBe(false));
  const { qorbs } = result.current;
  expect(qorbs.filter(({ isBackupCouponPresent }) => isBackupCouponPresent)).toHaveLength(
    coupons.length,
  );
  expect(new Set(qorbs.map(({ status }) => status)).size).toBe(6);

  await act(async () => void dispatch(setQorbs(qorbs.slice(1))));
  await waitFor(() => expect(result.current.qorbs).toHaveLength(qorbs.length));
});

test('the barcode tickets are read once, and again after a change on the phone, which no older answer undoes', async () => {
  const LIST = /qorbs.*tickets$/;
  const getTimesRead = () => backend.received(LIST).length;
  const settle = () => act(() => new Promise((resolve) => setTimeout(resolve, 300)));
  await signIn('tickets@passenger.example');
  const { result } = readQorbs();
  await waitFor(() => expect(result.current.isLoading).toBe(false));
  const [first, ...others] = result.current.qorbs;
  const read = getTimesRead();
  backend.faults.add({ path: LIST, body: others, times: 1 });
  await act(async () => void (await result.current.fetchQorbs()));
  await settle();
  expect(result.current.qorbs).toHaveLength(others.length);
  expect(getTimesRead()).toBe(read + 1);

  const changed = [{ ...first, usedPasses: 99 } as QorbRecord, ...others];
  backend.faults.add({ path: LIST, drop: true, times: 1 });
  backend.faults.add({ path: LIST, body: others, delayMs: 200, times: 1 });
  act(() => void result.current.fetchQorbs());
  await waitFor(() => expect(getTimesRead()).toBe(read + 2));
  act(() => void dispatch(setQorbs(changed)));
  await settle();
  expect(store.getState().tickets.qorbs).toBe(changed);
  expect(getTimesRead()).toBe(read + 3);
  expect(result.current.isLoading).toBe(false);
});

test('a ticket that one answer lacks is there again on return, however soon', async () => {
  await signIn('tickets@passenger.example');
  const cache = new Map();
  const { result, rerender } = renderHook(
    ({ isFocused }) => ({
      list: useQorbs(CUSTOMER, isFocused),
      wallet: useWalletTickets(CUSTOMER, false, isFocused, 1),
    }),
    {
      wrapper: ({ children }) => (
        <AppProviders>
          <SWRConfig value={{ provider: () => cache, dedupingInterval: 2000 }}>
            {children}
          </SWRConfig>
        </AppProviders>
      ),
      initialProps: { isFocused: true },
    },
  );
  const getCounts = () => [result.current.list.qorbs.length, result.current.wallet.tickets.length];
  await waitFor(() => expect(getCounts()).toEqual([10, 5]));
  await waitFor(() => expect(result.current.wallet.heldTickets).toHaveLength(12));
  const { qorbs, tickets } = store.getState().tickets;
  backend.faults.add({ path: /qorbs.*tickets$/, body: qorbs.slice(2), times: 1 });
  const page = { pagination: tickets.pagination, result: tickets.result.slice(1) };
  backend.faults.add({ path: /wallet$/, body: page, times: 1 });
  await act(async () => {
    await Promise.all([result.current.list.fetchQorbs(), result.current.wallet.fetchTickets()]);
  });
  expect(getCounts()).toEqual([8, 4]);
  rerender({ isFocused: false });
  await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
  rerender({ isFocused: true });
  await waitFor(() => expect(getCounts()).toEqual([10, 5]));
});

test('a refusal that looks like an answer takes no ticket and no coupon off the phone', async () => {
  await signIn('tickets@passenger.example');
  await updateBackupCoupons(CUSTOMER);
  const { result } = renderHook(
    () => ({
      wallet: useWalletTickets(CUSTOMER, false, true, 1),
      list: useQorbs(CUSTOMER, true),
    }),
    { wrapper: AppProviders },
  );
  await waitFor(() => expect(result.current.list.isLoading).toBe(false));
  await waitFor(() => expect(result.current.wallet.heldTickets).toHaveLength(12));
  const getHeld = async () => [store.getState().tickets, await backupCoupons.read()];
  const held = await getHeld();
  backend.faults.add({ path: /./, body: { errors: [{ message: 'Try again later.' }] } });
  await act(async () => {
    await Promise.allSettled([
      result.current.wallet.fetchTickets(),
      result.current.list.fetchQorbs(),
      updateBackupCoupons(CUSTOMER),
    ]);
  });
  expect(await getHeld()).toEqual(held);
  expect(result.current.list.isLoading).toBe(false);
});

test('only tickets on this phone that can be used are offered to the widget', async () => {
  await signIn('tickets@passenger.example');
  const { result, unmount } = readQorbs();
  await waitFor(() => expect(result.current.isLoading).toBe(false));
  expect(result.current.qorbsForWidget).toEqual([]);
  const flexi = result.current.qorbs.find(({ isFlexi }) => isFlexi);
  const ticket = { customerId: CUSTOMER, ticketId: flexi?.id ?? '' };
  const deviceId = await getDeviceUniqueId();
  await putQorbDevice({ ...ticket, deviceName: 'Phone', deviceId });
  await putQorbFlexiActivate(ticket);
  await act(async () => void (await result.current.fetchQorbs()));
  await waitFor(() =>
    expect(result.current.qorbsForWidget).toEqual([
      expect.objectContaining({ id: ticket.ticketId, usedPasses: 1 }),
    ]),
  );
  unmount();
  await expect(
    putQorbDevice({ ...ticket, deviceName: 'Other', deviceId: 'other' }),
  ).rejects.toMatchObject({ response: { data: { errors: { errorType: 'AssignDeviceError' } } } });
  await expect(putQorbFlexiActivate(ticket)).rejects.toMatchObject({ status: 400 });
});
