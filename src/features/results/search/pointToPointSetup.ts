/*
 * Supplies the parts from which the machine's states are built: its context, guards, actions and
 * the settings that run a promise. An event's action first stores the search or the chosen service
 * in the context. The state entered next passes these to a promise, whose output is merged into
 * the context or decides where to go. The targets are names of sibling states, so a chart that
 * uses one of these settings must have states with those names.
 */
import { assign, fromPromise, setup } from 'xstate';
import { JOURNEYS_UPDATE_DELAY_MS } from '@/config/journeys';
import type { Addition } from '@/features/order/addToOrder';
import { invokeOrderOrTrip, type OrderingInput } from '@/features/order/ordering';
import { ApiErrorResponse } from '@/model/journeyPlan/ApiErrorResponse';
import { Search } from '@/model/journeyPlan/Search';
import { Services } from '@/model/journeyPlan/Services';
import { getAppState } from '@/platform/appState';
import {
  fetchServices,
  type SearchInput,
  type SearchResult,
  searchServices,
} from './journeySearch';
import type { PointToPointEvent, PointToPointState } from './pointToPointEvents';

/**
 * These are the values that a reset restores. The search and the services are not among them, so a
 * reset alone leaves the list in place.
 */
const nothingChosen = {
  isLaterAvailable: true,
  outboundService: null,
  returnService: null,
  cheaperTicketDiff: 0,
  lastApiError: new ApiErrorResponse(),
  failureReason: null,
} as const;

/**
 * A `listedAt` of 0 makes a list overdue as long as the back end has never answered.
 */
export const initialState: PointToPointState = {
  ...nothingChosen,
  search: new Search(),
  services: new Services(),
  noEarlierResults: false,
  fullPrice: 0,
  isAway: false,
  listedAt: 0,
};

/** The machine's types, actors and actions. Its states are in `pointToPointMachine.ts`. */
export const pointToPoint = setup({
  types: {
    context: {} as PointToPointState,
    events: {} as PointToPointEvent,
    tags: {} as 'loading' | 'orderLoading' | 'error' | 'cheaperModal',
  },
  actors: {
    fetchServices: fromPromise<SearchResult, SearchInput>(({ input }) => fetchServices(input)),
    refreshServices: fromPromise<SearchResult, SearchInput>(({ input }) => searchServices(input)),
    invokeOrder: fromPromise<Addition, OrderingInput>(({ input }) => invokeOrderOrTrip(input)),
  },
  delays: { JOURNEYS_UPDATE_DELAY: JOURNEYS_UPDATE_DELAY_MS },
  guards: {
    // `isAway` follows the events of the list, which say nothing about the app going to the
    // background, so the app's own state is asked as well.
    isSeen: ({ context: { isAway } }) => !isAway && getAppState() !== 'background',
    // Compares clock times, because a timer may stand still while the phone sleeps. With a delay
    // of 60000 ms, a list from 1000 would be overdue from 61000 on, that moment included.
    isOverdue: ({ context: { listedAt } }) => Date.now() >= listedAt + JOURNEYS_UPDATE_DELAY_MS,
  },
  actions: {
    setSearch: assign(({ event }) =>
      'search' in event ? { search: event.search, isLaterAvailable: true } : {},
    ),
    setOutboundService: assign(({ event }) =>
      'outboundService' in event
        ? { outboundService: event.outboundService, isLaterAvailable: true }
        : {},
    ),
    setReturnService: assign(({ event }) =>
      'returnService' in event ? { returnService: event.returnService } : {},
    ),
    setCheaperTicketDiff: assign(({ event }) =>
      'cheaperTicketDiff' in event
        ? { cheaperTicketDiff: event.cheaperTicketDiff, fullPrice: event.fullPrice }
        : {},
    ),
    setLaterUnavailable: assign({ isLaterAvailable: false }),
    resetState: assign(nothingChosen),
    noteReturn: assign({ isAway: false }),
    noteLeaving: assign({ isAway: true }),
  },
});

/**
 * The event is the one that led into the state. The search reads its type, so a refresh or a
 * dismissed error does not count as a request for earlier trains.
 */
const getSearchInput = ({
  context: { search, outboundService },
  event,
}: {
  readonly context: PointToPointState;
  readonly event: PointToPointEvent;
}) => ({ search, outboundService, event });

/** If the request fails, the list is empty. */
export const invokeServices = pointToPoint.createStateConfig({
  invoke: {
    id: 'fetchServices',
    src: 'fetchServices',
    input: getSearchInput,
    onDone: { target: 'servicesReady', actions: assign(({ event }) => event.output) },
    onError: { target: 'servicesReady', actions: assign({ services: new Services() }) },
  },
});

/**
 * Differs from `invokeServices` in where it leads: back to the inward list. The outbound service
 * in the context is what makes the search count inward journeys.
 */
export const invokeInwardServices = pointToPoint.createStateConfig({
  invoke: {
    id: 'fetchInwardServices',
    src: 'fetchServices',
    input: getSearchInput,
    onDone: { target: 'inwardServicesReady', actions: assign(({ event }) => event.output) },
    onError: { target: 'inwardServicesReady', actions: assign({ services: new Services() }) },
  },
});

/** A refresh happens in the background: if it fails, the list stays as it is. */
export const invokeRefresh = pointToPoint.createStateConfig({
  invoke: {
    id: 'refreshServices',
    src: 'refreshServices',
    input: getSearchInput,
    onDone: { target: 'servicesReady', actions: assign(({ event }) => event.output) },
    onError: 'servicesReady',
  },
});

/**
 * The branches of `onDone` are tried in order and the first that fits is taken: an order, then a
 * failure, then a result with neither.
 */
export const invokeOrder = pointToPoint.createStateConfig({
  invoke: {
    id: 'invokeOrder',
    src: 'invokeOrder',
    // For a ticket ordered by its outward journey alone, `returnService` is still null here.
    input: ({ context: { search, outboundService, returnService } }) => ({
      search,
      outboundService,
      returnService,
    }),
    onDone: [
      { guard: ({ event }) => event.output.order !== undefined, target: 'orderSuccess' },
      {
        // `resetState` has to come first: it blanks `lastApiError` and `failureReason`, which the
        // next action fills in. The other way round, the reason for the failure would be lost.
        guard: ({ event }) => event.output.failure !== undefined,
        target: 'orderError',
        actions: [
          'resetState',
          assign(({ event: { output } }) => ({
            lastApiError: output.failure?.error ?? new ApiErrorResponse(),
            failureReason: output.failure?.reason ?? null,
            services: new Services(),
          })),
        ],
      },
      // The customer has signed out meanwhile.
      { target: 'servicesPending', actions: 'resetState' },
    ],
    onError: { target: 'orderError', actions: 'resetState' },
  },
});
