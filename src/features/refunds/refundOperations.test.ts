import { signIn } from '@/app/testing/signIn';
import { startBackend } from '@/app/testing/startBackend';
import type { Order } from '@/model/order/Order';
import { dispatch, store } from '@/store/handle';
import { checkRefund, fetchRefundDetails, requestRefund } from './refundOperations';
import { getIsRefundUnsettled, getRefundRequestSummary } from './refundSelectors';
import { addTicket, changeReason } from './refundsSlice';

const backend = startBackend();

const getRefunds = () => store.getState().refunds;
const getSummary = () => getRefundRequestSummary(store.getState());
const getSent = () => backend.received(/^POST .*refund/);

/** The latest purchase of a customer, with a ticket type. */
const findBought = async (email: string, code: string) => {
  const { id } = await signIn(email);
  const orders = backend.world.orders.boughtBy(id);
  const bought = orders.find(({ trips }) => trips[0]?.fares[0]?.offer.kind.code === code);
  if (!bought) {
    throw new Error(`${email} has bought no "${code}".`);
  }
  return bought;
};
const findDayReturns = () => findBought('claims@passenger.example', 'SDR');
const findSeason = () => findBought('tickets@passenger.example', 'PSS');

/** Loads an order and chooses its first refundable tickets, which were not used. */
const open = async ({ id }: { id: number | string }, count = 9) => {
  await dispatch(fetchRefundDetails({ orderId: String(id) }));
  const { order, config } = getRefunds().details;
  const unused = config?.reasons.find(({ itso, code }) => !itso && code === 6);
  dispatch(changeReason(getRefunds().request.reason ?? unused ?? null));
  for (const fare of order?.getProducts() ?? []) {
    for (const ticket of fare.getRefundableTickets().slice(0, count)) {
      dispatch(addTicket({ fare, ticket }));
    }
  }
  return { order: order as Order, isItso: getRefunds().request.isSmartcard };
};

const payment = (id: string, amount: number) => ({ id, amount, transactionId: id, pan: '0006' });

const paidBy = {
  'a card': (total: number) => ({ hostedCards: [payment('1', total)] }),
  'two cards': (total: number) => ({
    hostedCards: [payment('1', 1000), payment('2', total - 1000)],
  }),
  'a card and a wallet': (total: number) => ({
    hostedCards: [payment('1', 1000)],
    applePay: [payment('2', total - 1000)],
  }),
  PayPal: (total: number) => ({ paypal: [payment('1', total)] }),
  'Google Pay and eVouchers': (total: number) => ({
    googlePay: [payment('1', 1000)],
    warrants: [payment('2', total - 1000)],
  }),
  eVouchers: (total: number) => ({ warrants: [payment('1', total)] }),
};

/** The back end refuses amounts that differ from its own by a penny. */
describe.each(Object.entries(paidBy))('an order paid by %s is refunded to the penny', (_, pay) => {
  test.each([
    ['day returns', findDayReturns],
    ['season', findSeason],
  ])('%s', async (_kind, find) => {
    const bought = await find();
    const tickets = bought.trips.flatMap(({ fares }) => fares.flatMap((fare) => fare.tickets));
    const paid = tickets.reduce((total, { price }) => total + price, 0);
    bought.payments = pay(paid);
    const refund = await open(bought);
    const summary = getSummary();
    expect(summary.total).toBe(paid - 500 - summary.totalUsed);
    await dispatch(requestRefund(refund));

    expect(getRefunds()).toMatchObject({ request: { isRefunded: true }, error: { refund: null } });
    expect(bought.state).toBe('Refunded');
    // The screens go on showing what was refunded, not what could be refunded now.
    expect(getSummary()).toEqual(summary);
  });
});

test('a season that is worth more than was paid for it gives back what was paid', async () => {
  const bought = await findSeason();
  bought.payments = { hostedCards: [payment('1', 1000)], warrants: [payment('2', 500)] };
  await dispatch(requestRefund(await open(bought)));
  expect(getSummary()).toMatchObject({ total: 1500, amount: 1000, voucherAmount: 500 });
  expect(getRefunds().request.isRefunded).toBe(true);
});

