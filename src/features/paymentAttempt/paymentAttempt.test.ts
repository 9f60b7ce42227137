import { orderToPay } from '@/app/testing/orderToPay';
import { startBackend } from '@/app/testing/startBackend';
import { SYNC_STORE_KEYS } from '@/config/storageKeys';
import { syncStore } from '@/platform/storage/syncStore';
import { store } from '@/store/handle';
import { beginPaymentAttempt, leavePaymentAttempt } from './paymentAttempt';
import { getPaymentAttempt } from './storedAttempts';

startBackend();

test.each([
  ['ended', []],
  ['replaced', [{ begunAt: 1 }]],
])(
  'a payment that another browser tab has %s leaves the order free here',
  async (_how, changes) => {
    const { id, deviceToken, totalPrice } = await orderToPay();
    await beginPaymentAttempt(
      {
        kind: 'order',
        id,
        customerId: null,
        means: 'payPal',
        merchantRef: 'ref',
        totalPrice,
        voucherAmount: 0,
      },
      deviceToken,
    );
    const stored = changes.map((change) => ({ ...getPaymentAttempt(), ...change }));
    syncStore.set(SYNC_STORE_KEYS.PAYMENT_ATTEMPT, JSON.stringify(stored));
    leavePaymentAttempt();
    expect(store.getState().order.isLocked).toBe(false);
  },
);
