/*
 * Drives the machine as the screens do: by sending events, letting the promises settle, and
 * reading the state, its tags and its context. Only the gateway's `post` and `get` are mocked, so
 * searches and orders run through the real request code and end up in the real store. Fake timers
 * decide when the list is refreshed. Before each test the mocks get default answers, and a
 * signed-in customer is put in a new store.
 */
import { createActor } from 'xstate';
import { createAppStore } from '@/app/store';
import { JOURNEYS_UPDATE_DELAY_MS } from '@/config/journeys';
import { takeOverOrder } from '@/features/order/openOrder';
import { setDiscount } from '@/features/planner/journeyPlannerOperations';
import { aFare, aJourney, aReturnFare, aService } from '@/model/journeyPlan/journeyPlanFixtures';
import { Search } from '@/model/journeyPlan/Search';
import { anOrder, aTrip } from '@/model/order/orderFixtures';
import { apiGateway } from '@/services/gateway/apiGateway';
import { endSignIn } from '@/services/session/authTokens';
import { setSession } from '@/services/session/sessionSlice';
import { dispatch, store } from '@/store/handle';
import type { PointToPointEvent } from './pointToPointEvents';
import { pointToPointMachine } from './pointToPointMachine';

const post = jest.spyOn(apiGateway, 'post');
const get = jest.spyOn(apiGateway, 'get');

const search = new Search({ ticketType: 'Return', promoCode: 'SAVE' });
const outboundService = { fare: aFare({ id: 'out' }), journey: aJourney(), isCheapest: true };
const returnService = { fare: aFare({ id: 'back' }), journey: aJourney(), isCheapest: false };
const customer = { id: 7, email: 'tom@example.com' };

const noResponse = { message: 'Network Error', isNetworkReachable: false };
/**
 * The code goes in as a number; the test of a refused order expects it back as the string '12000'.
 */
const refusal = (code: number) => ({
  response: { status: 409, headers: {}, data: { errors: [{ code, message: 'No.' }] } },
});

const answer = (data: unknown) => ({ status: 200, headers: {}, data });
/**
 * Gives one outward service for each id, so that `listed` can tell one answer from another.
 */
const plan = (...ids: string[]) =>
  answer({ result: { outward: ids.map((id) => aService({ journey: aJourney({ id }) })) } });

/**
 * Advancing by zero lets waiting promises run on without coming nearer to the next refresh.
 */
const settle = () => jest.advanceTimersByTimeAsync(0);
/**
 * Moves the clock by exactly the delay after which a list that is seen gets refreshed.
 */
const refresh = () => jest.advanceTimersByTimeAsync(JOURNEYS_UPDATE_DELAY_MS);

/**
 * Waits after each event, because the searching states do not handle a choice: an outbound service
 * sent before the list is ready would be dropped.
 */
const start = async (...events: PointToPointEvent[]) => {
  const actor = createActor(pointToPointMachine).start();
  for (const event of events) {
    actor.send(event);
    await settle();
  }
  return {
    actor,
    // Both readers take a new snapshot on each call, so they can be used again after later events.
    state: () => actor.getSnapshot(),
    listed: () => actor.getSnapshot().context.services.outward.map(({ journey }) => journey.id),
  };
};

const single: PointToPointEvent = { type: 'SINGLE_SERVICES_REQUESTED', search };
const returning: PointToPointEvent = { type: 'RETURN_SERVICES_REQUESTED', search };
const chooseOutbound: PointToPointEvent = { type: 'OUTBOUND_SERVICE_SELECTED', outboundService };
const order: PointToPointEvent = { type: 'OUTBOUND_SERVICE_ORDERED', outboundService };

beforeEach(() => {
  jest.useFakeTimers();
  post.mockReset().mockResolvedValue(plan('first'));
  get.mockReset().mockResolvedValue(answer({ result: {} }));
  // Orders are posted with the email address of this customer.
  createAppStore().dispatch(setSession(customer));
});
afterEach(() => jest.useRealTimers());

// The last column is the expected `noEarlierResults`. A single journey is found, fewer than the
// search asks for, so EARLIER_REQUESTED gives true. The other events give false, however few are
// found.
it.each<[string, PointToPointEvent[], PointToPointEvent['type'], boolean]>([
  ['single', [single], 'EARLIER_REQUESTED', true],
  ['single', [single], 'LATER_REQUESTED', false],
  ['single', [single], 'REALTIME_REQUESTED', false],
  ['return', [returning], 'EARLIER_REQUESTED', true],
  ['return', [returning], 'LATER_REQUESTED', false],
  ['return', [returning, chooseOutbound], 'EARLIER_RETURN_REQUESTED', false],
  ['return', [returning, chooseOutbound], 'LATER_RETURN_REQUESTED', false],
])('%s after %j: %s lists what is found', async (_chart, events, type, noEarlierResults) => {
  const { actor, state, listed } = await start(...events);
  const { value } = state();
  post.mockResolvedValueOnce(plan('second'));
  actor.send({ type, search } as PointToPointEvent);
  // This has to be read before settling, while the request is still pending.
  expect(state().hasTag('loading')).toBe(true);
  await settle();
  // Each search leads back to the state it was asked from, `servicesReady` or
  // `inwardServicesReady`.
  expect(state().value).toEqual(value);
  expect(state().context).toMatchObject({ noEarlierResults });
  expect(listed()).toEqual(['second']);

  // A failed search empties the list and sets `noEarlierResults`, whichever event started it.
  post.mockRejectedValueOnce(noResponse);
  actor.send({ type, search } as PointToPointEvent);
  await settle();
  expect(state().context).toMatchObject({ noEarlierResults: true, services: { outward: [] } });
});

