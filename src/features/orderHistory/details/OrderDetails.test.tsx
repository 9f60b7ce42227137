import { screen, waitFor, within } from '@testing-library/react';
import { openScreen } from '@/app/testing/openScreen';
import { signIn } from '@/app/testing/signIn';
import { startBackend } from '@/app/testing/startBackend';
import { findAlert, goBack, press, user, waitForScreen } from '@/app/testing/user';
import { Config } from '@/config/Config';
import { MenuRoutes, Routes } from '@/config/routes';
import { store } from '@/store/handle';
import { type Order, ticketsOf } from '../../../../backend/world/orders/order';
import { AmendTicket } from '../AmendTicket';
import { OrderDetails } from './OrderDetails';

const CLAIMS = 100003;
const backend = startBackend();
beforeEach(() => {
  // jsdom reports an error because its frames load no pages.
  jest.spyOn(console, 'error').mockImplementation();
});

const findOrder = (isWanted: (order: Order) => unknown) => {
  const order = backend.world.orders.boughtBy(CLAIMS).find(isWanted);
  if (!order) throw new Error('There is no such order.');
  return order;
};
const isAmended = (order: Order) => order.formerTrip;
const isSeason = (order: Order) => order.trips[0]?.fares[0]?.offer.kind.isSeason;

const open = async ({ id }: Order) => {
  await signIn('claims@passenger.example');
  await openScreen(
    MenuRoutes.ORDER_DETAILS,
    OrderDetails,
    { orderId: `${id}` },
    { screens: { [MenuRoutes.AMEND_TICKET]: AmendTicket } },
  );
};
const openOptions = async (order: Order) => {
  await open(order);
  await press('More options');
};
const reorder = async () => {
  await press('Re-order');
  await press('Confirm');
};

test('an order that did not come is asked for again', async () => {
  const order = findOrder(isAmended);
  backend.faults.add({ path: `/orders/${order.id}`, drop: true, times: 1 });
  await open(order);
  await press('Try again');
  await screen.findByText(`Order: ${order.id}`);
  screen.getByText(/self-service machine at London Terminals or/);
  await press('Show original journey');
  expect(screen.getAllByRole('button', { name: /London Terminals to York/ })).toHaveLength(2);
});

test('a ticket refunded or amended on the web page is shown as it is afterwards', async () => {
  const order = findOrder(isAmended);
  await openOptions(order);
  await press('Amend Ticket');
  await waitForScreen(MenuRoutes.AMEND_TICKET);
  expect(screen.getByTitle('Web page').getAttribute('src')).toContain(`/web/amend/${order.id}`);
  for (const ticket of ticketsOf(order)) ticket.refunded = true;
  await goBack();
  await screen.findByText('The order has been refunded');
});

test('a ticket is bought again once, and only if the order came', async () => {
  await openOptions(findOrder((order) => order.payments.warrants && order.state === 'Complete'));
  backend.faults.add({ path: '/orders', method: 'POST', status: 500, times: 1 });
  await reorder();
  await user.click(within(await findAlert('Error')).getByRole('button', { name: 'OK' }));
  await waitForScreen(MenuRoutes.ORDER_DETAILS);
  expect(store.getState().order.orderId).toBeNull();

  await reorder();
  await waitForScreen(Routes.PLAN_DELIVERY);
  expect(store.getState().order.trips).toHaveLength(1);
});

test('a season that is no longer sold opens the search for seasons', async () => {
  backend.faults.add({ path: /fare-only$/, body: { result: [] } });
  await openOptions(findOrder(isSeason));
  await reorder();
  await waitForScreen(Routes.PLAN_RESULTS);
  expect(store.getState().journeyPlanner.ticketType).toBe('Season');
});

test('alerts are made for the trains of a trip, where the customer can get them', async () => {
  const order = findOrder(isAmended);
  const alerts = backend.world.journeyAlerts.of(CLAIMS);
  await openOptions(order);
  await press('Create Alert');
  await waitForScreen(Routes.JOURNEY_ALERTS);
  expect(alerts.disruption).toEqual([]);

  alerts.channels.isEmailNotification = true;
  await openOptions(order);
  await waitFor(() => expect(backend.received(/preference$/)).toHaveLength(2));
  backend.faults.add({ path: /alerts$/, method: 'POST', status: 500, times: 1 });
  await press('Create Alert');
  await user.click(within(await findAlert('Error')).getByRole('button', { name: 'OK' }));
  await press('Create Alert');
  await waitForScreen(Routes.JOURNEY_ALERTS);
  expect(alerts.disruption).toMatchObject([
    { isStationAlert: true, orderId: `${order.id}`, legs: [{ destination: 'YRK' }] },
  ]);
});

test('after a failure only the missing alert of two singles is made', async () => {
  const order = findOrder(isAmended);
  const [single] = order.trips[0]?.fares ?? [];
  if (!single) throw new Error('The order has no single.');
  const legs = single.outward.legs.map((leg) => ({ ...leg, tuid: 'BACK' }));
  order.trips[0]?.fares.push({
    ...single,
    id: single.id + 1,
    role: 'returnSingle',
    outward: { ...single.outward, legs },
  });
  const alerts = backend.world.journeyAlerts.of(CLAIMS);
  alerts.channels.isEmailNotification = true;
  await openOptions(order);
  await waitFor(() => expect(backend.received(/preference$/)).toHaveLength(1));
  backend.faults.add({ path: /alerts$/, method: 'POST', status: 500, times: 1 });
  await press('Create Alert');
  await user.click(within(await findAlert('Error')).getByRole('button', { name: 'OK' }));
  await press('Create Alert');
  await waitForScreen(Routes.JOURNEY_ALERTS);
  expect(alerts.disruption).toHaveLength(2);
});

test('a brand without favourite tickets offers none', async () => {
  const favourite = { name: 'Add to favourites' };
  await openOptions(findOrder(isAmended));
  await screen.findByRole('button', favourite);
  jest.replaceProperty(Config, 'enableFavouriteTicketsFeature', false);
  await press('Fewer options');
  await press('More options');
  expect(screen.queryByRole('button', favourite)).toBeNull();
});
