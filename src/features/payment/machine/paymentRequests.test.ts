import { orderToPay } from '@/app/testing/orderToPay';
import { signIn } from '@/app/testing/signIn';
import { startBackend } from '@/app/testing/startBackend';
import { PaymentMethods, PaymentValidation } from '@/config/payments';
import { getOrder } from '@/features/order/requests';
import { getVoucherHolds, releaseAbandonedVouchers } from '@/features/paymentAttempt/voucherHolds';
import type { Order } from '@/model/order/Order';
import { secureStore } from '@/platform/storage/secureStore';
import { resetSessionState } from '@/services/session/sessionSlice';
import { dispatch } from '@/store/handle';
import { getVouchers } from '../saved/savedMeans';
import { releaseHeldVouchers } from '../vouchers/heldVouchers';
import {
  deletePreAuthVouchers,
  preVouchers,
  putPreAuthVouchers,
} from '../vouchers/preAuthVouchers';
import {
  postNativeCheckout,
  postOrderAuth,
  postPaymentFulfil,
  postPaymentValidate,
} from './paymentRequests';

const CUSTOMER = 100002;
const merchantRef = 'reference/1';
const backend = startBackend();

let order: Order;
const reference = () => ({ merchantRef, orderId: order.id, deviceToken: order.deviceToken });
const readOrder = () => getOrder(order.id, order.deviceToken);
const choose = async (amount: number) => ({
  amount,
  enabled: true,
  items: await getVouchers(CUSTOMER),
});
const getBalances = async () => (await getVouchers(CUSTOMER)).map(({ amount }) => amount);

beforeEach(async () => {
  await signIn('tickets@passenger.example');
  order = await orderToPay();
});

test('a charged card is found and its order issued, even after the order has expired', async () => {
  expect(await postPaymentValidate(reference())).toEqual({ status: PaymentValidation.NO_PAYMENT });
  await expect(postPaymentFulfil(reference())).rejects.toMatchObject({ status: 400 });

  backend.world.payments.charge(merchantRef, order.totalPrice, {});
  backend.world.clock.shift(40 * 60_000);
  expect(await postPaymentValidate(reference())).toEqual({
    status: PaymentValidation.PAYMENT_EXISTS,
  });
  await postPaymentFulfil(reference());
  await postPaymentFulfil(reference());
  expect((await readOrder()).isPaid()).toBe(false);
  expect((await readOrder()).isPaid()).toBe(true);
});

test.each([
  ['no answer', { drop: true }, { status: PaymentValidation.ERROR_TIMEOUT }],
  ['another success', { status: 200 }, { status: PaymentValidation.ERROR }],
  [
    'errors beside its status',
    { status: 201, body: { errors: [{ code: 1 }] } },
    { status: PaymentValidation.PAYMENT_EXISTS },
  ],
])('the check for a payment with %s', async (_answer, fault, result) => {
  backend.faults.add({ path: /^\/payments\/validate/, ...fault });
  expect(await postPaymentValidate(reference())).toEqual(result);
});

test('refused checks and wrong confirmations reject', async () => {
  backend.faults.add({ path: /^\/payments\/validate/, status: 500 });
  backend.faults.add({ path: /^\/payments\/fulfil/, status: 204 });
  await expect(postPaymentValidate(reference())).rejects.toMatchObject({ status: 500 });
  await expect(postPaymentFulfil(reference())).rejects.toThrow('Wrong status');
});

const checkOut = () =>
  postNativeCheckout({
    ...reference(),
    amount: order.totalPrice,
    nonce: 'nonce',
    deviceData: { id: 1 },
    paymentMethod: PaymentMethods.APPLE_PAY,
  });
const payByVouchers = async () =>
  postOrderAuth({
    ...reference(),
    amount: order.totalPrice,
    vouchers: await getVouchers(CUSTOMER),
  });

describe.each([
  ['a wallet', checkOut],
  ['eVouchers', payByVouchers],
])('paying with %s', (_means, pay) => {
  test.each([
    ['approve', undefined, true],
    ['refuse', expect.not.objectContaining({ name: 'UnknownPaymentOutcome' }), false],
    ['chargeSilently', { name: 'UnknownPaymentOutcome' }, true],
    ['chargeAndFail', { name: 'UnknownPaymentOutcome' }, true],
  ])('that ends with "%s"', async (outcome, failure, isPaid) => {
    await backend.control('next-payment', { outcome });
    const payment = pay();
    await (failure ? expect(payment).rejects.toMatchObject(failure) : payment);
    expect((await readOrder()).isPaid()).toBe(isPaid);
  });
});