it('ignores the response to an abandoned search, and starts again only after a reset', async () => {
  const { actor, state, listed } = await start();
  actor.send(single);
  // There is no wait before the reset, so the request is still under way. Leaving the state stops
  // its actor, and the late answer changes nothing.
  actor.send({ type: 'RESET_TICKET_TYPE' });
  await settle();
  expect(state().value).toBe('awaitingTicketType');
  expect(listed()).toEqual([]);

  actor.send(returning);
  // Only `awaitingTicketType` handles this event, so it is ignored once the return search has
  // begun.
  actor.send(single);
  expect(state().matches('return')).toBe(true);
  // One request is for the abandoned search and one is for the return search.
  expect(post).toHaveBeenCalledTimes(2);
});

it('refreshes the list in the background, and keeps it when the request fails', async () => {
  const { state, listed } = await start(single);
  post.mockRejectedValueOnce(noResponse);
  // The failure leads back into `servicesReady`, which starts the delay anew. That is why a second
  // wait refreshes again.
  await refresh();
  expect(state().matches({ single: 'servicesReady' })).toBe(true);
  // A failed refresh assigns nothing. A failed search would have made this true.
  expect(state().context.noEarlierResults).toBe(false);
  expect(listed()).toEqual(['first']);

  post.mockResolvedValueOnce(plan('newer'));
  await refresh();
  expect(listed()).toEqual(['newer']);
});

it('refreshes nothing while the customer is away, but an old list on return', async () => {
  const { actor, listed } = await start(single);
  actor.send({ type: 'LIST_LEFT' });
  post.mockClear().mockResolvedValue(plan('newer'));
  // The delay runs out here, but `isSeen` refuses the refresh. The state is not entered again, so
  // no new delay starts, and the second wait passes without a request.
  await refresh();
  await refresh();
  expect(post).not.toHaveBeenCalled();
  // The first return finds an old list, and its refresh fails, so 'first' stays with its old time.
  // The list is therefore still overdue at the second return, which gets 'newer'.
  post.mockRejectedValueOnce(noResponse);
  for (const found of ['first', 'newer']) {
    actor.send({ type: 'LIST_SHOWN' });
    await settle();
    expect(listed()).toEqual([found]);
  }

  // The list has only just arrived, so it is not overdue and nothing is requested.
  actor.send({ type: 'LIST_SHOWN' });
  // The phone sleeps: its timers stand still.
  jest.setSystemTime(Date.now() + JOURNEYS_UPDATE_DELAY_MS);
  actor.send({ type: 'LIST_SHOWN' });
  await settle();
  // Two requests come from the returns in the loop and one from the return after the sleep.
  expect(post).toHaveBeenCalledTimes(3);
});

it('accepts an order during a refresh of the list', async () => {
  const { actor, state } = await start(single);
  // A promise that never settles holds the machine in `servicesRefreshing`.
  post.mockReturnValueOnce(new Promise(() => {}));
  await refresh();
  expect(state().value).toEqual({ single: 'servicesRefreshing' });
  actor.send(order);
  expect(state().hasTag('orderLoading')).toBe(true);
  // Lets the order's request finish within this test.
  await settle();
});

it('creates one order for the first choice, however often it is pressed', async () => {
  // The discount is set so that the test can show that a successful order clears it.
  dispatch(setDiscount({ promoCode: 'SAVE' }));
  const { actor, state, listed } = await start(single);
  // Forgets the request of the search, so that only orders are counted below.
  post.mockClear().mockResolvedValue(answer({ result: anOrder({ id: '34' }) }));
  actor.send(order);
  // By now the machine is in `orderPending`, which has no transition for this event, so the second
  // press is dropped.
  actor.send(order);
  await settle();

  expect(post.mock.calls).toEqual([
    ['/orders', expect.objectContaining({ email: customer.email, channel: expect.anything() })],
  ]);
  expect(state().value).toEqual({ single: 'orderSuccess' });
  expect(store.getState()).toMatchObject({
    order: { orderId: '34', totalPrice: 1250 },
    basket: {
      orderId: '34',
      hasJustAddedToBasket: true,
      services: { 'orders/12/trips/34': { isCheapest: true, returnService: null } },
    },
    analytics: { purchaseTicketsWithTriggers: { 1: 'Journey planner' } },
    journeyPlanner: { generalTicket: { discount: null } },
  });

  // `orderSuccess` handles the reset itself, ahead of the handler at the machine's root. The
  // customer therefore gets the same list back instead of `awaitingTicketType`.
  actor.send({ type: 'RESET_TICKET_TYPE' });
  expect(state().value).toEqual({ single: 'servicesReady' });
  expect(state().context.outboundService).toBeNull();
  expect(listed()).toEqual(['first']);
});

