/**
 * A customer who adds, removes and reserves at random, over a connection that fails at random. At the end the order
 * must hold what the customer believes to have: what was added, less what was removed, plus what the app has named as
 * "in the basket after all".
 *
 *   SEED=1 COUNT=1000 MODE=odd npx jest src/features/order/basketWalk
 *
 * MODE: plain (sometimes two presses at once), single (one at a time), odd (as plain, and the back end describes a trip a
 * little differently in each answer); by default each in its turn. CALM=1: no faults of the connection. A failed walk
 * is told step by step in LOG.
 */
import { appendFileSync } from 'node:fs';
import os from 'node:os';
import path from 'node:path';
import { addDays, format } from 'date-fns';
import { persistor } from '@/app/persistence/persistor';
import { createAppStore } from '@/app/store';
import { signIn } from '@/app/testing/signIn';
import { startBackend } from '@/app/testing/startBackend';
import { getStore } from '@/app/testing/startStore';
import { finishReplacement, replaceTrip } from '@/features/delivery/replaceTrip';
import { removeTrip } from '@/features/order/basketChanges';
import { forgetSurprises } from '@/features/order/basketSlice';
import { checkOrder } from '@/features/order/checkOrder';
import { invokeOrderOrTrip } from '@/features/order/ordering';
import { getServices } from '@/features/results/search/requests';
import { Services } from '@/model/journeyPlan/Services';
import { getNowDate } from '@/model/londonTime';
import { apiGateway } from '@/services/gateway/apiGateway';
import { dispatch, store } from '@/store/handle';
import { requireStation } from '../../../backend/world/stations';

/** The trip that is out of the order to come back with seats: its id. */
const getTripUnderWay = () =>
  store
    .getState()
    .basket.tickets?.find(({ seats }) => seats)
    ?.tripIds.at(-1)
    ?.split('/')
    .at(-1);

/** How many trips the customer is told of as being in the basket after all; from then on they count as told. */
const takeToldTrips = (): number => {
  const { tickets } = store.getState().basket;
  dispatch(forgetSurprises());
  return tickets?.filter(({ surprise }) => surprise).length ?? 0;
};

const { SEED = '1', COUNT = '30', MODE, CALM } = process.env;
const LOG = process.env.LOG ?? path.join(os.tmpdir(), 'basketWalk.log');
const modes = ['plain', 'single', 'odd'];
const seeds = Array.from({ length: Number(COUNT) }, (_one, index) => Number(SEED) + index);

const createRandom = (seed: number) => () => {
  seed = (seed + 0x6d2b79f5) | 0;
  let mixed = Math.imul(seed ^ (seed >>> 15), 1 | seed);
  mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
  return ((mixed ^ (mixed >>> 14)) >>> 0) / 4294967296;
};

const backend = startBackend();
beforeEach(() => {
  jest.spyOn(console, 'warn').mockImplementation(() => {});
});

/** The first three trains to London, and the first two to Ashford. */
const trains = ['London 0', 'London 1', 'London 2', 'Ashford 0', 'Ashford 1'];

const readTrains = async () => {
  const day = format(addDays(getNowDate(), 1), 'yyyy-MM-dd');
  const found = new Map<string, { selection: object; departure: string }>();
  for (const [town, crs] of [
    ['London', 'LON'],
    ['Ashford', 'AFK'],
  ] as const) {
    const plan = new Services(
      await getServices({
        origin: requireStation('TON').nlc,
        destination: requireStation(crs).nlc,
        outward: {
          rangeStart: `${day}T10:00:00`,
          rangeEnd: `${day}T12:00:00`,
          arriveDepart: 'Depart',
        },
        openReturn: false,
        adults: 1,
        children: 0,
        disableGroupSavings: false,
        numJourneys: 5,
        doRealTime: false,
        preferences: { avoid: null, via: null },
      } as never),
    );
    plan.outward.slice(0, 3).forEach((service, index) => {
      const fare = service.fares
        ?.getAllFares()
        .find(({ ticketType }) => ticketType?.code === 'SDS');
      found.set(`${town} ${index}`, {
        selection: { journey: service.journey, fare },
        departure: `${service.journey?.legs?.[0]?.origin[0]?.time?.scheduledTime}`.slice(11, 16),
      });
    });
  }
  return found;
};

