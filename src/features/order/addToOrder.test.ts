import { waitFor } from '@testing-library/react';
import { format } from 'date-fns';
import { persistor } from '@/app/persistence/persistor';
import { createAppStore } from '@/app/store';
import { signIn } from '@/app/testing/signIn';
import { startBackend } from '@/app/testing/startBackend';
import { getStore } from '@/app/testing/startStore';
import { Fare } from '@/model/journeyPlan/Fare';
import { SelectedService } from '@/model/journeyPlan/SelectedService';
import { getNowDate } from '@/model/londonTime';
import { logout } from '@/services/session/logout';
import { setFeatureFlags } from '@/services/settings/settingsSlice';
import { dispatch, store } from '@/store/handle';
import type { Fault } from '../../../backend/faults';
import { fareRecord } from '../../../backend/world/fares/offers';
import { seasonOffers } from '../../../backend/world/fares/seasonFares';
import { OrderProblem } from '../../../backend/world/orders/orders';
import { requireStation } from '../../../backend/world/stations';
import { getFailureText } from './additionFailure';
import { addToOrder } from './addToOrder';
import { checkOrder } from './checkOrder';
import { lockOrder } from './orderSlice';
import { getLookOfSelection, isLike } from './ticketLook';

const backend = startBackend();

/** Chooses the season ticket of the given length, as after a new search. */
const add = async (duration: 'P7D' | 'P1M') => {
  const [offer] = seasonOffers(
    {
      origin: requireStation('TON'),
      destination: requireStation('LON'),
      start: format(getNowDate(), 'yyyy-MM-dd'),
      isAdult: true,
      daysPerWeek: 5,
    },
    duration,
  );
  if (!offer) throw new Error('No season ticket is sold.');
  backend.world.offers.keep(offer);
  const { order, failure } = await addToOrder({
    outboundService: new SelectedService({ fare: fareRecord(offer), isSeason: true }),
  });
  return order ? 'added' : failure && getFailureText(failure);
};

const getSurprises = () =>
  store.getState().basket.tickets?.flatMap(({ surprise }) => surprise ?? []);

const getOrderOfBackend = () => backend.world.orders.byId(store.getState().order.orderId ?? 0);

/** The trips in the basket, which must be those of the back end. */
const countTrips = () => {
  const { order, basket } = store.getState();
  const trips = getOrderOfBackend()?.trips ?? [];
  expect(order.trips.map((trip) => trip.getCleanId())).toEqual(trips.map(({ id }) => `${id}`));
  expect(basket).toMatchObject({ orderId: order.orderId, totalPrice: order.totalPrice });
  return trips.length;
};

/** Closes the app and starts it again with what it had saved. */
const restart = async () => {
  await new Promise((resolve) => setTimeout(resolve));
  createAppStore(persistor.restore());
};

/** Takes the trip that is asked for next twice, as browsers send a request again whose connection broke. */
const repeatNextTrip = () => {
  const { orders } = backend.world;
  const addTrip = orders.addTrip.bind(orders);
  jest.spyOn(orders, 'addTrip').mockImplementationOnce((...trip) => {
    addTrip(...trip);
    addTrip(...trip);
  });
};

/** A request that the app has given up reaches the order after all. */
const addLate = (index: number) => {
  const trips = getOrderOfBackend()?.trips ?? [];
  const [trip] = trips.slice(index);
  if (trip) trips.push({ ...trip, id: trip.id + 1_000_000 });
};

