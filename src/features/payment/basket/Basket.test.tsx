import { act, screen, waitFor } from '@testing-library/react';
import { openScreen } from '@/app/testing/openScreen';
import { orderJourney } from '@/app/testing/orderJourney';
import { startBackend } from '@/app/testing/startBackend';
import { startStore } from '@/app/testing/startStore';
import { findAlert, goBack, press, waitForScreen } from '@/app/testing/user';
import { Routes } from '@/config/routes';
import { getOrderState } from '@/features/order/orderSlice';
import { beginPaymentAttempt, endPaymentAttempt } from '@/features/paymentAttempt/paymentAttempt';
import { BasketButton } from '@/features/planner/BasketButton';
import { store } from '@/store/handle';
import type { Fault } from '../../../../backend/faults';
import { Basket } from './Basket';

const backend = startBackend();

const { PLAN_JOURNEY_PLANNER, PLAN_RESULTS, PLAN_DELIVERY, PLAN_BASKET } = Routes;

const openBasket = (...below: Routes[]) =>
  openScreen(PLAN_BASKET, Basket, undefined, { below: [PLAN_JOURNEY_PLANNER, ...below] });

const getBins = () => screen.queryAllByRole('button', { name: /^Remove/ });

const removeSingle = async () => {
  await press(/^Remove single ticket from Tonbridge to London Terminals/);
  await press('Yes, clear');
};

const TRIP = { method: 'DELETE', path: /trips\/\d+$/ };
const READ = { method: 'GET', path: /^\/orders\/\d+$/ };
const failed = /error when removing a trip/;

interface Outcome {
  readonly left: number;
  readonly shown: number;
  readonly alert?: RegExp;
}

test.each<[string, Fault[], Outcome]>([
  ['works', [], { left: 1, shown: 1 }],
  ['is refused', [{ ...TRIP, status: 400 }], { left: 2, shown: 2, alert: failed }],
  ['is not answered', [{ ...TRIP, loseAnswer: true }], { left: 1, shown: 1 }],
  ['is read at the second try', [{ ...READ, status: 500, times: 1 }], { left: 1, shown: 1 }],
  [
    'cannot be read',
    [{ ...READ, drop: true }],
    { left: 1, shown: 2, alert: /ticket has been removed/ },
  ],
  [
    'has no connection',
    [TRIP, READ].map((request) => ({ ...request, drop: true })),
    { left: 2, shown: 2, alert: failed },
  ],
])('the removal of one of two trips %s', async (_, faults, { left, shown, alert }) => {
  await orderJourney();
  const { id } = await orderJourney({ ticket: 'SDR', isReturn: true });
  await openBasket();
  await waitFor(() => expect(backend.received(`GET /orders/${id}`)).toHaveLength(1));
  for (const fault of faults) {
    backend.faults.add(fault);
  }
  await removeSingle();
  if (alert) {
    expect((await findAlert('Error')).textContent).toMatch(alert);
    await press('OK');
  }
  const order = backend.world.orders.byId(id);
  await waitFor(() => {
    expect(order?.trips).toHaveLength(left);
    expect(screen.queryByLabelText('Loading')).toBeNull();
    expect(getBins()).toHaveLength(shown);
  });

  backend.faults.clear();
  if (shown === 2) {
    await removeSingle();
    await waitFor(() => {
      expect(screen.queryByLabelText('Loading')).toBeNull();
      expect(getBins()).toHaveLength(1);
    });
  }
});

test.each([
  ['removing the last trip', removeSingle, PLAN_DELIVERY, PLAN_JOURNEY_PLANNER],
  [
    'clearing the basket',
    async () => {
      await press('Tap to clear basket');
      await press('Yes, clear');
    },
    PLAN_RESULTS,
    PLAN_RESULTS,
  ],
])('%s deletes the order, even if the back end fails', async (_, empty, below, back) => {
  const { id } = await orderJourney();
  await openBasket(below);
  backend.faults.add({ method: 'DELETE', path: `/orders/${id}`, status: 500 });
  await empty();
  await screen.findByText('Your basket is empty');
  expect(getOrderState(store.getState()).orderId).toBeNull();
  await waitFor(() => expect(backend.received(`DELETE /orders/${id}`)).toHaveLength(1));
  await goBack();
  await waitForScreen(back);
});

test('the button in the header leads back to the basket that is already open', async () => {
  await orderJourney();
  const below = [PLAN_JOURNEY_PLANNER, PLAN_BASKET];
  await openScreen(PLAN_DELIVERY, BasketButton, undefined, { below });
  await press('View your basket', 'link');
  await waitForScreen(PLAN_BASKET);
  await goBack();
  await waitForScreen(PLAN_JOURNEY_PLANNER);
});

test('an order whose payment is unsettled is shown, but cannot be changed', async () => {
  const { id, deviceToken, totalPrice } = await orderJourney();
  const attempt = {
    kind: 'order',
    id,
    customerId: null,
    means: 'card',
    merchantRef: 'ref',
  } as const;
  await act(() => beginPaymentAttempt({ ...attempt, totalPrice, voucherAmount: 0 }, deviceToken));
  await openBasket();
  await screen.findByText(/^We are still checking a payment for this order/);
  expect(getBins()).toHaveLength(0);
  expect(screen.queryByRole('button', { name: 'Tap to clear basket' })).toBeNull();

  act(() => endPaymentAttempt());
  await waitFor(() => expect(getBins()).toHaveLength(1));
});

test('after a restart the basket asks the back end what the order holds', async () => {
  const { id: orderId, deviceToken } = await orderJourney();
  startStore({ order: { orderId, deviceToken }, basket: { orderId, deviceToken } });
  backend.faults.add({ ...READ, drop: true, times: 1 });
  await openBasket();
  await press('Try again');
  await waitFor(() => expect(getBins()).toHaveLength(1));
  await press(/^Proceed to checkout/);
  expect(await waitForScreen(PLAN_DELIVERY)).toEqual({ orderId, deviceToken });
});
