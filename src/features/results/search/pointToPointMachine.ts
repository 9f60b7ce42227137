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

/** Nobody refreshes a list that nobody sees, but who comes back to an old one gets it anew. */
const resting = {
  after: { JOURNEYS_UPDATE_DELAY: { guard: 'isSeen', target: 'servicesRefreshing' } },
} as const;

const comingBack = {
  LIST_SHOWN: { guard: 'isOverdue', target: 'servicesRefreshing', actions: 'noteReturn' },
} as const;

/** Keeps the services in the list for a customer who returns from the delivery step. */
const orderSuccess = pointToPoint.createStateConfig({
  on: { RESET_TICKET_TYPE: { target: 'servicesReady', actions: 'resetState' } },
});

/** The failure has emptied the list, so dismissing the error searches again. */
const orderError = pointToPoint.createStateConfig({
  tags: 'error',
  on: { ORDER_DISMISS_ERROR: 'servicesPending' },
});

/** Also used during a refresh, which the customer does not see. */
const singleList = pointToPoint.createStateConfig({
  on: {
    ...outwardList,
    OUTBOUND_SERVICE_ORDERED: { target: 'orderPending', actions: 'setOutboundService' },
  },
});

/** Single and open-return tickets: choosing the outward journey orders it. */
const single = pointToPoint.createStateConfig({
  initial: 'servicesPending',
  states: {
    ...searches,
    servicesReady: { ...resting, on: { ...singleList.on, ...comingBack } },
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

/**
 * Return tickets: the customer chooses the outward journey, then the return, and both are ordered
 * together.
 */
const returning = pointToPoint.createStateConfig({
  initial: 'servicesPending',
  states: {
    ...searches,
    servicesReady: { ...resting, on: { ...returnList.on, ...comingBack } },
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
    /** Asks the customer whether to buy a return fare that costs less than the two singles. */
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

/** Searches between two stations and orders the chosen services. */
export const pointToPointMachine = pointToPoint.createMachine({
  id: 'pointToPoint',
  context: initialState,
  initial: 'awaitingTicketType',
  on: {
    RESET_TICKET_TYPE: { target: '.awaitingTicketType', actions: 'resetState' },
    LIST_SHOWN: { actions: 'noteReturn' },
    LIST_LEFT: { actions: 'noteLeaving' },
  },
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
