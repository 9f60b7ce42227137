import {
  initialState,
  invokeInwardServices,
  invokeOrder,
  invokeRefresh,
  invokeServices,
  pointToPoint,
} from './pointToPointSetup';

const searching = pointToPoint.createStateConfig({ ...invokeServices, tags: 'loading' });
const inwardSearching = pointToPoint.createStateConfig({
  ...invokeInwardServices,
  tags: 'loading',
});
const ordering = pointToPoint.createStateConfig({ ...invokeOrder, tags: 'orderLoading' });

const searches = {
  servicesPending: searching,
  earlierPending: searching,
  laterPending: searching,
  realTimePending: searching,
} as const;

const outwardList = {
  EARLIER_REQUESTED: { target: 'earlierPending', actions: 'setSearch' },
  LATER_REQUESTED: { target: 'laterPending', actions: 'setSearch' },
  REALTIME_REQUESTED: { target: 'realTimePending', actions: 'setSearch' },
} as const;

/** The list keeps its services, so that the customer finds them on the way back from the delivery step. */
const orderSuccess = pointToPoint.createStateConfig({
  on: { RESET_TICKET_TYPE: { target: 'servicesReady', actions: 'resetState' } },
});

/** The failure emptied the list: left so, it would read as if there were no trains. */
const orderError = pointToPoint.createStateConfig({
  tags: 'error',
  on: { ORDER_DISMISS_ERROR: 'servicesPending' },
});

/** A press counts while the list is refreshed, too: the customer does not see the refresh. */
const singleList = pointToPoint.createStateConfig({
  on: {
    ...outwardList,
    OUTBOUND_SERVICE_ORDERED: { target: 'orderPending', actions: 'setOutboundService' },
  },
});

/** Single and open-return tickets: the chosen way out is ordered at once. */
const single = pointToPoint.createStateConfig({
  initial: 'servicesPending',
  states: {
    ...searches,
    servicesReady: { ...singleList, after: { JOURNEYS_UPDATE_DELAY: 'servicesRefreshing' } },
    servicesRefreshing: { ...singleList, ...invokeRefresh },
    orderPending: ordering,
    orderSuccess,
    orderError,
  },
});

const returnList = pointToPoint.createStateConfig({
  on: {
    ...outwardList,
    OUTBOUND_SERVICE_SELECTED: { target: 'inwardServicesReady', actions: 'setOutboundService' },
    LATER_UNAVAILABLE: { actions: 'setLaterUnavailable' },
  },
});

/** Return tickets: the way out is chosen first, then the way back, and both are ordered together. */
const returning = pointToPoint.createStateConfig({
  initial: 'servicesPending',
  states: {
    ...searches,
    servicesReady: { ...returnList, after: { JOURNEYS_UPDATE_DELAY: 'servicesRefreshing' } },
    servicesRefreshing: { ...returnList, ...invokeRefresh },
    inwardServicesReady: {
      on: {
        EARLIER_RETURN_REQUESTED: { target: 'inwardEarlierPending', actions: 'setSearch' },
        LATER_RETURN_REQUESTED: { target: 'inwardLaterPending', actions: 'setSearch' },
        RETURN_SERVICE_ORDERED: { target: 'orderPending', actions: 'setReturnService' },
        RETURN_SERVICE_CHEAPER_DETECTED: {
          target: 'cheaperPending',
          actions: ['setCheaperTicketDiff', 'setReturnService'],
        },
      },
    },
    inwardEarlierPending: inwardSearching,
    inwardLaterPending: inwardSearching,
    /** The customer is asked whether to buy one return fare, which costs less than the two singles. */
    cheaperPending: {
      tags: 'cheaperModal',
      on: {
        DISMISS_CHEAPER_MODAL: 'orderPending',
        PURCHASE_CHEAPER_TICKET: { target: 'orderPending', actions: 'setOutboundService' },
      },
    },
    orderPending: ordering,
    orderSuccess,
    orderError,
  },
});

/** Runs a search between two stations and turns the chosen services into an order. */
export const pointToPointMachine = pointToPoint.createMachine({
  id: 'pointToPoint',
  context: initialState,
  initial: 'awaitingTicketType',
  on: { RESET_TICKET_TYPE: { target: '.awaitingTicketType', actions: 'resetState' } },
  states: {
    awaitingTicketType: {
      tags: 'loading',
      on: {
        SINGLE_SERVICES_REQUESTED: { target: 'single', actions: 'setSearch' },
        RETURN_SERVICES_REQUESTED: { target: 'return', actions: 'setSearch' },
      },
    },
    single,
    return: returning,
  },
});
