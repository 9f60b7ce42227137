/*
 * Runs the payment screen against a simulated backend, from an open order to its confirmation,
 * using the app's own store and storage. A test typically prepares an order, opens the screen,
 * causes a fault or a change at a chosen moment, and then checks the route reached, the charges
 * made or the state of the order. The backend and the store are shared, so what a test expects
 * depends on the order it sets up first.
 */
import { act, screen, waitFor } from '@testing-library/react';
import { openScreen } from '@/app/testing/openScreen';
import { orderToPay } from '@/app/testing/orderToPay';
import { signIn } from '@/app/testing/signIn';
import { startBackend } from '@/app/testing/startBackend';
import { fillIn, findAlert, goBack, press, waitForScreen } from '@/app/testing/user';
import { Routes } from '@/config/routes';
import { SYNC_STORE_KEYS } from '@/config/storageKeys';
import { DeliveryOption } from '@/features/delivery/DeliveryOption';
import { getDeliveryOptions, putOrder } from '@/features/delivery/requests';
import { setTickets } from '@/features/order/basketSlice';
import { checkOrder } from '@/features/order/checkOrder';
import { getOrderState, lockOrder, setOrder } from '@/features/order/orderSlice';
import { getOrder } from '@/features/order/requests';
import { paymentTimes } from '@/features/paymentAttempt/paymentTimes';
import { settlePayment } from '@/features/paymentAttempt/settlePayment';
import { getPaymentAttempt } from '@/features/paymentAttempt/storedAttempts';
import { UnsettledPayment } from '@/features/paymentAttempt/UnsettledPayment';
import { syncStore } from '@/platform/storage/syncStore';
import { navigate } from '@/services/navigation';
import { logout } from '@/services/session/logout';
import { resetSessionState } from '@/services/session/sessionSlice';
import { dispatch, store } from '@/store/handle';
import { PlanPayment } from './PlanPayment';

const backend = startBackend();

/** In the tab, where the confirmation opens at once. */
const inTab = { below: [Routes.PLAN_JOURNEY_PLANNER] };
/**
 * Passes one of the three route flags. The screen fills in the other two as false, which the first
 * test checks on the confirmation.
 */
const open = () =>
  openScreen(Routes.PLAN_PAYMENT, PlanPayment, { isJourneyAlertAdded: true }, inTab);
/**
 * Puts the component that settles payments beside the screen, for the test in which the outcome
 * becomes known after the dialog has been closed.
 */
const SettledPayment = (props: Parameters<typeof PlanPayment>[0]) => (
  <>
    <UnsettledPayment />
    <PlanPayment {...props} />
  </>
);
/**
 * The pattern is tied to the start of the name, so "Pay with eVouchers £…" is not taken for this
 * button.
 */
const getPayButton = () => screen.getByRole<HTMLButtonElement>('button', { name: /^Pay £/ });
const countCharges = () => backend.world.payments.charges.length;

/**
 * `meanwhile` runs once the PayPal dialog is up and before the customer confirms in it. That is
 * the moment at which the tests below disturb a payment that has begun.
 */
const payByPayPal = async (meanwhile = async () => {}) => {
  await press('Pay with PayPal');
  await findAlert('PayPal');
  await meanwhile();
  await press('Pay');
};

test('paying with a saved card needs the code of that very card', async () => {
  await signIn('tickets@passenger.example');
  await orderToPay();
  // The provider's tokens are asked for again when they are needed.
  backend.faults.add({ path: /authorise-client$/, status: 500, times: 1 });
  await open();
  await press('Pay with eVouchers', 'checkbox');
  await waitFor(() => expect(getPayButton().disabled).toBe(true));
  await fillIn(/CVV, Everyday card/, '123');
  expect(getPayButton().disabled).toBe(false);
  // A code typed for one card does not count for another: choosing Work disables the button again
  // until Work has a code of its own.
  await press(/^Work/, 'radio');
  expect(getPayButton().disabled).toBe(true);
  await fillIn(/CVV, Work/, '456');
  await press(/^Pay £/);
  await findAlert('Your bank');
  await press('Confirm');
  expect(await waitForScreen(Routes.PLAN_PAYMENT_CONFIRMATION)).toEqual({
    isJourneyAlertAdded: true,
    isTimetableAlertSelected: false,
    isPassengerAssistAdded: false,
  });
  // Matching against an array of one also checks the number of charges: a second one would fail
  // here.
  expect(backend.world.payments.charges).toMatchObject([{ details: { cardPan: '0101' } }]);
});

