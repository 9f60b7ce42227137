import { act, waitFor } from '@testing-library/react';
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
import { getOrderState } from '@/features/order/orderSlice';
import { PlanPayment } from '@/features/payment/PlanPayment';
import { clearBasket } from '@/features/payment/summary/basketChanges';
import { getQorbs } from '@/features/tickets/requests';
import { secureStore } from '@/platform/storage/secureStore';
import { syncStore } from '@/platform/storage/syncStore';
import { dispatch, store } from '@/store/handle';
import { getPaymentAttempts, leavePaymentAttempt, markPaymentSent } from './paymentAttempt';
import { settlePayment } from './settlePayment';
import { UnsettledPayment } from './UnsettledPayment';

const backend = startBackend();
const PRICE = 2000;

/** The card is charged, and the app closed before anybody hears of it. */
const payForChangeover = async () => {
  const customer = await signIn('tickets@passenger.example');
  const qorb = (await getQorbs(customer.id)).find(({ canBeChangedOver }) => canBeChangedOver);
  const orderId = Number(qorb?.orderId);
  const changeover = backend.world.changeovers.draft(customer.id, PRICE, orderId);
  const draft = { id: changeover.id, orderId, customerId: customer.id };
  dispatch(changeoverSteps.create.fulfilled({ draft, adminFee: 0, refundCalculations: [] }));
  await beginChangeoverPayment({ means: 'card', totalPrice: PRICE, voucherAmount: 0 });
  const purchase = { kind: 'changeover', id: `${changeover.id}` } as const;
  markPaymentSent(undefined, purchase);
  const [attempt] = getPaymentAttempts(purchase);
  backend.world.payments.charge(attempt?.merchantRef ?? '', PRICE, {});
  leavePaymentAttempt(purchase);
  return { changeover, orderId };
};

test('a changeover whose card was charged is finished once its customer is back', async () => {
  const { changeover, orderId } = await payForChangeover();
  startStore(persistor.restore());
  await signIn('new@passenger.example');
  await showElement(<UnsettledPayment />);
  // Another customer can buy tickets meanwhile, and is told nothing.
  const order = await act(() => orderToPay());
  expect(await settlePayment()).toBe('free');
  expect(getOrderState(store.getState())).toMatchObject({ orderId: order.id, isLocked: false });
  expect(backend.received(/hosted/)).toEqual([]);

  await signIn('tickets@passenger.example');
  await waitForScreen(Routes.TABS_NAVIGATION);
  await waitFor(() => expect(changeover.isDone).toBe(true));
  await waitFor(() => expect(getPaymentAttempts()).toEqual([]));
  await waitFor(() => {
    const held = store.getState().tickets.qorbs.filter((qorb) => qorb.orderId === `${orderId}`);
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

test('eVouchers whose release got lost are free again after their order was given up', async () => {
  const customer = await signIn('tickets@passenger.example');
  for (const voucher of backend.world.vouchers.of(customer.id)) {
    voucher.amount = 500;
  }
  const { id } = await orderToPay();
  await openScreen(Routes.PLAN_PAYMENT, PlanPayment, {});
  await press('Pay with PayPal');
  await findAlert('PayPal');
  expect(backend.world.vouchers.heldFor(Number(id))).toBeGreaterThan(0);
  backend.faults.add({ method: 'DELETE', path: /pre-auth$/, drop: true });
  await press('Cancel');
  expect(await act(clearBasket)).toBe('done');
  backend.faults.clear();
  await showElement(<UnsettledPayment />);
  await waitFor(() => expect(backend.world.vouchers.heldFor(Number(id))).toBe(0));
});
