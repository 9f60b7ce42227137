import { orderToPay } from '@/app/testing/orderToPay';
import { startBackend } from '@/app/testing/startBackend';
import { NativeEvents } from '@/config/nfc';
import { PaymentValidation } from '@/config/payments';
import { validateFailedCard } from '@/features/paymentAttempt/cardCharge';
import { beginPaymentAttempt, leavePaymentAttempt } from '@/features/paymentAttempt/paymentAttempt';
import { paymentTimes } from '@/features/paymentAttempt/paymentTimes';
import { settlePayment } from '@/features/paymentAttempt/settlePayment';
import { isPaymentUnsettled, openOrder } from '@/features/paymentAttempt/storedAttempts';
import * as provider from '@/platform/payments/pay360';
import type { CardFormValues } from './cardFormValues';
import { sendCard } from './sendCard';

const backend = startBackend();
const { NO_PAYMENT, PAYMENT_EXISTS } = PaymentValidation;
const merchantRef = 'reference';
const sleep = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

beforeEach(() => {
  Object.assign(paymentTimes, {
    orderRead: 20,
    chargeLook: 50,
    underWay: 300,
    cardVerdict: 60_000,
  });
});

/** Returns what tells the provider's verdict. */
const sendNewCard = async () => {
  const { id, deviceToken, totalPrice } = await orderToPay();
  const subscribe = jest.spyOn(provider, 'subscribeToPay360');
  await beginPaymentAttempt(
    {
      ...openOrder,
      id,
      customerId: null,
      means: 'card',
      merchantRef,
      totalPrice,
      voucherAmount: 0,
    },
    deviceToken,
  );
  const pay360 = { payGuest: () => {}, payCardToken: () => {} };
  const tokens = { guestToken: 'token', customerToken: '' };
  const form = { cardNumber: '4000000000000606' } as CardFormValues;
  await sendCard({ form }, { purchase: openOrder, amount: totalPrice }, { pay360, ...tokens });
  const [tell] = subscribe.mock.calls[0] ?? [];
  return {
    card: { kind: 'order', id, merchantRef, deviceToken } as const,
    charge: () => backend.world.payments.charge(merchantRef, totalPrice, {}),
    succeed: () => tell?.({ name: NativeEvents.ON_PAYMENT_SUCCESS, success: true, merchantRef }),
    fail: (details: object) =>
      tell?.({ name: NativeEvents.ON_PAYMENT_SUCCESS, success: false, ...details }),
  };
};

test.each([
  [
    'the bank has declined',
    { merchantRef, error: 'Cannot be completed. Declined by upstream processor' },
    true,
  ],
  ['the customer has cancelled', { error: 'User cancelled 3DS process' }, true],
  ['the connection was lost', { merchantRef, error: 'Network Error' }, false],
  ['the provider gives no reason', {}, false],
])(
  'when %s, "not charged" is believed at once or a while after the failure',
  async (_why, details, isDecided) => {
    const { card, fail } = await sendNewCard();
    // The bank has asked the customer meanwhile.
    await sleep(paymentTimes.underWay);
    const failedAt = Date.now();
    fail(details);
    const { signal } = new AbortController();
    expect(await validateFailedCard(card, signal)).toEqual({ status: NO_PAYMENT });
    const asked = backend.received(/validate/).length;
    expect(isDecided ? asked === 1 : Date.now() - failedAt >= paymentTimes.underWay).toBe(true);
    expect(isPaymentUnsettled()).toBe(false);
  },
);

test('a charge that arrives after the failure is found', async () => {
  const { card, fail } = await sendNewCard();
  fail({ error: 'Network Error' });
  setTimeout(() => backend.world.payments.charge(merchantRef, 2000, {}), 100);
  const { signal } = new AbortController();
  expect(await validateFailedCard(card, signal)).toEqual({ status: PAYMENT_EXISTS });
  expect(isPaymentUnsettled()).toBe(true);
});

test('a charge of which the provider tells after everybody has given up still brings the ticket', async () => {
  const { charge, succeed } = await sendNewCard();
  leavePaymentAttempt();
  Object.assign(paymentTimes, { cardVerdict: 0 });
  expect(await settlePayment()).toBe('free');
  charge();
  succeed();
  expect(await settlePayment()).toBe('paid');
});