const POST = { method: 'POST', path: /\/trips$/ };
const GET = { method: 'GET', path: /^\/orders\// };
const DELETE = { method: 'DELETE', path: /\/trips\// };
const refuse = (code: number) => ({ status: 400, body: { errors: [{ code, message: 'No.' }] } });
const full = 'api.errors.code.noAvailability';
const unknown = 'api.error.unknown';
const noNetwork = 'api.error.network-fail';
const cleared = 'planScreen.results.orderModal.error.body';

test("a phone's clock that is half an hour fast does not empty the basket", async () => {
  backend.world.clock.shift(-31 * 60_000);
  expect(await add('P7D')).toBe('added');
  expect(await checkOrder()).toMatchObject({ state: 'open' });
  backend.faults.add({ ...GET, status: 500, times: 1 });
  expect(await checkOrder()).toMatchObject({ state: 'unread' });
  expect(await add('P1M')).toBe('added');
  expect(countTrips()).toBe(2);
});

describe('a second ticket', () => {
  beforeEach(async () => {
    await signIn('new@passenger.example');
    persistor.follow(getStore());
    expect(await add('P7D')).toBe('added');
  });

  test.each<[string, () => unknown, string | undefined, number, number]>([
    ['is sold out', () => backend.faults.add({ ...POST, ...refuse(12000) }), full, 1, 2],
    [
      'is refused without a reason',
      () => backend.faults.add({ ...POST, status: 500 }),
      unknown,
      1,
      2,
    ],
    ['is missing in the answer', () => backend.faults.add({ ...POST, body: {} }), unknown, 1, 2],
    ['finds the order expired', () => backend.world.clock.shift(31 * 60_000), cleared, 0, 1],
    [
      'finds the order paid',
      () => backend.world.orders.pay(store.getState().order.orderId ?? ''),
      cleared,
      0,
      1,
    ],
    [
      'finds no order, as while a gateway restarts',
      () => backend.faults.add({ path: /^\/orders\//, status: 404 }),
      unknown,
      1,
      2,
    ],
    [
      'never reaches the back end',
      () => backend.faults.add({ ...POST, drop: true }),
      noNetwork,
      1,
      2,
    ],
    [
      'is asked for with a sign-in that cannot be renewed',
      () => {
        backend.world.tokens.expireAccessTokens();
        backend.faults.add({ path: '/customers/auth/refresh', drop: true });
      },
      noNetwork,
      1,
      2,
    ],
    [
      'is added, but the answer is lost',
      () => backend.faults.add({ ...POST, loseAnswer: true }),
      'added',
      2,
      3,
    ],
    [
      'is added, but the answer is lost and the order cannot be read',
      () => {
        backend.faults.add({ ...POST, loseAnswer: true });
        backend.faults.add({ ...GET, drop: true });
      },
      noNetwork,
      1,
      2,
    ],
  ])('%s', async (_what, arrange, outcome, trips, tripsAfterAnotherPress) => {
    arrange();
    expect(await add('P1M')).toBe(outcome);
    expect(store.getState().order.trips).toHaveLength(trips);

    backend.faults.clear();
    expect(await add('P1M')).toBe('added');
    expect(countTrips()).toBe(tripsAfterAnotherPress);
  });

  test.each([
    ['the same', 'P1M', 2],
    ['another', 'P7D', 2],
  ] as const)(
    'whose answer is lost at the end of a run is there only if %s one is chosen in the next',
    async (_which, next, trips) => {
      backend.faults.add({ ...POST, loseAnswer: true });
      backend.faults.add({ ...GET, drop: true });
      expect(await add('P1M')).toBe(noNetwork);
      await restart();
      expect(store.getState().order.totalPrice).toBeGreaterThan(0);
      expect(await add(next)).toBe(noNetwork);

      backend.faults.clear();
      expect(await add(next)).toBe('added');
      expect(countTrips()).toBe(trips);
    },
  );

  test('that is added after the app has given up waiting is not added twice', async () => {
    dispatch(setFeatureFlags({ config: { apiTimeoutInMilliseconds: 1000 } }));
    backend.faults.add({ ...POST, delayMs: 1500 });
    expect(await add('P1M')).toBe(noNetwork);
    await waitFor(() => expect(getOrderOfBackend()?.trips).toHaveLength(2), { timeout: 5000 });
    dispatch(setFeatureFlags({ config: { apiTimeoutInMilliseconds: 10_000 } }));
    expect(await add('P1M')).toBe('added');
    expect(countTrips()).toBe(2);
  });

  test.each<[string, Fault[]]>([
    ['is answered', []],
    ['is not answered', [{ ...POST, loseAnswer: true, times: 1 }]],
  ])('that a browser asks for twice is there once when it %s', async (_how, faults) => {
    for (const fault of faults) {
      backend.faults.add(fault);
    }
    repeatNextTrip();
    expect(await add('P1M')).toBe('added');
    expect(countTrips()).toBe(2);
  });

  test('like the first is kept, and what arrives late is taken out', async () => {
    expect(await add('P7D')).toBe('added');
    addLate(-1);
    await checkOrder();
    expect(countTrips()).toBe(2);

    // A repetition must not pass for the ticket that was chosen next.
    addLate(0);
    backend.faults.add({ ...POST, drop: true, times: 1 });
    expect(await add('P1M')).toBe(noNetwork);
    expect(await add('P1M')).toBe('added');
    expect(countTrips()).toBe(3);
  });

  test('that took the last seat is there although a browser asked for it again', async () => {
    const { orders } = backend.world;
    const addTrip = orders.addTrip.bind(orders);
    jest.spyOn(orders, 'addTrip').mockImplementationOnce((...trip) => {
      addTrip(...trip);
      throw new OrderProblem('Sold out.', 12000);
    });
    expect(await add('P1M')).toBe('added');
    expect(countTrips()).toBe(2);
  });

  test('whose request is lost is not taken for another that comes late', async () => {
    const { orders } = backend.world;
    const addTrip = orders.addTrip.bind(orders);
    let comeLate = () => {};
    jest.spyOn(orders, 'addTrip').mockImplementationOnce((...trip) => {
      comeLate = () => addTrip(...trip);
    });
    backend.faults.add({ ...POST, loseAnswer: true, times: 2 });
    expect(await add('P1M')).toBe(noNetwork);
    jest.spyOn(orders, 'addTrip').mockImplementationOnce(() => comeLate());
    expect(await add('P7D')).toBe(noNetwork);
    expect(countTrips()).toBe(1);
    expect(await add('P7D')).toBe('added');
    expect(countTrips()).toBe(2);
  });

  describe('that the back end has added, but the customer was told the opposite,', () => {
    beforeEach(async () => {
      backend.faults.add({ ...POST, loseAnswer: true, times: 1 });
      backend.faults.add({ ...GET, drop: true, times: 1 });
      expect(await add('P1M')).toBe(noNetwork);
      expect(getOrderOfBackend()?.trips).toHaveLength(2);
    });

    test('is taken out before another is added, and added when it is chosen again', async () => {
      expect(await add('P7D')).toBe('added');
      const changes = backend.received(/^(POST|DELETE) .*trips/).map(({ method }) => method);
      expect(changes).toEqual(['POST', 'DELETE', 'POST']);
      expect(countTrips()).toBe(2);

      repeatNextTrip();
      expect(await add('P1M')).toBe('added');
      await checkOrder();
      expect(countTrips()).toBe(3);
    });

    test('is taken out when the order is looked at, however late it came', async () => {
      await checkOrder();
      expect(countTrips()).toBe(1);
    });

    test('is not lost if it is chosen again while it is being taken out', async () => {
      backend.faults.add({ ...DELETE, delayMs: 200 });
      const check = checkOrder();
      await waitFor(() => expect(backend.received(/^DELETE/)).toHaveLength(1));
      expect(await add('P1M')).toBe('added');
      await check;
      expect(countTrips()).toBe(2);
    });

    test.each([
      ['the order is looked at', () => checkOrder(), 2],
      ['another is added', () => add('P7D'), 3],
    ])(
      'is in the basket after all if it cannot be taken out when %s',
      async (_when, act, trips) => {
        backend.faults.add({ ...DELETE, status: 500 });
        await act();
        expect(countTrips()).toBe(trips);
        expect(getSurprises()).toEqual([{ origin: 'Tonbridge', destination: 'London Terminals' }]);
        backend.faults.clear();
        await checkOrder();
        expect(countTrips()).toBe(trips);
      },
    );

    test('is there once if it came in twice and only one can be taken out', async () => {
      addLate(-1);
      backend.faults.add({ ...DELETE, status: 500, times: 1 });
      await checkOrder();
      expect(countTrips()).toBe(2);
      expect(getSurprises()).toHaveLength(1);
    });

    test('keeps another from being added as long as nobody knows whether it is there', async () => {
      backend.faults.add({ ...DELETE, drop: true });
      backend.faults.add({ ...GET, drop: true });
      // The first time it is read.
      backend.faults.add({ ...GET, times: 1 });
      expect(await add('P7D')).toBe(noNetwork);
      backend.faults.clear();
      expect(await add('P7D')).toBe('added');
      expect(countTrips()).toBe(2);
    });
  });

  test('that cannot be taken out again keeps the order from being paid', async () => {
    addLate(0);
    backend.faults.add({ ...DELETE, drop: true });
    expect(await checkOrder()).toMatchObject({ state: 'unread' });
    backend.faults.clear();
    expect(await checkOrder()).toMatchObject({ state: 'open' });
    expect(countTrips()).toBe(1);
  });

  test('joins the order of the last run', async () => {
    await restart();
    expect(await add('P1M')).toBe('added');
    expect(countTrips()).toBe(2);
  });

  test('is not added while the first is being paid', async () => {
    dispatch(lockOrder());
    expect(await add('P1M')).toBe('basket.paymentUnsettled');
    expect(getOrderOfBackend()?.trips).toHaveLength(1);
  });
});

test('a ticket for two children is not that for an adult at the same price', () => {
  const describeFor = (passengers: object) =>
    getLookOfSelection({
      offeredFare: new Fare({ ticketType: { code: 'SDS' }, tickets: [passengers] }),
    });
  const adult = describeFor({ adults: 1, children: 0 });
  expect(isLike(adult, describeFor({ adults: 0, children: 2 }))).toBe(false);
  expect(isLike(adult, describeFor({ adults: 1 }))).toBe(true);
});

test('two tickets chosen one after the other come into one order, each once', async () => {
  backend.faults.add({ path: '/orders', delayMs: 100 });
  expect(await Promise.all([add('P7D'), add('P7D'), add('P1M')])).toEqual(Array(3).fill('added'));
  expect(countTrips()).toBe(2);
});

test('a first order whose answer is lost is followed by a new one', async () => {
  backend.faults.add({ path: '/orders', loseAnswer: true, times: 1 });
  expect(await add('P7D')).toBe(noNetwork);
  expect(await add('P7D')).toBe('added');
  expect(countTrips()).toBe(1);
});

test('an order that is answered after a sign-out is dropped', async () => {
  await signIn('new@passenger.example');
  backend.faults.add({ path: '/orders', delayMs: 100 });
  const addition = add('P7D');
  await dispatch(logout());
  expect(await addition).toBeUndefined();
  expect(store.getState().order.orderId).toBeNull();
});