const POST = { method: 'POST', path: /\/trips$/ };
const GET = { method: 'GET', path: /^\/orders\// };
const DELETE = { method: 'DELETE', path: /\/trips\// };
const wifiPage = { status: 200, body: '<html><body>Sign in to the Wi-Fi</body></html>' };
type Fault = Parameters<typeof backend.faults.add>[0];
type Arrival = 'normal' | 'twice' | 'late';

/** What happens to the requests of one step: its name, its faults, and how an added trip arrives. */
const troubles: readonly (readonly [string, readonly Fault[], Arrival?])[] = [
  ['POST lost once', [{ ...POST, loseAnswer: true, times: 1 }]],
  ['POST lost', [{ ...POST, loseAnswer: true }]],
  [
    'POST lost, GET dropped',
    [
      { ...POST, loseAnswer: true },
      { ...GET, drop: true },
    ],
  ],
  [
    'POST lost, GET dropped once',
    [
      { ...POST, loseAnswer: true },
      { ...GET, drop: true, times: 1 },
    ],
  ],
  ['POST dropped', [{ ...POST, drop: true }]],
  ['POST done, says 500', [{ ...POST, loseAnswer: true, status: 500 }]],
  [
    'POST done, says 500, GET 500',
    [
      { ...POST, loseAnswer: true, status: 500 },
      { ...GET, status: 500 },
    ],
  ],
  [
    'POST done, says 400, GET dropped',
    [
      { ...POST, loseAnswer: true, status: 400 },
      { ...GET, drop: true },
    ],
  ],
  ['POST: a web page', [{ ...POST, ...wifiPage }]],
  ['GET: a web page', [{ ...GET, ...wifiPage }]],
  ['GET dropped once', [{ ...GET, drop: true, times: 1 }]],
  ['DELETE 500', [{ ...DELETE, status: 500 }]],
  ['DELETE dropped', [{ ...DELETE, drop: true }]],
  ['DELETE lost', [{ ...DELETE, loseAnswer: true }]],
  ['DELETE done, says 500', [{ ...DELETE, loseAnswer: true, status: 500 }]],
  ['DELETE: a web page', [{ ...DELETE, ...wifiPage }]],
  ['slow', [{ path: /orders/, delayMs: 30 }]],
  ['POST slow', [{ ...POST, delayMs: 60 }]],
  ['GET slow once', [{ ...GET, delayMs: 60, times: 1 }]],
  ['added twice', [], 'twice'],
  ['added twice, POST lost', [{ ...POST, loseAnswer: true }], 'twice'],
  ['added late, POST lost', [{ ...POST, loseAnswer: true }], 'late'],
  [
    'added late, POST lost, GET dropped',
    [
      { ...POST, loseAnswer: true },
      { ...GET, drop: true },
    ],
    'late',
  ],
];

/** Other orders of trips, ids with a slash in front, dearer fares, another hour of validity. */
const answerOddly = (random: () => number) => {
  // biome-ignore lint/suspicious/noExplicitAny: raw answers
  const change = (answer: any, isRead: boolean) => {
    const trips = answer.data?.result?.trips ?? [];
    if (isRead) {
      trips.reverse();
    }
    for (const trip of trips) {
      trip.id = random() < 0.3 ? `/${trip.id}` : trip.id;
      // biome-ignore lint/suspicious/noExplicitAny: raw answers
      for (const fare of Object.values(trip.fares) as any[]) {
        for (const ticket of fare.tickets) {
          ticket.price += 10;
        }
        if (isRead && fare.outwardJourney) {
          fare.outwardJourney.validFrom = fare.outwardJourney.validFrom.replace(
            'T00:00:00',
            'T04:30:00',
          );
        }
      }
    }
    return answer;
  };
  for (const [method, isRead] of [
    ['get', true],
    ['post', false],
  ] as const) {
    const send = apiGateway[method].bind(apiGateway) as (...request: unknown[]) => Promise<unknown>;
    jest
      .spyOn(apiGateway, method)
      .mockImplementation(async (...request) => change(await send(...request), isRead) as never);
  }
};

test.each(seeds)('walk %i', async (seed) => {
  const mode = MODE ?? modes[seed % modes.length];
  const random = createRandom(seed);
  const pick = <One>(list: readonly One[]) => list[Math.floor(random() * list.length)] as One;
  const story: string[] = [];
  if (random() < 0.5) {
    await signIn('new@passenger.example');
  }
  persistor.follow(getStore());
  const offers = await readTrains();
  const { orders } = backend.world;

  let arrival: Arrival = 'normal';
  const late: (() => void)[] = [];
  const addTrip = orders.addTrip.bind(orders);
  orders.addTrip = (...trip) => {
    const [how] = [arrival];
    arrival = 'normal';
    if (how === 'late') {
      late.push(() => {
        try {
          addTrip(...trip);
        } catch {}
      });
      return;
    }
    addTrip(...trip);
    if (how === 'twice') {
      addTrip(...trip);
    }
  };
  const arriveLate = () => {
    for (const arrive of late.splice(0)) {
      arrive();
    }
  };

  /** The train of each trip that the order has ever held, by the trip's id. */
  const trainOf = new Map<string, string>();
  const readWorld = () => {
    const trips = orders.byId(store.getState().order.orderId ?? 0)?.trips ?? [];
    for (const { id, fares } of trips) {
      const town = fares[0]?.offer.destination.crs === 'AFK' ? 'Ashford' : 'London';
      const departure = `${fares[0]?.outward.legs[0]?.departure}`.slice(11, 16);
      const isIt = (train: string) =>
        train.startsWith(town) && offers.get(train)?.departure === departure;
      trainOf.set(`${id}`, trains.find(isIt) ?? `${town} ${departure}`);
    }
    return trips.map(({ id }) => trainOf.get(`${id}`) ?? '?').sort();
  };
  const nameTrip = (id = '') => {
    readWorld();
    return trainOf.get(id) ?? '?';
  };

  /** What the customer believes to have. */
  let believed: string[] = [];
  /** Trips of which the app has said that it does not know. */
  const doubted: string[] = [];
  const drop = (list: string[], train: string) => {
    const index = list.indexOf(train);
    if (index >= 0) {
      list.splice(index, 1);
    }
    return index >= 0;
  };

  const pressed = new Set<string>();
  const add = async () => {
    const train = pick(trains);
    const isDoublePress = pressed.has(train);
    pressed.add(train);
    const { order, failure } = await invokeOrderOrTrip({
      search: { isOpenReturn: () => false, promoCode: undefined } as never,
      outboundService: offers.get(train)?.selection as never,
      returnService: null,
    });
    pressed.delete(train);
    if (order && !isDoublePress) {
      believed.push(train);
    } else if (failure?.reason === 'orderOver') {
      believed = [];
    }
    return `add ${train}: ${order ? 'added' : failure?.reason}`;
  };

  const removed = new Set<string>();
  const remove = async () => {
    const trip = pick(store.getState().order.trips);
    if (!trip) {
      return 'nothing to remove';
    }
    const train = nameTrip(trip.getCleanId());
    const outcome = await removeTrip(trip);
    if (outcome === 'done' || outcome === 'unseen') {
      // A trip that is still shown may be removed again.
      if (!removed.has(trip.getCleanId())) {
        drop(believed, train);
      }
      removed.add(trip.getCleanId());
    } else if (outcome === 'failed') {
      doubted.push(train);
    } else if (outcome === 'orderOver') {
      believed = [];
    }
    return `remove ${train}: ${outcome}`;
  };

  const finish = async () => {
    const train = nameTrip(getTripUnderWay());
    const failure = await finishReplacement();
    if (failure?.reason === 'tripLost') {
      drop(believed, train);
    }
    return `finish: ${failure?.reason ?? 'done'}`;
  };
  const reserve = async () => {
    const unfinished = await finish();
    const trip = pick(store.getState().order.trips);
    if (!trip || !unfinished.endsWith('done')) {
      return `no seats (${unfinished})`;
    }
    const train = nameTrip(trip.getCleanId());
    const failure = await replaceTrip(trip, ['NONE', 'WIND', 'NONE']);
    if (failure?.reason === 'tripLost') {
      drop(believed, train);
    } else if (failure?.reason === 'tripUncertain') {
      doubted.push(train);
    }
    return `seats ${train}: ${failure?.reason ?? 'done'}`;
  };

  const look = async () => `look: ${(await checkOrder()).state}`;
  const restart = async () => {
    await new Promise((resolve) => setTimeout(resolve, 5));
    persistor.follow(createAppStore(persistor.restore()));
    return 'restart';
  };

  /** Believes what the app has named: as many trips as it told of, out of those that are a surprise. */
  const listen = () => {
    const surprises = readWorld();
    for (const train of believed) {
      drop(surprises, train);
    }
    const told = surprises.slice(0, takeToldTrips());
    believed.push(...told);
    return told.length > 0 ? `   told of ${told}` : '';
  };

  if (mode === 'odd') {
    answerOddly(random);
  }
  expect(await add()).toMatch(/added/);
  const steps = [add, add, add, remove, look, restart, reserve, reserve, finish];
  for (let step = 0; step < 10; step += 1) {
    const [trouble, faults, way = 'normal'] =
      CALM || random() < 0.5 ? (['', []] as const) : pick(troubles);
    for (const fault of faults) {
      backend.faults.add(fault);
    }
    arrival = way;
    const first = pick(steps);
    const isAlone = mode === 'single' || first === restart || random() < 0.75;
    const second = first === reserve || first === finish ? look : pick([add, add, remove, look]);
    const told = await Promise.all(isAlone ? [first()] : [first(), second()]);
    story.push(`[${trouble}] ${told.join(' || ')}`);
    backend.faults.clear();
    arrival = 'normal';
    story.push(listen());
    if (random() < 0.5) {
      arriveLate();
    }
    story.push(`   believed ${[...believed].sort()} | in the order ${readWorld()}`);
  }
  arriveLate();
  story.push(await finish());
  for (let looks = 0; looks < 3; looks += 1) {
    story.push(await look(), listen());
  }

  const surplus = readWorld();
  const missing = believed.filter((train) => !drop(surplus, train));
  const wrong = {
    missing: missing.filter((train) => !drop(doubted, train)),
    surplus: surplus.filter((train) => !drop(doubted, train)),
  };
  if (wrong.missing.length + wrong.surplus.length > 0) {
    const steps = story.filter(Boolean).join('\n');
    appendFileSync(LOG, `\n== ${mode} ${seed}: ${JSON.stringify(wrong)}\n${steps}\n`);
  }
  expect(wrong).toEqual({ missing: [], surplus: [] });
});
