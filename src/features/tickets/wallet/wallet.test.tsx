import { act, screen, waitFor, within } from '@testing-library/react';
import { showElement } from '@/app/testing/openScreen';
import { orderToPay } from '@/app/testing/orderToPay';
import { signIn } from '@/app/testing/signIn';
import { startBackend } from '@/app/testing/startBackend';
import { findAlert, press, user, waitForScreen } from '@/app/testing/user';
import { Routes } from '@/config/routes';
import { finishPaidOrder } from '@/features/order/openOrder';
import { getOrder } from '@/features/order/requests';
import { isSameId, toId } from '@/model/build';
import { getDeviceUniqueId } from '@/platform/installation';
import { navigationReference } from '@/services/navigation';
import { dispatch, store } from '@/store/handle';
import { qorbTicketsOf } from '../../../../backend/world/orders/qorbTickets';
import { getQorbs, getWalletTickets } from '../requests';
import { backupCoupons } from '../storedCoupons';
import { setTickets } from '../ticketsSlice';
import { ActiveTicketsTab } from './ActiveTicketsTab';
import { activatePass } from './activatePass';
import { ExpiredTicketsTab } from './ExpiredTicketsTab';

const backend = startBackend();
beforeEach(() => signIn('tickets@passenger.example'));

const findCards = () => screen.findAllByTestId(/^(QORB|TICKET)_/);
const getHeldTickets = () => store.getState().tickets.tickets.result;
const openActive = async () => {
  await showElement(<ActiveTicketsTab isFocused />);
  await findCards();
};
const openExpired = async () => {
  await showElement(<ExpiredTicketsTab isFocused />);
  await findCards();
};

const getFlexi = () => {
  const flexi = qorbTicketsOf(backend.world.orders.boughtBy(100002)).find(
    ({ offer, use }) => offer.kind.isFlexi && use.passes.length === 0,
  );
  if (!flexi) throw new Error('There is no flexi season without passes.');
  return flexi;
};

test('the wallet grows page by page, and asks again for a page that did not come', async () => {
  backend.faults.add({ path: /wallet$/, drop: true, times: 2 });
  backend.faults.add({ path: /wallet$/, delayMs: 1, times: 1 });
  await openActive();
  expect(getHeldTickets()).toHaveLength(5);
  await waitFor(() => expect(backend.received(/wallet$/)).toHaveLength(2));
  await press('Tap to Load More');
  await waitFor(() => expect(backend.received(/wallet$/)).toHaveLength(3));
  await press('Tap to Load More');
  await waitFor(() => expect(getHeldTickets()).toHaveLength(10));
});

test('more tickets come at the first press, although the phone has shown some of them before', async () => {
  await openActive();
  await waitFor(() => expect(store.getState().tickets.tickets.further?.length).toBeGreaterThan(5));
  const { tickets } = store.getState().tickets;
  const further = tickets.further?.slice(0, 5);
  act(() => void dispatch(setTickets({ ...tickets, further })));
  backend.faults.add({ path: /wallet$/, delayMs: 1, times: 1 });
  backend.faults.add({ path: /wallet$/, drop: true, times: 1 });
  await openActive();
  await press('Tap to Load More');
  await waitFor(() => expect(getHeldTickets().length).toBeGreaterThan(10));
});

test('without a network the tickets that the phone holds are shown with their age', async () => {
  await openActive();
  backend.faults.add({ path: /./, drop: true });
  await openActive();
  expect((await findCards()).length).toBeGreaterThanOrEqual(5);
  screen.getByText(/^Last updated: \d+ \w+ \d{4} at \d\d:\d\d$/);
  expect(screen.queryByText(/no active tickets/)).toBeNull();
});

test('the e-ticket of a new order is on the phone before the wallet was opened', async () => {
  const { id, deviceToken } = await orderToPay('eTicket');
  backend.world.orders.pay(id);
  finishPaidOrder(await getOrder(id, deviceToken));
  await showElement(<ActiveTicketsTab isFocused isETicket orderId={id} />);
  await findCards();
  backend.faults.add({ path: /./, drop: true });
  await showElement(<ActiveTicketsTab isFocused />);
  expect(await findCards()).toHaveLength(1);
  await screen.findByText('There was an error with the network');
});

