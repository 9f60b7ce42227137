/*
 * Runs whole checkouts against a back end that stands in for the real one, with real orders made
 * by `orderJourney`. Tests in the large block begin with one return trip in the order; they then
 * add faults, call `start`, and compare the app's store with the trips the back end holds. Many
 * press checkout a second time, because a checkout may stop between a trip's removal and its
 * addition, and the next one has to finish that work without adding a trip twice. Sign-outs, late
 * requests and open payments are placed at exact moments by delaying a request or by acting inside
 * `choose`.
 */
import { waitFor } from '@testing-library/react';
import { persistor } from '@/app/persistence/persistor';
import { createAppStore } from '@/app/store';
import { orderJourney } from '@/app/testing/orderJourney';
import { startBackend } from '@/app/testing/startBackend';
import { getStore } from '@/app/testing/startStore';
import { PaymentValidation } from '@/config/payments';
import { removeTrip } from '@/features/order/basketChanges';
import { getBasket } from '@/features/order/basketSlice';
import { forgetOrder, getOrderDetails } from '@/features/order/openOrder';
import { inTurn } from '@/features/order/receiveOrder';
import { getLookOfTrip } from '@/features/order/ticketLook';
import { initialContext } from '@/features/payment/machine/paymentMachineSetup';
import { validatePayment } from '@/features/payment/machine/paymentValidation';
import { beginPaymentAttempt, endPaymentAttempt } from '@/features/paymentAttempt/paymentAttempt';
import type { Order } from '@/model/order/Order';
import { TripOrder } from '@/model/order/TripOrder';
import { logout } from '@/services/session/logout';
import { dispatch, store } from '@/store/handle';
import type { Fault } from '../../../backend/faults';
import { type Checkout, checkOut } from './checkOut';
import { fetchDeliveryOptions } from './deliveryMachine';
import type { OrderExtras } from './deliveryParameters';
import { finishReplacement } from './replaceTrip';

const backend = startBackend();

/**
 * The first four constants match a request and the last three say what happens to it; a test
 * spreads one of each into a single fault.
 */