test('a customer may leave while the bank asks, and answer later', async () => {
  Object.assign(paymentTimes, { underWay: 0 });
  await signIn('tickets@passenger.example');
  await orderToPay();
  await open();
  await press('Pay with eVouchers', 'checkbox');
  await fillIn(/CVV, Work/, '456');
  await press(/^Pay £/);
  await findAlert('Your bank');
  await goBack();
  // Leaving the screen does not free the order. The bank has been asked and may still agree, so
  // the attempt stays unsettled until the customer answers.
  expect(await settlePayment()).toBe('unsettled');
  await press('Confirm');
  // The charge is awaited first, because "paid" can be the answer only after the backend has taken
  // the money.
  await waitFor(() => expect(countCharges()).toBe(1));
  await waitFor(async () => expect(await settlePayment()).toBe('paid'));
  await waitForScreen(Routes.PLAN_PAYMENT_CONFIRMATION);
});

test('a customer who goes back before anything is sent has a free order', async () => {
  await signIn('tickets@passenger.example');
  await orderToPay();
  // The slow answer leaves time to go back before the payment itself is sent.
  backend.faults.add({ path: /pre-auth$/, delayMs: 200 });
  await open();
  await press(/^Pay with eVouchers £/);
  await goBack();
  await waitFor(() => expect(backend.received(/^DELETE .*pre-auth$/)).toHaveLength(2));
  // Waits 300 ms, longer than the 200 ms delay above, so that the late answer has arrived by now.
  // Checked sooner, a lock caused by that answer would go unnoticed.
  await act(() => new Promise((resolve) => setTimeout(resolve, 300)));
  expect(getOrderState(store.getState()).isLocked).toBe(false);
  expect(await settlePayment()).toBe('free');
});

test('whoever pays without eVouchers can do so while those fail', async () => {
  await signIn('new@passenger.example');
  await orderToPay();
  // Without `times` the fault lasts for the whole test, unlike the single failure in the first
  // test.
  backend.faults.add({ path: /pre-auth$/, status: 500 });
  await open();
  await payByPayPal();
  await waitForScreen(Routes.PLAN_PAYMENT_CONFIRMATION);
});

// The rows differ in `sentAt`. Without it the other tab's payment has not gone out, so the
// customer can be told that nothing was charged; with it the outcome is unknown and the text has
// to say so.
test.each([
  ['has begun to pay', undefined, /not been charged/],
  ['is paying', Date.now(), 'It looks like your connection was interrupted'],
])('nothing is charged here while another browser tab %s', async (_, sentAt, text) => {
  await orderToPay();
  await open();
  // Spreading undefined adds no key, so in the first row these fields hold no `sentAt` at all.
  const others = { means: 'card', begunAt: 1, ...(sentAt && { sentAt }) };
  await payByPayPal(async () => {
    // Keeps the rest of this tab's attempt and changes its means and start, as if another tab had
    // stored an attempt for the same order over it.
    const stored = JSON.stringify([{ ...getPaymentAttempt(), ...others }]);
    syncStore.set(SYNC_STORE_KEYS.PAYMENT_ATTEMPT, stored);
  });
  await screen.findByText(text);
  expect(countCharges()).toBe(0);
  // The other tab's record has to survive, or that tab's payment could no longer be traced.
  expect(getPaymentAttempt()).toMatchObject(others);
  expect(getOrderState(store.getState()).isLocked).toBe(false);
});

test('eVouchers pay an order whose price has fallen while their amount was edited', async () => {
  await signIn('tickets@passenger.example');
  const order = await orderToPay();
  // The screen starts with a price £1.00 too high. Setting the unchanged `order` while the amount
  // is being edited makes it fall by 100 pence.
  dispatch(setOrder({ ...order, totalPrice: order.totalPrice + 100 }));
  await open();
  await press(/Press here to make a change/);
  await act(async () => {
    dispatch(setOrder(order));
  });
  await press(/^Pay with eVouchers £/);
  await waitForScreen(Routes.PLAN_PAYMENT_CONFIRMATION);
});