test.each([null, { result: null }, { result: [], pagination: null }])(
  'a wallet answered with %j is empty, also after a restart',
  async (body) => {
    backend.faults.add({ path: /wallet$/, body });
    await showElement(<ActiveTicketsTab isFocused />);
    await screen.findByText(/no active tickets/);
    await showElement(<ActiveTicketsTab isFocused />);
    await screen.findByText(/no active tickets/);
  },
);

test('further tickets are offered without their total', async () => {
  const { result } = await getWalletTickets(100002, { expired: false, limit: 5 });
  const pagination = { moreResultsAvailable: true };
  backend.faults.add({ path: /wallet$/, body: { result, pagination }, times: 1 });
  await openActive();
  await press('Tap to Load More');
  await waitFor(() => expect(getHeldTickets().length).toBeGreaterThan(result.length));
});

test('a wallet that was never read is not called empty', async () => {
  backend.faults.add({ path: /wallet$/, drop: true, times: 1 });
  await showElement(<ActiveTicketsTab isFocused />);
  await screen.findByText('There was an error with the network');
  await press('Try again');
  await findCards();
});

describe('a flexi pass', () => {
  const activate = async () => {
    getFlexi().use.deviceId = await getDeviceUniqueId();
    await openActive();
    await press('Tap to activate a pass for today');
    await press('Confirm');
  };
  const getHeld = (id: number) =>
    store.getState().tickets.qorbs.find((qorb) => isSameId(qorb.id, id));

  test('that is refused is not marked and opens no coupon', async () => {
    const { id } = getFlexi().ticket;
    backend.faults.add({ path: /activate$/, status: 400 });
    await activate();
    within(await findAlert('Error')).getByText('Something went wrong');
    await screen.findByRole('button', { name: 'Tap to activate a pass for today' });
    expect(getHeld(id)).toMatchObject({ usedPasses: 0 });
    expect(navigationReference.getCurrentRoute()?.name).toBe(Routes.TABS_NAVIGATION);
  });

  test.each([
    ['without a network', { drop: true }],
    ['that the back end fails to answer', { status: 503 }],
    ['after which the list does not come', { delayMs: 1 }],
  ])('%s is marked on the phone and can be shown', async (_how, fault) => {
    const { id } = getFlexi().ticket;
    backend.faults.add({ path: /activate$/, ...fault });
    const activation = activate();
    await screen.findByText('Are you sure you want to activate a pass for today?');
    backend.faults.add({ path: /^\/qorbs.*tickets$/, drop: true });
    await activation;
    await waitForScreen(Routes.QORB_COUPON_PRESENTATION);
    expect(getHeld(id)).toMatchObject({
      usedPasses: 1,
      flexiValidToDate: expect.stringMatching(/T04:29:00$/),
    });
  });
});

test('a pass whose answer was lost is not followed by a second one', async () => {
  const { use } = getFlexi();
  use.deviceId = await getDeviceUniqueId();
  const list = { path: /^\/qorbs.*tickets$/, body: await getQorbs(100002) };
  backend.faults.add({ path: /activate$/, loseAnswer: true, times: 1 });
  await openActive();
  const activate = async () => {
    await press('Tap to activate a pass for today');
    await press('Confirm');
    await waitForScreen(Routes.QORB_COUPON_PRESENTATION);
  };
  // The back end is still busy with it, and lists the ticket as it was.
  backend.faults.add(list);
  await activate();
  act(() => navigationReference.goBack());
  await screen.findByRole('button', { name: 'Tap to activate a pass for today' });
  backend.faults.clear();
  await activate();
  expect(backend.received(/activate$/)).toHaveLength(1);
  expect(use.passes).toHaveLength(1);
});

