import { cleanup, screen, waitFor } from '@testing-library/react';
import { openScreen, showElement } from '@/app/testing/openScreen';
import { signIn } from '@/app/testing/signIn';
import { startBackend } from '@/app/testing/startBackend';
import { goBack, press, user, waitForScreen } from '@/app/testing/user';
import { MenuRoutes } from '@/config/routes';
import { store } from '@/store/handle';
import { OrderHistory } from './OrderHistory';
import { getOrderHistoryOrders } from './orderHistorySelectors';
import { useOrderHistory } from './useOrderHistory';

const CLAIMS = 100003;
const backend = startBackend();

const open = async () => {
  await signIn('claims@passenger.example');
  await openScreen(MenuRoutes.ORDERS_HISTORY, OrderHistory);
};
const getBought = () => backend.world.orders.boughtBy(CLAIMS);
const getListed = () => getOrderHistoryOrders(store.getState()).map(({ id }) => id);

const waitForOrders = (count: number) => waitFor(() => expect(getListed()).toHaveLength(count));

/** The test's browser cannot scroll: a button stands for the end of the list. */
const Pages = () => {
  const { orders, loadMore, retry } = useOrderHistory();
  return (
    <button type="button" onClick={retry ?? loadMore}>
      {`${orders.length} orders${retry ? ', more unread' : ''}`}
    </button>
  );
};

test('orders are read page by page and dropped at the end', async () => {
  await signIn('claims@passenger.example');
  await showElement(<Pages />);
  await press('3 orders');
  await press('6 orders');
  await screen.findByText('7 orders');
  await press('7 orders');
  expect(getListed()).toEqual(getBought().map(({ id }) => `${id}`));
  expect(backend.received(/orders$/)).toHaveLength(3);
  cleanup();
  expect(getListed()).toEqual([]);

  await showElement(<Pages />);
  await screen.findByText('3 orders');
  backend.faults.add({ path: /orders$/, drop: true, times: 1 });
  await press('3 orders');
  await press('3 orders, more unread');
  await screen.findByText('6 orders');
});

test('a history that could not be read is not shown as an empty one', async () => {
  backend.faults.add({ path: /orders$/, drop: true, times: 1 });
  await open();
  await press('Try again');
  await waitForOrders(3);
  expect(screen.queryByText('Try again')).toBeNull();
});

test('a card leads to its order, its refund and the trains of its trip', async () => {
  await open();
  const [order] = getBought();
  const parameters = { orderId: `${order?.id}` };
  const pressFirst = async (name: string | RegExp) =>
    user.click((await screen.findAllByRole('button', { name }))[0] as HTMLElement);
  await pressFirst('Order details');
  expect(await waitForScreen(MenuRoutes.ORDER_DETAILS)).toEqual(parameters);
  await goBack();
  await pressFirst('Refund options');
  expect(await waitForScreen(MenuRoutes.REFUNDS)).toEqual(parameters);
  await goBack();
  await pressFirst(/^10:00 Tonbridge to London Terminals, arrives at 10:30/);
  await waitForScreen(MenuRoutes.ORDER_JOURNEY_DETAILS);
});