test('the fee is taken once for each order', async () => {
  const bought = await findDayReturns();
  await dispatch(requestRefund(await open(bought, 1)));
  const first = getSummary();
  const rest = await open(bought);
  expect(getSummary()).toMatchObject({ fee: 0, total: first.total + 500 });
  await dispatch(requestRefund(rest));
  expect(getRefunds().request.isRefunded).toBe(true);
  expect(bought.refunds).toHaveLength(2);
});

describe('a refund is asked for once, and told as it is', () => {
  test('when "Confirm" is pressed twice', async () => {
    const refund = await open(await findSeason());
    await Promise.all([dispatch(requestRefund(refund)), dispatch(requestRefund(refund))]);
    expect(getSent()).toHaveLength(1);
    expect(getRefunds().request.isRefunded).toBe(true);
  });

  test('when the order cannot be read again afterwards', async () => {
    const refund = await open(await findDayReturns());
    backend.faults.add({ method: 'GET', path: /(orders\/\d+|refund\/details)$/, status: 500 });
    await dispatch(requestRefund(refund));
    expect(getRefunds().request.isRefunded).toBe(true);
  });

  test.each([
    ['is refused', { status: 400 }, false],
    ['is done without an answer', { loseAnswer: true }, true],
    ['is accepted without a word', { status: 204 }, true],
  ])('when it %s', async (_, fault, isRefunded) => {
    const refund = await open(await findDayReturns());
    backend.faults.add({ method: 'POST', path: /refund$/, ...fault });
    await dispatch(requestRefund(refund));
    expect(getRefunds().request.isRefunded).toBe(isRefunded);
    expect(getIsRefundUnsettled(store.getState())).toBe(false);
  });

  test.each([
    ['the gateway gives up waiting', { status: 504 }],
    ['a web page comes back', { body: '<html></html>' }],
  ])('when %s: the customer checks, and a late refund counts', async (_, fault) => {
    const refund = await open(await findDayReturns());
    backend.faults.add({ method: 'POST', path: /refund$/, times: 1, ...fault });
    await dispatch(requestRefund(refund));
    expect(getRefunds().request.isRefunded).toBeNull();
    expect(getIsRefundUnsettled(store.getState())).toBe(true);

    await dispatch(checkRefund(refund));
    expect(getRefunds().request.isRefunded).toBe(false);
    await dispatch(requestRefund(refund));
    expect(getRefunds().request.isRefunded).toBe(true);
  });

  test.each([
    ['done', { loseAnswer: true }, true],
    ['never received', { drop: true }, false],
    // It may have been sent twice, and the first one may have been accepted.
    ['refused', { status: 409 }, false],
  ])('when it is %s and nothing can be read', async (_, fault, isRefunded) => {
    const refund = await open(await findDayReturns());
    backend.faults.add({ method: 'GET', path: /refund\/details$/, drop: true, times: 2 });
    backend.faults.add({ method: 'POST', path: /refund$/, ...fault });
    await dispatch(requestRefund(refund));
    await dispatch(requestRefund(refund));
    await dispatch(checkRefund(refund));
    expect(getRefunds().request.isRefunded).toBeNull();
    expect(getIsRefundUnsettled(store.getState())).toBe(true);
    expect(getSent()).toHaveLength(1);

    await dispatch(checkRefund(refund));
    expect(getRefunds().request.isRefunded).toBe(isRefunded);
    expect(getIsRefundUnsettled(store.getState())).toBe(false);
    expect(getSent()).toHaveLength(1);
  });

  test('when another order was opened meanwhile', async () => {
    const refund = await open(await findSeason());
    const asked = dispatch(requestRefund(refund));
    const other = backend.world.orders
      .boughtBy(100002)
      .find(({ id }) => String(id) !== refund.order.id);
    await open(other as NonNullable<typeof other>);
    await asked;
    expect(getRefunds().request.isRefunded).toBeNull();
    expect(getRefunds().details.order?.id).toBe(String(other?.id));
  });
});

test('a season refund leaves nothing behind for the next order', async () => {
  await open(await findSeason());
  expect(getRefunds().request).toMatchObject({ isSmartcard: true, reason: { code: 7 } });
  await dispatch(fetchRefundDetails({ orderId: String((await findDayReturns()).id) }));
  expect(getRefunds().request).toMatchObject({ isSmartcard: false, reason: null });
});
