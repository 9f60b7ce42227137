import { act, screen, waitFor, within } from '@testing-library/react';
import { openScreen } from '@/app/testing/openScreen';
import { signIn } from '@/app/testing/signIn';
import { startBackend } from '@/app/testing/startBackend';
import { startStore } from '@/app/testing/startStore';
import { findAlert, press, user, waitForScreen } from '@/app/testing/user';
import { MenuRoutes } from '@/config/routes';
import { navigationReference } from '@/services/navigation';
import type { FeatureFlags } from '@/services/settings/featureFlags';
import { store } from '@/store/handle';
import { Refunds } from './Refunds';
import { ItsoRefundsFailure } from './season/ItsoRefundsFailure';
import { ItsoRefundsSuccess } from './season/ItsoRefundsSuccess';

const backend = startBackend();

/** Opens the refund of the latest purchase with a ticket type, as `prepare` has left it. */
const openRefund = async (
  code: string,
  prepare?: (order: Bought) => void,
  flags?: Partial<FeatureFlags>,
) => {
  startStore({}, flags);
  const isSeason = code === 'PSS';
  const { id } = await signIn(`${isSeason ? 'tickets' : 'claims'}@passenger.example`);
  const order = findBought(id, code);
  prepare?.(order);
  await openScreen(
    MenuRoutes.REFUNDS,
    Refunds,
    { orderId: String(order.id) },
    {
      below: [MenuRoutes.ORDERS_HISTORY],
      screens: {
        [MenuRoutes.ITSO_REFUNDS_SUCCESS]: ItsoRefundsSuccess,
        [MenuRoutes.ITSO_REFUNDS_FAILURE]: ItsoRefundsFailure,
      },
    },
  );
  return order;
};

const findBought = (customerId: number, code: string) => {
  const order = backend.world.orders
    .boughtBy(customerId)
    .find(({ trips }) => trips[0]?.fares[0]?.offer.kind.code === code);
  if (!order) {
    throw new Error(`No "${code}" was bought.`);
  }
  return order;
};
type Bought = ReturnType<typeof findBought>;

const chooseReason = async (name: string) => {
  await user.click(await screen.findByTestId('REFUND_DAY_SELECT_REASON'));
  await press(name, 'radio');
};

const applyForDayTickets = async () => {
  await chooseReason('I have not used my tickets');
  await screen.findByText('Please select one or more tickets to refund.');
  for (const box of screen.getAllByRole('checkbox')) {
    await user.click(box);
  }
  await press('Apply for refund');
};

test('day tickets are refunded to a card and eVouchers', async () => {
  await openRefund('SDR');
  await applyForDayTickets();
  const sheet = within(await screen.findByTestId('DAY_CONFIRMATION_MODAL_INFO'));
  const amounts = ['VOUCHERS', 'CARD'].map((name) =>
    Number(sheet.getByTestId(`REFUNDS_DAY_SUMMARY_${name}_AMOUNT`).textContent?.slice(1)),
  );
  const total = sheet.getByTestId('REFUNDS_DAY_SUMMARY_TOTAL').textContent;
  expect(`£${amounts.reduce((sum, amount) => sum + amount, 0).toFixed(2)}`).toBe(total);
  await press('Confirm');
  await screen.findByText('Refund successful!');
  await press('Close');
  await waitForScreen(MenuRoutes.ORDERS_HISTORY);
  expect(store.getState().refunds.details.order).toBeNull();
});

test('after a refused refund the next try begins with new figures', async () => {
  const order = await openRefund('SDR');
  await applyForDayTickets();
  const [payment] = order.payments.hostedCards ?? [];
  Object.assign(payment as object, { refunded: 100 });
  await press('Confirm');
  await screen.findByText('Refund failed!');
  await press('Close');
  await applyForDayTickets();
  await press('Confirm');
  await screen.findByText('Refund successful!');
});

test('after an expired sign-in the refund is still to be confirmed', async () => {
  await openRefund('PSS');
  await user.click(await screen.findByRole('checkbox'));
  await press('Apply for refund');
  backend.world.tokens.expireSignIns();
  await press('Confirm');
  await findAlert('Please log in again');
  await waitFor(() => expect(screen.queryByRole('button', { name: 'Confirm' })).toBeNull());
  await press('Log in');
  await signIn('tickets@passenger.example');
  await act(async () => navigationReference.goBack());
  await press('Apply for refund');
  await press('Confirm');
  await waitForScreen(MenuRoutes.ITSO_REFUNDS_SUCCESS);
});

