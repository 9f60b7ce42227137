import { orderToPay } from '@/app/testing/orderToPay';
import { startBackend } from '@/app/testing/startBackend';
import { SYNC_STORE_KEYS } from '@/config/storageKeys';
import { syncStore } from '@/platform/storage/syncStore';
import { store } from '@/store/handle';
import { beginPaymentAttempt, leavePaymentAttempt } from './paymentAttempt';
import { settlePayment } from './settlePayment';
import { getPaymentAttempt, storeAttempt } from './storedAttempts';

startBackend();

const payment = {
  kind: 'order',
  customerId: null,
  means: 'payPal',
  merchantRef: 'ref',
  voucherAmount: 0,
} as const;

test.each([
  ['ended', []],
  ['replaced', [{ begunAt: 1 }]],
])(
  'a payment that another browser tab has %s leaves the order free here',
  async (_how, changes) => {
    const { id, deviceToken, totalPrice } = await orderToPay();
    await beginPaymentAttempt({ ...payment, id, totalPrice }, deviceToken);
    const stored = changes.map((change) => ({ ...getPaymentAttempt(), ...change }));
    syncStore.set(SYNC_STORE_KEYS.PAYMENT_ATTEMPT, JSON.stringify(stored));
    leavePaymentAttempt();
    expect(store.getState().order.isLocked).toBe(false);
  },
);

test.each([
  ['that another browser tab has just begun goes on', 0, 'unsettled'],
  ['during which the app was closed is over', 3_600_000, 'free'],
])('a payment %s', async (_how, age, settlement) => {
  const { id, totalPrice } = await orderToPay();
  storeAttempt({ ...payment, id, totalPrice, begunAt: Date.now() - age });
  expect(await settlePayment()).toBe(settlement);
  expect(getPaymentAttempt() === undefined).toBe(settlement === 'free');
});