test('eVouchers that were spent elsewhere meanwhile are not offered any more', async () => {
  const { id } = await signIn('tickets@passenger.example');
  await orderToPay();
  await open();
  await screen.findByText(/^Pay with eVouchers £/);
  // Emptied in the backend alone, so the screen can learn of it only by asking again.
  for (const voucher of backend.world.vouchers.of(id)) {
    voucher.amount = 0;
  }
  // Going to the basket and back gives the screen its occasion to ask for the eVouchers once more.
  await act(async () => navigate(Routes.PLAN_BASKET));
  await goBack();
  await waitFor(() => expect(getPayButton().textContent).toMatch(/^Pay £/));
});

test('tickets for which no delivery was chosen have it chosen first', async () => {
  const one = await orderToPay();
  const [trip] = backend.world.orders.byId(one.id)?.trips ?? [];
  // The backend's order gets a second trip, copied from the first under the next id. `one` was
  // read before that and `two` after it.
  if (trip) backend.world.orders.byId(one.id)?.trips.push({ ...trip, id: trip.id + 1 });
  const two = await getOrder(one.id, one.deviceToken);
  const show = (order: typeof one) => act(async () => dispatch(setOrder(order)));
  await show(two);
  await open();
  // The same trips in reverse are no change to what is delivered, so the screen has to stay.
  await show(Object.assign(two, { trips: [...two.trips].reverse() }));
  await waitForScreen(Routes.PLAN_PAYMENT);
  // A different set of trips is a change, and the delivery has to be chosen before paying.
  await show(one);
  await waitForScreen(Routes.PLAN_DELIVERY);
});

test('a payment that is sent twice, and refused the second time, has paid', async () => {
  const { id } = await orderToPay();
  await open();
  await payByPayPal(async () => {
    // The order gets paid behind the screen's back, so the payment sent next is refused. For an
    // order already paid, that must end in the confirmation and not in an error.
    backend.world.orders.pay(id);
  });
  await waitForScreen(Routes.PLAN_PAYMENT_CONFIRMATION);
});

test('a trip that a late request has added once more is taken out and not charged', async () => {
  const chosen = await orderToPay();
  await checkOrder();
  const { tickets } = store.getState().basket;
  dispatch(setTickets(tickets?.map((ticket) => ({ ...ticket, addedAt: Date.now() }))));
  const order = backend.world.orders.byId(chosen.id);
  const [trip] = order?.trips ?? [];
  // Adds a copy of the first trip to the backend's order after the app has read it, so the app's
  // own order does not contain it.
  if (trip) order?.trips.push({ ...trip, id: trip.id + 1_000_000 });
  await open();
  // Dropping the removal request makes the first try stop before any charge. Once the faults are
  // cleared, the second try can take the trip out and pay.
  backend.faults.add({ method: 'DELETE', path: /trips/, drop: true });
  await press('Pay with PayPal');
  await screen.findByText(/not been charged/);
  backend.faults.clear();
  await press('OK');
  await payByPayPal();
  await waitForScreen(Routes.PLAN_PAYMENT_CONFIRMATION);
  // `order` is the backend's own record, so this shows that the copy has gone and the chosen trip
  // is left.
  expect(order?.trips).toEqual([trip]);
});

test('a price that has changed is shown and not charged', async () => {
  const order = await orderToPay();
  // The app now believes the order to be £1.00 cheaper than the backend does, which has to be
  // noticed before the charge.
  dispatch(setOrder({ ...order, totalPrice: order.totalPrice - 100 }));
  await open();
  await press('Pay with PayPal');
  await findAlert(/^The price of your order has changed/);
  await press('OK');
  // After the notice the button carries the backend's price in pounds: a total of 1250 pence would
  // read "Pay £12.50".
  expect(getPayButton().textContent).toBe(`Pay £${(order.totalPrice / 100).toFixed(2)}`);
  await payByPayPal();
  await waitForScreen(Routes.PLAN_PAYMENT_CONFIRMATION);
  expect(countCharges()).toBe(1);
});

test('a guest who signs in at the payment finds the tickets in the account', async () => {
  const order = await orderToPay();
  const { id: orderId, deviceToken, trips } = order;
  const { result } = await getDeliveryOptions(orderId, deviceToken);
  // The delivery and the passenger's details are saved while the customer is still a guest, so
  // signing in has a complete order to take over.
  await putOrder({
    orderId,
    deviceToken,
    trips,
    option: new DeliveryOption(result?.[0]),
    passengerPhotocard: {
      title: 'Ms',
      firstNames: 'Gina',
      surname: 'Guest',
      addressLine1: '1 Station Road',
      addressLine2: '',
      addressLine3: '',
      town: 'Ashford',
      county: '',
      postCode: 'TN23 1PP',
      isOver16: true,
      photocardNumber: 'ABC1234',
    },
  });
  await open();
  const { id } = await signIn('new@passenger.example');
  // The order is the customer's before anything is pressed.
  await waitFor(() => expect(backend.world.orders.byId(orderId)?.customerId).toBe(id));
  await payByPayPal();
  await waitForScreen(Routes.PLAN_PAYMENT_CONFIRMATION);
  expect(backend.world.orders.boughtBy(id)).toHaveLength(1);
});