test('a lost answer is looked up before the season can be asked for again', async () => {
  await openRefund('PSS');
  await user.click(await screen.findByRole('checkbox'));
  await press('Apply for refund');
  backend.faults.add({ method: 'GET', path: /refund\/details$/, drop: true, times: 1 });
  backend.faults.add({ method: 'POST', path: /^\/refunds/, loseAnswer: true });
  await press('Confirm');
  await screen.findByText('We do not know yet whether your refund was accepted');
  expect(screen.queryByRole('button', { name: 'Confirm' })).toBeNull();
  await press('Check again');
  await waitForScreen(MenuRoutes.ITSO_REFUNDS_SUCCESS);
  expect(backend.received(/^POST \/refunds/)).toHaveLength(1);
  // The ticket was chosen once, although the order has changed since.
  expect(Object.values(store.getState().refunds.request.selectedTicketsByFares)).toMatchObject([
    { tickets: [{ refunded: false }] },
  ]);
  await press('Close');
  await waitForScreen(MenuRoutes.ORDERS_HISTORY);
});

test('a refused season refund ends on its own screen', async () => {
  await openRefund('PSS');
  await user.click(await screen.findByRole('checkbox'));
  await press('Apply for refund');
  backend.faults.add({ method: 'POST', path: /^\/refunds/, status: 400 });
  await press('Confirm');
  await screen.findByText('Unfortunately, your refund could not be processed');
  await press('Return to My order');
  await waitForScreen(MenuRoutes.ORDERS_HISTORY);
});

test('details that cannot be loaded can be asked for again', async () => {
  backend.faults.add({ path: /refund\/details$/, status: 500, times: 1 });
  await openRefund('SDR');
  await screen.findByText('Something went wrong');
  await press('Try again');
  await screen.findByTestId('REFUND_DAY_SELECT_REASON');
});

test.each(['SDR', 'PSS'])('a locked order with "%s" cannot be applied for', async (code) => {
  await openRefund(code, (order) => {
    order.isRefundsLocked = true;
  });
  await screen.findByTestId('REFUNDS_LOCKED_REFUNDS');
  if (code === 'SDR') {
    await chooseReason('I have not used my tickets');
    await screen.findByTestId('REFUNDS_DAY_FARES_LIST');
  } else {
    await screen.findByText('Total to be refunded');
  }
  expect(screen.queryByText('Apply for refund')).toBeNull();
});

const payWith = (method: keyof Bought['payments']) => (order: Bought) => {
  order.payments = { [method]: [{ id: '1', amount: 5000 }] };
};

test.each([
  ['SDR', payWith('amazonPay'), {}],
  ['SDR', undefined, { enableETicketRefunds: false }],
  ['PSS', payWith('amazonPay'), {}],
  ['PSS', undefined, { enableItsoSeasonRefunds: false }],
])('"%s" may not be refundable online', async (code, prepare, flags) => {
  await openRefund(code, prepare, flags);
  await screen.findByTestId('REFUNDS_INVALID_REASON');
  expect(screen.queryByTestId('REFUND_DAY_SELECT_REASON')).toBeNull();
  expect(screen.queryByText('Total to be refunded')).toBeNull();
});

test('several season tickets on a smartcard are chosen one by one', async () => {
  await openRefund('PSS', (order) => {
    const [fare] = order.trips[0]?.fares ?? [];
    const [ticket] = fare?.tickets ?? [];
    if (fare && ticket) {
      fare.tickets.push({ ...ticket, id: ticket.id + 90_000 });
    }
  });
  await screen.findByText('Please select one or more tickets to refund.');
  const [ticket, other] = screen.getAllByRole('checkbox');
  await user.click(ticket as HTMLElement);
  const [breakdown] = screen.getAllByText('Show refund breakdown');
  await user.click(breakdown as HTMLElement);
  await screen.findByText('Value available for refund');
  const agreement = screen.getAllByRole('checkbox').find((box) => ![ticket, other].includes(box));
  await user.click(agreement as HTMLElement);
  await press('Apply for refund');
  await press('Confirm');
  await waitForScreen(MenuRoutes.ITSO_REFUNDS_SUCCESS);
  expect(backend.received(/^POST \/refunds/)[0]?.body).toMatchObject({ tickets: [{}] });
});
