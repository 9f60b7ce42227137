import { act, screen, waitFor } from '@testing-library/react';
import { persistor } from '@/app/persistence/persistor';
import { openScreen, showElement } from '@/app/testing/openScreen';
import { orderToPay } from '@/app/testing/orderToPay';
import { signIn } from '@/app/testing/signIn';
import { startBackend } from '@/app/testing/startBackend';
import { startStore } from '@/app/testing/startStore';
import { findAlert, press, waitForScreen } from '@/app/testing/user';
import { Routes } from '@/config/routes';
import { SecuredItem, SYNC_STORE_KEYS } from '@/config/storageKeys';
import { changeoverSteps } from '@/features/changeovers/operationSteps';
import { beginChangeoverPayment } from '@/features/changeovers/payment/changeoverPurchase';
import { clearBasket } from '@/features/order/basketChanges';
import { setBasket } from '@/features/order/basketSlice';
import { getOrderState } from '@/features/order/orderSlice';
import { PlanPayment } from '@/features/payment/PlanPayment';
import { getQorbs } from '@/features/tickets/requests';
import { ServiceTime } from '@/model/ServiceTime';
import { secureStore } from '@/platform/storage/secureStore';
import { syncStore } from '@/platform/storage/syncStore';
import { dispatch, store } from '@/store/handle';
import { tellLostPayments } from './lostPayments';
import { beginPaymentAttempt, leavePaymentAttempt, markPaymentSent } from './paymentAttempt';
import { paymentTimes } from './paymentTimes';
import { settlePayment } from './settlePayment';
import { getPaymentAttempts, type PaymentMeans } from './storedAttempts';
import { UnsettledPayment } from './UnsettledPayment';

const backend = startBackend();
const PRICE = 2000;

/** The card is charged, and the app closed before anybody hears of it. */
const payForChangeover = async () => {
  const customer = await signIn('tickets@passenger.example');
  const qorb = (await getQorbs(customer.id)).find(({ canBeChangedOver }) => canBeChangedOver);
  const orderId = Number(qorb?.orderId);
  const changeover = backend.world.changeovers.draft(customer.id, PRICE, orderId);
  const ticketId = qorb?.id ?? 0;
  const draft = { id: changeover.id, orderId, customerId: customer.id, ticketId };
  dispatch(changeoverSteps.create.fulfilled({ draft, adminFee: 0, refundCalculations: [] }));
  await beginChangeoverPayment({
    changeoverId: draft.id,
    means: 'card',
    totalPrice: PRICE,
    voucherAmount: 0,
  });
  const purchase = { kind: 'changeover', id: `${changeover.id}` } as const;
  markPaymentSent(undefined, purchase);
  const [attempt] = getPaymentAttempts(purchase);
  backend.world.payments.charge(attempt?.merchantRef ?? '', PRICE, {});
  leavePaymentAttempt(purchase);
  return { changeover, orderId };
};

const HOUR_MS = 60 * 60_000;

/** The app was closed during the payment, two hours ago. */
const ageAttempts = () => {
  const stored = getPaymentAttempts().map((attempt) => ({
    ...attempt,
    sentAt: Date.now() - 2 * HOUR_MS,
  }));
  syncStore.set(SYNC_STORE_KEYS.PAYMENT_ATTEMPT, JSON.stringify(stored));
};

/** What a gateway answers to everything while a service restarts. */
const restartGateway = (status: number) => backend.faults.add({ path: /./, status });

test('a changeover whose card was charged is finished once its customer is back', async () => {
  const { changeover, orderId } = await payForChangeover();
  ageAttempts();
  restartGateway(404);
  expect(await settlePayment({ kind: 'changeover' })).toBe('unsettled');
  backend.faults.clear();
  const asked = backend.received(/hosted/);
  startStore(persistor.restore());
  await signIn('new@passenger.example');
  await showElement(<UnsettledPayment />);
  // Another customer can buy tickets meanwhile, and is told nothing.
  const order = await act(() => orderToPay());
  expect(await settlePayment()).toBe('free');
  expect(getOrderState(store.getState())).toMatchObject({ orderId: order.id, isLocked: false });
  expect(backend.received(/hosted/)).toEqual(asked);

  await signIn('tickets@passenger.example');
  await waitForScreen(Routes.TABS_NAVIGATION);
  await waitFor(() => expect(changeover.isDone).toBe(true));
  await waitFor(() => expect(getPaymentAttempts()).toEqual([]));
  await waitFor(() => {
    const held = store.getState().tickets.qorbs.filter((qorb) => Number(qorb.orderId) === orderId);
    expect(held.map(({ status }) => status)).toEqual(['replaced', 'active']);
  });
});