const DELETE = { method: 'DELETE', path: /\/trips\// };
const POST = { method: 'POST', path: /\/trips$/ };
const READ = { method: 'GET', path: /^\/orders\// };
const PUT = { method: 'PUT', path: /^\/orders\// };
const refused = { status: 500 };
const lost = { loseAnswer: true };
const offline = { drop: true };

/**
 * Reads the trips from the back end's side, not from the app's store, so that the two can be
 * compared. Without an open order the list is empty.
 */
const getTrips = () => {
  const { orderId } = getOrderDetails();
  return backend.world.orders.byId(orderId ?? '')?.trips ?? [];
};

/** The tickets in the order, with the seats on their trains. */
const getTickets = (order?: Order) =>
  order?.trips.flatMap(({ fares }) =>
    fares
      .getAllFares()
      .flatMap((fare) =>
        fare
          ? [
              [
                fare.ticketTypeCode?.code,
                fare.outwardJourney?.getLegsWithSeats()[0]?.seats[0]?.attributes,
              ],
            ]
          : [],
      ),
  );

/**
 * Presses the checkout button as a customer who wants seats, stays on the screen and takes the
 * first delivery option on offer. A test overrides just the part it is about.
 */
const start = (changes: Partial<Checkout> = {}) =>
  checkOut({
    reservationPreferences: ['FACE', 'WIND', 'NONE'],
    hasLeft: () => false,
    choose: async () => {
      // If no option is offered, `option` is undefined and so is the result, which makes
      // `checkOut` return neither an order nor a failure.
      const [option] = await fetchDeliveryOptions(getOrderDetails());
      return option && { option };
    },
    ...changes,
  });

/** The app and the back end must agree on what the order holds. */
const expectSameOrder = () => {
  const { order, basket } = store.getState();
  // Compares ids in sequence, so a trip that is missing, doubled or in another place fails. The
  // back end's ids are turned into strings to match those of the app.
  expect(order.trips.map((trip) => trip.getCleanId())).toEqual(getTrips().map(({ id }) => `${id}`));
  expect(basket.totalPrice).toBe(order.totalPrice);
};

test('seats are requested for the same tickets', async () => {
  await orderJourney({ from: 'LON', to: 'EDB', ticket: 'SVR', isReturn: true });
  await orderJourney({
    from: 'LON',
    to: 'YRK',
    ticket: 'SVR',
    isOpenReturn: true,
    promoCode: 'TRAIN10',
  });
  // Kept from before the checkout, because requesting seats removes each trip and adds it again,
  // and the total must come out unchanged.
  const before = store.getState().order;
  const { order } = await start();
  expect(getTickets(order)).toEqual([
    ['SVR', ['FACE', 'WIND']],
    ['SVR', ['FACE', 'WIND']],
  ]);
  expect(order).toMatchObject({
    totalPrice: before.totalPrice,
    promotionalDiscount: { promoCode: 'TRAIN10' },
    delivery: { internalName: 'e-ticket' },
  });
  // The first trip has a fixed return train and the second is an open return, so just the first
  // has legs on its way back. The replacement must keep that difference.
  expect(order?.trips.map(({ fares }) => fares.return?.returnJourney?.hasLegs())).toEqual([
    true,
    false,
  ]);
  // The latest addition is that of the trip bought with the code. Its body has to carry the code
  // again, or the new trip would lose the discount.
  expect(backend.received(/^POST .*trips$/).at(-1)?.body).toMatchObject({
    fares: { return: expect.any(String), outwardSingle: null, promoCode: 'TRAIN10' },
  });
  // The services of the new trips are known, so that seats can be requested once more.
  expect(Object.keys(getBasket(store.getState()).services)).toEqual(
    expect.arrayContaining(order?.trips.map(({ id }) => id) ?? []),
  );
  expectSameOrder();
});

describe('with one return in the basket', () => {
  beforeEach(() => orderJourney({ from: 'LON', to: 'EDB', ticket: 'SVR', isReturn: true }));

  // Each row gives the faults, the reason the customer is told, and the number of trips the back
  // end holds after the first press. A fault with `times: 1` hits one request, so the retry gets
  // through: a refusal with seats still ends with one trip and no failure. Without `times` the
  // retry fails too, which gives `tripLost` and 0 trips. In the last row `put` finds the order
  // open after the lost answer, so it reports that answer, which had no response: `unanswered`.
  test.each<[string, Fault[], string | undefined, number]>([
    ['the removal is refused', [{ ...DELETE, ...refused }], 'refused', 1],
    ['the answer to the removal is lost', [{ ...DELETE, ...lost }], undefined, 1],
    ['the trip is refused with seats', [{ ...POST, ...refused, times: 1 }], undefined, 1],
    ['the answer to the addition is lost', [{ ...POST, ...lost, times: 1 }], undefined, 1],
    ['the trip is refused with and without seats', [{ ...POST, ...refused }], 'tripLost', 0],
    [
      'the connection ends after the removal',
      [
        { ...POST, ...offline },
        { ...READ, ...offline },
      ],
      'tripUncertain',
      0,
    ],
    ['the order cannot be read', [{ ...READ, ...refused }], 'refused', 1],
    ['the delivery is refused', [{ ...PUT, ...refused }], 'refused', 1],
    ['the answer to the delivery is lost', [{ ...PUT, ...lost }], 'unanswered', 1],
  ])(
    'when %s, the order and the customer are told the same',
    async (_when, faults, reason, count) => {
      for (const fault of faults) {
        backend.faults.add(fault);
      }
      const { order, failure } = await start();
      expect(failure?.reason).toBe(reason);
      // A result holds either an order or a failure here, so a missing order and a given reason
      // must go together.
      expect(order === undefined).toBe(reason !== undefined);
      expect(getTrips()).toHaveLength(count);
      backend.faults.clear();
      // While the trip is uncertain the app could not read the order, so its store need not match
      // the back end yet.
      if (reason !== 'tripUncertain') {
        expectSameOrder();
      }

      // The next press finishes what has been left open, and adds nothing twice.
      const second = await start();
      // An uncertain trip is put back by `finishReplacement` at the start of the second press, so
      // its count goes from 0 to 1. A lost trip has been reported as gone and must stay gone.
      expect(getTrips()).toHaveLength(reason === 'tripLost' ? 0 : 1);
      if (reason !== 'tripLost') {
        expect(second.order?.trips).toHaveLength(1);
      }
      expectSameOrder();
    },
  );

  test('a trip whose seats a browser asks for twice is there once, also if one comes late', async () => {
    const { orders } = backend.world;
    // Taken before the spy is set and bound to its owner, so that it still reaches the real method
    // afterwards.
    const addTrip = orders.addTrip.bind(orders);
    let sendAgain = () => {};
    // The first addition is carried out twice, as if the request had been sent twice, and its
    // arguments are kept for a third that arrives later. Further calls go to the real method.
    jest.spyOn(orders, 'addTrip').mockImplementationOnce((...trip) => {
      sendAgain = () => addTrip(...trip);
      addTrip(...trip);
      addTrip(...trip);
    });
    const { order } = await start();
    expect(getTickets(order)).toEqual([['SVR', ['FACE', 'WIND']]]);
    expectSameOrder();

    sendAgain();
    // With no seats wanted `requestSeats` is skipped, so the late duplicate has to be dealt with
    // by the other steps of the checkout.
    expect((await start({ reservationPreferences: undefined })).order?.trips).toHaveLength(1);
    sendAgain();
    expect((await start()).order?.trips).toHaveLength(1);
    expectSameOrder();
  });

  test('a trip that comes late while the delivery is set is taken out', async () => {
    const choose = async () => {
      const [option] = await fetchDeliveryOptions(getOrderDetails());
      const [trip] = getTrips();
      // `choose` runs after the order has been read and before the delivery is set. A copy under a
      // new id that lands in this gap is absent from the trips `checkOut` passes on, yet must be
      // gone at the end.
      if (trip) getTrips().push({ ...trip, id: trip.id + 1_000_000 });
      return option && { option };
    };
    const { order } = await start({ choose });
    expect(order?.trips).toHaveLength(1);
    expectSameOrder();
  });

  test('whoever comes back from the payment and goes on again gets each alert once', async () => {
    const notifications = { enabled: true, preferences: ['email'] } as const;
    const alerts = 'POST /ddm-alerts/service-change';
    // One of the two alerts for the return trip fails. The other is noted as made, so the second
    // checkout sends just the failed one, 2 + 1 = 3 requests, and the third sends none.
    backend.faults.add({ path: '/ddm-alerts/service-change', status: 500, times: 1 });
    await start({ notifications });
    // `Promise.all` rejects at the first failure without waiting for the other alert, so the
    // checkout may end before both requests have been counted.
    await waitFor(() => expect(backend.received(alerts)).toHaveLength(2));
    await start({ notifications });
    expect(backend.received(alerts)).toHaveLength(3);
    await start({ notifications });
    expect(backend.received(alerts)).toHaveLength(3);
  });

  test('whoever leaves while seats are requested keeps the trip and pays nothing', async () => {
    let hasLeft = false;
    const [trip] = getTrips();
    backend.faults.add({ ...DELETE, delayMs: 50 });
    const running = start({ hasLeft: () => hasLeft });
    // `checkOut` has run no further than its first `await` at this point, so `hasGone` is already
    // true when the seats are about to be requested.
    hasLeft = true;
    await running;
    expect(getTrips()).toHaveLength(1);
    expect(backend.received(/^PUT \/orders/)).toEqual([]);
    expect(trip).toBeDefined();
    expectSameOrder();
  });

  test('a trip is back after the app was closed between its removal and its addition', async () => {
    persistor.follow(getStore());
    // With additions and reads both cut off, the trip has been removed and the app cannot find out
    // whether it was added again.
    backend.faults.add({ ...POST, ...offline });
    backend.faults.add({ ...READ, ...offline });
    await start();
    // Gives the timer queue one turn before the saved state is read back.
    await new Promise((resolve) => setTimeout(resolve));
    // Stands for opening the app again: what is known of the unfinished replacement has to come
    // from the saved state.
    createAppStore(persistor.restore());
    // The connection is still down, so the trip stays uncertain and the customer is told which one
    // it is.
    expect((await finishReplacement())?.trip).toMatchObject({ destination: 'Edinburgh Waverley' });
    expect(getTrips()).toEqual([]);

    backend.faults.clear();
    // Two calls at once must share the work: both end without a failure, and the trip is added
    // once, not twice.
    expect(await Promise.all([finishReplacement(), finishReplacement()])).toEqual([
      undefined,
      undefined,
    ]);
    expect(getTrips()).toHaveLength(1);
    expectSameOrder();
    // Seats can still be requested.
    expect(getTickets((await start()).order)).toEqual([['SVR', ['FACE', 'WIND']]]);
  });

  test('a trip whose replacement was cut off is back before the order can be paid', async () => {
    backend.faults.add({ ...POST, ...offline });
    // Read before the checkout takes the trip out, so that the payment is for the full order.
    const { totalPrice } = store.getState().order;
    const payment = { means: 'payPal', totalPrice, voucherAmount: 0 } as const;
    const context = { ...initialContext, payment };
    const onPriceChanged = jest.fn();
    const pay = () =>
      validatePayment(
        { context, event: { type: 'payWithPayPal', amountPayPal: totalPrice } },
        new AbortController().signal,
        { extras: {} as OrderExtras, onPriceChanged, onTripLost: jest.fn(), onExpired: jest.fn() },
      );
    await start();
    // While the trip cannot be put back, the payment must be rejected rather than charge for an
    // order without it.
    await expect(pay()).rejects.toThrow('lack a trip');
    backend.faults.clear();
    // The same payment now goes through, since validation puts the trip back first. The price
    // equals the one the customer saw, so no change is announced.
    expect(await pay()).toEqual({ status: PaymentValidation.NO_PAYMENT });
    expect(getTrips()).toHaveLength(1);
    expect(onPriceChanged).not.toHaveBeenCalled();
    endPaymentAttempt();
  });

  test.each([
    ['seats are requested', DELETE, /^DELETE .*trips/],
    ['the delivery is set', PUT, /^PUT .*orders/],
  ])(
    'a customer who signs out while %s leaves no ticket to the next',
    async (_when, request, sent) => {
      backend.faults.add({ ...request, delayMs: 50 });
      const running = start();
      // Signing out has to fall while the request is under way; the delay of 50 ms keeps it open
      // long enough.
      await waitFor(() => expect(backend.received(sent)).toHaveLength(1));
      await dispatch(logout());
      forgetOrder();
      expect((await running).failure?.reason).toBe('left');
      expect(getOrderDetails().orderId).toBeNull();
      // The one order is that of the setup. The interrupted checkout must not open another in the
      // next customer's name.
      expect(backend.received('POST /orders')).toHaveLength(1);
    },
  );

  test('a delivery that waits for its turn is not set for a customer who has signed out', async () => {
    const choose = async () => {
      const [option] = await fetchDeliveryOptions(getOrderDetails());
      // Not awaited on purpose: `choose` returns while this task holds the turn. The check right
      // after `choose` still finds the customer signed in, and the sign-out happens while the
      // delivery waits behind the task. So it must be noticed again when the turn comes.
      inTurn(async () => {
        await new Promise((resolve) => setTimeout(resolve, 50));
        await dispatch(logout());
        forgetOrder();
      });
      return option && { option };
    };
    expect((await start({ choose })).failure?.reason).toBe('left');
    expect(getOrderDetails().orderId).toBeNull();
    expect(backend.received(/^PUT .*orders/)).toEqual([]);
  });

  test('whoever asks for seats too late hears that the order is over', async () => {
    // Moves the back end's clock on by 31 minutes, 31 × 60,000 ms, while the app learns of it just
    // through the answers it gets.
    backend.world.clock.shift(31 * 60_000);
    expect((await start()).failure?.reason).toBe('orderOver');
    expect(getOrderDetails().orderId).toBeNull();
  });

  test('an order whose payment is unsettled stays as it is', async () => {
    const { orderId, deviceToken } = getOrderDetails();
    const attempt = { kind: 'order', customerId: null, means: 'card', merchantRef: 'ref' } as const;
    await beginPaymentAttempt(
      { ...attempt, id: orderId ?? '', totalPrice: 100, voucherAmount: 0 },
      deviceToken ?? '',
    );
    // `settlePayment` comes first in the checkout, so it stops before any trip is removed or any
    // delivery is set.
    expect((await start()).failure?.reason).toBe('unsettled');
    expect(backend.received(/^(DELETE|PUT) \/orders/)).toEqual([]);
    endPaymentAttempt();
  });
});

// The numbers are indexes into the two trips: the one to remove and the one that must remain.
test.each([
  ['the other', 1, 0],
  ['the same', 0, 1],
])('%s trip is removed while seats are requested for one', async (_which, removed, left) => {
  await orderJourney({ from: 'LON', to: 'EDB', ticket: 'SVR', isReturn: true });
  await orderJourney({ from: 'LON', to: 'YRK', ticket: 'SVR', isReturn: true });
  const { trips } = store.getState().order;
  // A trip gets a new id when it is replaced, so trips are compared by their look instead.
  const describeAll = (all: readonly TripOrder[]) => all.map(getLookOfTrip);
  backend.faults.add({ ...POST, delayMs: 500, times: 1 });
  const checkout = start();
  // One of two trips left means that the first has been removed for its seats and its addition,
  // held for 500 ms, has not arrived. The customer's removal falls into that gap.
  await waitFor(() => expect(getTrips()).toHaveLength(1));
  expect(await removeTrip(trips[removed] ?? new TripOrder())).toBe('done');
  await checkout;
  await start();
  // The slice is a list of exactly one trip: with `left` 0 it holds the Edinburgh trip, with 1 the
  // York trip.
  expect(describeAll(store.getState().order.trips)).toEqual(
    describeAll(trips.slice(left, left + 1)),
  );
  expectSameOrder();
});