test('eVouchers for a part stay held until they are released or spent', async () => {
  const rest = order.totalPrice - 600;
  const before = await getBalances();
  expect(
    await preVouchers(order.totalPrice, order.deviceToken, await choose(600), order.id),
  ).toEqual({ amount: rest, nativePaymentAmount: (rest / 100).toFixed(2) });
  expect(backend.world.vouchers.heldFor(Number(order.id))).toBe(600);
  expect(await getBalances()).toEqual(before);

  backend.world.payments.charge(merchantRef, rest, {});
  await postPaymentFulfil(reference());
  await readOrder();
  const { payments } = await readOrder();
  expect(payments).toMatchObject({ hostedCards: [{ amount: rest }], warrants: [{ amount: 600 }] });
  expect(await getBalances()).toEqual([1150, 20000]);

  // An app that was closed meanwhile remembers the hold, and must not ask for what was spent.
  await releaseAbandonedVouchers();
  expect(backend.received(/^DELETE .*pre-auth$/)).toHaveLength(1);
  expect(await getVoucherHolds()).toEqual([]);
  await expect(deletePreAuthVouchers(reference())).rejects.toThrow('unspecified');
});

test('nothing is held, and nothing left for a card, if the eVouchers fall short of their share', async () => {
  const { items, ...choice } = await choose(600);
  const left = { ...choice, items: items.slice(0, 1) };
  await expect(preVouchers(order.totalPrice, order.deviceToken, left, order.id)).rejects.toThrow(
    'unspecified',
  );
  expect(backend.received(/pre-auth$/)).toHaveLength(0);
});

test('a hold that cannot be released stops the payment, even after the sign-in has expired', async () => {
  const { items: vouchers } = await choose(600);
  await putPreAuthVouchers({ ...reference(), amount: 600, vouchers });
  dispatch(resetSessionState({ isRefreshTokenExpired: true }));
  backend.faults.add({ path: /pre-auth$/, status: 500 });
  await expect(releaseHeldVouchers()).rejects.toThrow('unspecified');
  backend.faults.clear();
  await releaseHeldVouchers();
  expect(backend.world.vouchers.heldFor(Number(order.id))).toBe(0);
});

test('what is held stays known if the phone cannot read it for a moment', async () => {
  const { items: vouchers } = await choose(600);
  await putPreAuthVouchers({ ...reference(), amount: 600, vouchers });
  jest.spyOn(secureStore, 'getItem').mockRejectedValue(new Error('The key store is busy.'));
  const next = { ...reference(), orderId: '7', amount: 100, vouchers };
  await expect(putPreAuthVouchers(next)).rejects.toThrow();
  expect(await releaseAbandonedVouchers({ kind: 'order', id: order.id })).toBe(false);
  jest.restoreAllMocks();
  expect(await getVoucherHolds()).toMatchObject([{ id: order.id }]);
});

test('nothing is held when eVouchers are off or could pay everything', async () => {
  const all = await choose(order.totalPrice);
  for (const choice of [
    all,
    { ...all, amount: order.totalPrice + 100 },
    { ...all, enabled: false },
  ]) {
    const { amount } = await preVouchers(order.totalPrice, order.deviceToken, choice, order.id);
    expect(amount).toBe(order.totalPrice);
  }
  expect(backend.received(/pre-auth/)).toEqual([]);
});

test('a slow release does not undo the hold that follows it', async () => {
  const vouchers = await getVouchers(CUSTOMER);
  backend.faults.add({ method: 'DELETE', path: /pre-auth$/, delayMs: 300 });
  const release = deletePreAuthVouchers(reference());
  await putPreAuthVouchers({ ...reference(), amount: 600, vouchers });
  await release;
  expect(backend.world.vouchers.heldFor(Number(order.id))).toBe(600);
});

test('without a device token nothing is sent', async () => {
  const unknown = {
    ...reference(),
    deviceToken: '',
    amount: 1,
    vouchers: [],
    nonce: '',
    deviceData: {},
  };
  for (const send of [
    putPreAuthVouchers,
    deletePreAuthVouchers,
    postOrderAuth,
    postNativeCheckout,
  ]) {
    await expect(send(unknown)).rejects.toThrow('no-order-id');
  }
  expect(backend.received(/auth$|checkout$/)).toEqual([]);
});