test('an attempt that an earlier version has stored is still settled', async () => {
  const { id, deviceToken, totalPrice } = await orderToPay();
  const attempt = { customerId: null, means: 'payPal', merchantRef: 'ref', sentAt: Date.now() };
  syncStore.set(
    SYNC_STORE_KEYS.PAYMENT_ATTEMPT,
    JSON.stringify({ ...attempt, orderId: id, totalPrice, voucherAmount: 0 }),
  );
  await secureStore.setItem(SecuredItem.PAYMENT_DEVICE_TOKEN, deviceToken);
  expect(await settlePayment()).toBe('unsettled');
  backend.world.orders.pay(id);
  await showElement(<UnsettledPayment />);
  await waitForScreen(Routes.PLAN_PAYMENT_CONFIRMATION);
  expect(getPaymentAttempts()).toEqual([]);
});

/** The app was closed during the payment, and the order has expired since. */
const leaveUnsettled = async (means: PaymentMeans, email: string) => {
  const { id: customerId } = await signIn(email);
  const { id, deviceToken, totalPrice } = await orderToPay();
  await beginPaymentAttempt(
    { kind: 'order', id, customerId, means, merchantRef: 'ref', totalPrice, voucherAmount: 0 },
    deviceToken,
  );
  markPaymentSent(undefined);
  leavePaymentAttempt();
  ageAttempts();
  dispatch(setBasket({ id, deviceToken, totalPrice, expiry: new ServiceTime('2020-01-01') }));
  return { id, totalPrice };
};

const ORDER = { method: 'GET', path: /^\/orders\/\d+$/ };

/** The back end has been failing for as long as it takes. */
const endPatience = () => jest.replaceProperty(paymentTimes, 'outage', 0);
afterEach(() => jest.restoreAllMocks());

test.each([
  ['card', 404],
  ['card', 410],
  ['payPal', 503],
] as const)('%s: a short outage (%s) costs nobody a paid ticket', async (means, status) => {
  const { id, totalPrice } = await leaveUnsettled(means, 'new@passenger.example');
  if (means === 'card') {
    backend.world.payments.charge('ref', totalPrice, {});
  } else {
    backend.world.orders.pay(id);
  }
  restartGateway(status);
  expect(await settlePayment()).toBe('unsettled');
  backend.faults.clear();
  await showElement(<UnsettledPayment />);
  await waitForScreen(Routes.PLAN_PAYMENT_CONFIRMATION);
  expect(backend.world.orders.byId(id)?.state).toBe('Complete');
});

test.each([
  ['payPal', 'fails to read the order', { ...ORDER, status: 500 }],
  ['payPal', 'has no order to show', { ...ORDER, body: {} }],
  ['card', 'does not say whether the card was charged', { path: /validate/, status: 200 }],
] as const)(
  '%s: a back end that always %s does not block the basket for good',
  async (means, _, fault) => {
    const { id } = await leaveUnsettled(means, 'new@passenger.example');
    backend.faults.add({ path: /./, drop: true });
    expect(await settlePayment()).toBe('unsettled');
    backend.faults.clear();
    backend.faults.add(fault);
    endPatience();
    expect(await settlePayment()).toBe('free');
    expect(getOrderState(store.getState())).toMatchObject({ orderId: null, isLocked: false });
    await screen.findByText(new RegExp(`^We may have taken £.* for order ${id}`));
    await press('OK');
  },
);