test('a pass of yesterday that was never sent keeps none from being sent today', async () => {
  const { ticket, use } = getFlexi();
  backend.faults.add({ path: /activate$/, drop: true, times: 1 });
  backend.faults.add({ path: /^\/qorbs.*tickets$/, drop: true });
  expect(await activatePass(100002, ticket.id)).toBe(true);
  expect(use.passes).toHaveLength(0);
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 24 * 60 * 60_000);
  expect(await activatePass(100002, ticket.id)).toBe(true);
  expect(use.passes).toHaveLength(1);
});

describe('a downloaded ticket can be shown without a network', () => {
  const hasCoupon = (ticketId: number) =>
    waitFor(async () =>
      expect((await backupCoupons.read()).map((coupon) => toId(coupon.ticketId))).toContain(
        toId(ticketId),
      ),
    );

  test('also when the answer to the download was lost', async () => {
    const { ticket } = getFlexi();
    await openActive();
    backend.faults.add({ path: /assign$/, loseAnswer: true });
    const card = within(screen.getByTestId(`QORB_${ticket.id}`));
    const download = await card.findByRole('button', { name: 'Download ticket' });
    await waitFor(() => expect(download.getAttribute('aria-busy')).toBe('false'));
    await user.click(download);
    await press('Yes');
    await card.findByRole('button', { name: 'Tap to activate a pass for today' });
    await hasCoupon(ticket.id);
    expect(screen.queryByRole('alertdialog')).toBeNull();
  });

  test('also when its coupon did not come with it', async () => {
    const { ticket, use } = getFlexi();
    use.deviceId = await getDeviceUniqueId();
    await backupCoupons.change(() => []);
    await openActive();
    await hasCoupon(ticket.id);
    expect(backend.received(/^POST .*backup$/)).toHaveLength(1);
  });
});

test('a ticket on another phone cannot be downloaded, and the customer reads why', async () => {
  const { ticket, use } = getFlexi();
  use.deviceId = 'another-phone';
  await openActive();
  const card = within(screen.getByTestId(`QORB_${ticket.id}`));
  const download = await card.findByRole('button', { name: 'Download ticket' });
  await waitFor(() => expect(download.getAttribute('aria-busy')).toBe('false'));
  await user.click(download);
  await press('Yes');
  within(await findAlert('Error')).getByText('This ticket is already on another phone.');
});

test.each([
  ['refused', { status: 400 }, 'There was an unknown error'],
  ['lost', { drop: true }, 'There was an error with the network'],
])('a re-order that is %s stays in the wallet and can be repeated', async (_how, fault, text) => {
  const reorder = async () => {
    const [button] = await screen.findAllByRole('button', { name: 'Re-order' });
    await user.click(button as HTMLElement);
    await press('Confirm');
  };
  await openExpired();
  backend.faults.add({ path: '/orders', ...fault, times: 1 });
  await reorder();
  const alert = within(await findAlert('Error'));
  alert.getByText(text);
  expect(navigationReference.getCurrentRoute()?.name).toBe(Routes.TABS_NAVIGATION);
  expect(store.getState().order.orderId).toBeNull();

  await user.click(alert.getByRole('button', { name: 'OK' }));
  await reorder();
  await waitForScreen(Routes.PLAN_DELIVERY);
  expect(store.getState().order.trips).toHaveLength(1);
});

test.each(['confirmation', 'wallet'])(
  'the e-tickets of a new order are awaited in the %s',
  async (place) => {
    const { id, deviceToken } = await orderToPay('eTicket');
    backend.world.orders.pay(id);
    finishPaidOrder(await getOrder(id, deviceToken));
    const part = place === 'wallet' ? {} : { isETicket: true, orderId: id };
    await showElement(<ActiveTicketsTab isFocused {...part} />);
    const view = await screen.findByRole('button', { name: 'View eTicket' });
    expect(view.getAttribute('aria-busy')).toBe('true');
    await act(() => new Promise((resolve) => setTimeout(resolve, 3500)));
    await waitFor(() => expect(view.getAttribute('aria-busy')).toBe('false'));
    expect(screen.queryAllByRole('button', { name: /options/ }).length > 0).toBe(
      place === 'wallet',
    );
  },
  15_000,
);