it('adds a trip to the open order', async () => {
  // With an order already open, the trip is posted to that order's own path and no second order is
  // created.
  takeOverOrder(anOrder());
  const { actor, state } = await start(single);
  // The answer holds the old trip and the new one; the basket has to gain an entry under the new
  // trip's id.
  const trips = [aTrip(), aTrip(undefined, { id: 'orders/12/trips/35' })];
  post.mockResolvedValue(answer({ result: anOrder({ trips, totalPrice: 2500 }) }));
  actor.send(order);
  await settle();
  expect(post.mock.lastCall).toEqual([
    '/orders/12/trips',
    expect.objectContaining({ itso: false }),
    { headers: { 'x-customer-device': 'device' } },
  ]);
  expect(state().value).toEqual({ single: 'orderSuccess' });
  expect(store.getState()).toMatchObject({
    order: { totalPrice: 2500 },
    basket: { totalPrice: 2500, services: { 'orders/12/trips/35': {} } },
  });
});

it.each([
  ['a refused order', refusal(12000), { lastApiError: { errors: [{ code: '12000' }] } }, 'refused'],
  ['an order without an answer', noResponse, { lastApiError: {} }, 'unanswered'],
])('reports %s, and searches again', async (_what, failure, context, failureReason) => {
  const { actor, state, listed } = await start(single);
  post.mockRejectedValueOnce(failure);
  actor.send(order);
  await settle();
  expect(state().hasTag('error')).toBe(true);
  // The chosen service is cleared along with the failure, so the next search lists outward
  // journeys.
  expect(state().context).toMatchObject({ ...context, failureReason, outboundService: null });

  // Dismissing the error sends a new search, which gets the default answer 'first' again.
  actor.send({ type: 'ORDER_DISMISS_ERROR' });
  await settle();
  expect(listed()).toEqual(['first']);
});

it('lists the trains again, without a word, when the customer signs out during an order', async () => {
  const { actor, state } = await start(single);
  // Signing out before the answer arrives gives a result with neither an order nor a failure. The
  // machine then searches again without showing an error.
  post.mockImplementationOnce(async () => {
    endSignIn();
    return answer({ result: anOrder() });
  });
  actor.send(order);
  await settle();
  expect(state().value).toEqual({ single: 'servicesReady' });
  expect(store.getState().order.orderId).toBeNull();
});

it('lists the outward services again after ordering a return has failed', async () => {
  const { actor, state, listed } = await start(returning, chooseOutbound);
  post.mockRejectedValueOnce(noResponse);
  actor.send({ type: 'RETURN_SERVICE_ORDERED', returnService });
  await settle();
  // The failed order has emptied the list; it fills again only when the error is dismissed.
  expect(listed()).toEqual([]);
  actor.send({ type: 'ORDER_DISMISS_ERROR' });
  await settle();
  expect(state().value).toEqual({ return: 'servicesReady' });
  expect(listed()).toEqual(['first']);
});

describe('two singles that cost more than a return fare', () => {
  // The two singles cost 2500 pence together and the return fare 300 less, so 2200.
  const detected: PointToPointEvent = {
    type: 'RETURN_SERVICE_CHEAPER_DETECTED',
    returnService,
    cheaperTicketDiff: 300,
    fullPrice: 2500,
  };

  it.each<[PointToPointEvent, object]>([
    [
      { type: 'DISMISS_CHEAPER_MODAL' },
      { outwardSingle: 'out', returnSingle: 'back', return: null },
    ],
    [
      {
        type: 'PURCHASE_CHEAPER_TICKET',
        outboundService: { ...outboundService, fare: aReturnFare() },
      },
      { outwardSingle: null, returnSingle: null, return: 'return' },
    ],
  ])('orders what the customer decides: %j', async (decision, fares) => {
    // The return service is stored as soon as the cheaper fare is detected, so neither decision
    // has to send it again.
    const { actor, state } = await start(returning, chooseOutbound, detected);
    expect(state().hasTag('cheaperModal')).toBe(true);
    expect(state().context).toMatchObject({ cheaperTicketDiff: 300, fullPrice: 2500 });
    post.mockResolvedValueOnce(answer({ result: anOrder() }));
    actor.send(decision);
    await settle();
    expect(state().value).toEqual({ return: 'orderSuccess' });
    // Dismissing keeps the two single fares. Purchasing replaces the outbound service with one
    // that has a return fare, and then both single fares must be null, although a return service
    // is still chosen.
    expect(post.mock.lastCall?.[1]).toMatchObject({ trip: { fares } });
  });
});