test('whoever was charged for an order that is never issued is told so until they have read it', async () => {
  const { id, totalPrice } = await leaveUnsettled('card', 'new@passenger.example');
  backend.world.payments.charge('ref', totalPrice, {});
  Object.assign(backend.world.orders.byId(id) ?? {}, { expiry: '2020-01-01T00:00:00' });
  await signIn('tickets@passenger.example');
  endPatience();
  expect(await settlePayment()).toBe('free');
  expect(getOrderState(store.getState()).isLocked).toBe(false);
  await showElement(<UnsettledPayment />);
  expect(screen.queryByRole('alertdialog')).toBeNull();

  await act(() => signIn('new@passenger.example'));
  const text = `We took £${(totalPrice / 100).toFixed(2)} for order ${id}, but could not issue`;
  await screen.findByText(new RegExp(`^${text}`));
  await press('OK');
  await act(async () => tellLostPayments());
  expect(screen.queryByRole('alertdialog')).toBeNull();
});

test.each([
  ['changeover', 'We took £20.00 for season ticket change 71'],
  ['railcard', 'We took £20.00 for Railcard order 71'],
] as const)(
  'whoever was charged for a %s that is refused for good is told so',
  async (kind, text) => {
    const { id: customerId } = await signIn('tickets@passenger.example');
    const purchase = { kind, id: '71', merchantRef: 'ref', totalPrice: PRICE, voucherAmount: 0 };
    const extras = { orderId: '1', tickets: [] };
    await beginPaymentAttempt({ ...purchase, customerId, means: 'card', isCharged: true, extras });
    markPaymentSent(undefined, purchase);
    leavePaymentAttempt(purchase);
    ageAttempts();
    endPatience();
    restartGateway(400);
    await showElement(<UnsettledPayment />);
    await screen.findByText(new RegExp(`^${text}`));
    expect(getPaymentAttempts()).toEqual([]);
    await press('OK');
  },
);

test('a railcard that a wallet has paid is found at the first look, though it is issued later', async () => {
  const { id: customerId } = await signIn('railcards@passenger.example');
  const { digitalRailcards } = backend.world;
  const [old] = digitalRailcards.of(customerId);
  if (!old) {
    throw new Error('The customer has no railcard.');
  }
  const railcard = digitalRailcards.renew(old, old, {}, PRICE);
  digitalRailcards.pay(railcard, PRICE);
  const purchase = { kind: 'railcard', id: `${railcard.id}` } as const;
  const payment = {
    customerId,
    means: 'googlePay',
    merchantRef: 'ref',
    totalPrice: PRICE,
  } as const;
  await beginPaymentAttempt({ ...purchase, ...payment, voucherAmount: 0, extras: {} });
  markPaymentSent(undefined, purchase);
  leavePaymentAttempt(purchase);
  ageAttempts();
  expect(await settlePayment(purchase)).toBe('paid');
});

test('a lost payment that an earlier version has stored is still told', async () => {
  const lost = { orderId: '200002', customerId: null, amount: 920, isCharged: true };
  syncStore.set(SYNC_STORE_KEYS.LOST_PAYMENTS, JSON.stringify([lost]));
  await showElement(<UnsettledPayment />);
  await screen.findByText(/^We took £9.20 for order 200002/);
  await press('OK');
  expect(syncStore.getString(SYNC_STORE_KEYS.LOST_PAYMENTS)).toBe('[]');
});

test.each([
  ['got lost', { drop: true }],
  ['needed a new sign-in', { status: 401 }],
])(
  'eVouchers whose release %s are free again after their order was given up',
  async (_how, fault) => {
    const customer = await signIn('tickets@passenger.example');
    for (const voucher of backend.world.vouchers.of(customer.id)) {
      voucher.amount = 500;
    }
    const { id } = await orderToPay();
    await openScreen(Routes.PLAN_PAYMENT, PlanPayment, {});
    await press('Pay with PayPal');
    await findAlert('PayPal');
    expect(backend.world.vouchers.heldFor(Number(id))).toBeGreaterThan(0);
    backend.faults.add({ method: 'DELETE', path: /pre-auth$/, ...fault });
    await press('Cancel');
    expect(await act(clearBasket)).toBe('done');
    backend.faults.clear();
    await showElement(<UnsettledPayment />);
    await waitFor(() => expect(backend.world.vouchers.heldFor(Number(id))).toBe(0));
  },
);