test('whoever pays for an expired order is told so, and finds the basket empty', async () => {
  const { id } = await orderToPay();
  await open();
  // Expiry is set after the screen has opened, so it is the press that finds out and not the
  // arrival.
  Object.assign(backend.world.orders.byId(id) ?? {}, { expiry: '2020-01-01T00:00:00' });
  await press('Pay with PayPal');
  await findAlert('Unfortunately your basket has expired');
  await press('OK');
  await waitForScreen(Routes.PLAN_JOURNEY_PLANNER);
  expect(getOrderState(store.getState())).toMatchObject({ orderId: null, isLocked: false });
});

test('a payment goes on after the sign-in has expired', async () => {
  await signIn('new@passenger.example');
  const { id } = await orderToPay();
  await open();
  await payByPayPal(() =>
    act(async () => {
      // The sign-in ends between choosing PayPal and confirming it, when the payment has already
      // begun.
      dispatch(resetSessionState({ isRefreshTokenExpired: true }));
    }),
  );
  await waitForScreen(Routes.PLAN_PAYMENT_CONFIRMATION);
  // A paid order is no longer the open one: `orderId` is cleared and the order is kept as
  // `paidOrder`.
  expect(getOrderState(store.getState())).toMatchObject({ orderId: null, paidOrder: { id } });
});

/**
 * Ends the session as an expired refresh token does. Unlike a logout, this leaves the order
 * waiting on the screen for the same customer to sign in again.
 */
const expireSignIn = () =>
  act(async () => {
    dispatch(resetSessionState({ isRefreshTokenExpired: true }));
  });

test('an order waits for the customer whose sign-in has expired', async () => {
  await signIn('new@passenger.example');
  await orderToPay();
  await open();
  await expireSignIn();
  await signIn('new@passenger.example');
  await payByPayPal();
  await waitForScreen(Routes.PLAN_PAYMENT_CONFIRMATION);
});

test.each([
  ['somebody else signs in', () => signIn('claims@passenger.example')],
  ['the customer signs out', () => act(async () => dispatch(logout()))],
])('an unsettled payment is shown to nobody else when %s', async (_when, leave) => {
  await signIn('new@passenger.example');
  const { id } = await orderToPay();
  await open();
  act(() => {
    // Locks the order directly, which stands for a payment whose outcome is not known yet.
    dispatch(lockOrder());
  });
  await expireSignIn();
  await signIn('new@passenger.example');
  // Shows that the same customer gets the amount back. Without this step, a screen that had
  // already been left would satisfy the next wait too.
  expect(getPayButton().textContent).toMatch(/£\d/);
  await leave();
  await waitForScreen(Routes.PLAN_JOURNEY_PLANNER);
  // The order is hidden but not dropped, since its payment still has to be settled.
  expect(getOrderState(store.getState()).orderId).toBe(id);
});

test('an order that takes too long is confirmed while the customer does something else', async () => {
  // Short times make the payment overdue, and the settlement repeat, soon enough for a test.
  Object.assign(paymentTimes, { overdue: 200, settlement: 50 });
  await orderToPay();
  await openScreen(Routes.PLAN_PAYMENT, SettledPayment, undefined, inTab);
  // Requests that read orders are dropped from here on. The charge can go through, but the screen
  // cannot learn of it and has to call the outcome unknown.
  await payByPayPal(async () =>
    backend.faults.add({ method: 'GET', path: /^\/orders/, drop: true }),
  );
  await screen.findByText('It looks like your connection was interrupted');
  await press('Close');
  // The connection returns only after the dialog has been closed, so the confirmation has to come
  // from settling in the background.
  backend.faults.clear();
  await waitForScreen(Routes.PLAN_PAYMENT_CONFIRMATION);
  // Asking again what became of a payment must not pay a second time.
  expect(countCharges()).toBe(1);
});
