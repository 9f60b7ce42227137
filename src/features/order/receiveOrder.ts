import { castDraft, produce } from 'immer';
import {
  CONFIRMATION_DELAY_MS,
  finishPayment,
} from '@/features/payment/confirmation/finishPayment';
import { noteBackEndTime } from '@/model/order/backEndTime';
import type { Order } from '@/model/order/Order';
import type { TripOrder } from '@/model/order/TripOrder';
import { type GatewayError, isAnswered } from '@/services/gateway/gatewayError';
import { createQueue } from '@/services/tasks/createQueue';
import { dispatch, store } from '@/store/handle';
import { getBasket, setServices, setTickets } from './basketSlice';
import { type AskedTicket, type BasketTicket, matchTrips } from './basketTickets';
import { takeOverOrder, watchOrder } from './openOrder';
import { getOrderState } from './orderSlice';
import { deleteOrderTrip, getOrder } from './requests';

/**
 * Whatever changes the open order, or reads it in order to change it, takes its turn here. What runs in a turn must
 * not ask for another one: it would wait for itself.
 */
export const inTurn = createQueue();

export type OrderCheck =
  | { readonly state: 'open'; readonly order: Order; readonly isAdded?: boolean }
  /** The basket is empty, and the confirmation opens, unless the order was being paid just now. */
  | { readonly state: 'paid'; readonly order?: Order }
  /** The order has expired. */
  | { readonly state: 'over' }
  /** It has been given up meanwhile, or its customer has signed out. */
  | { readonly state: 'none' }
  /** Nothing is known about it, or it holds a trip that nobody wants: it must not be paid. */
  | {
      readonly state: 'unread';
      /** What the basket shows of it. */
      readonly order?: Order;
      readonly isAdded?: boolean;
      readonly failure?: Partial<GatewayError>;
    };

const readAnswer = (order: Order): OrderCheck => {
  if (!order.id) {
    return { state: 'unread' };
  }
  // Asked first: a paid order can be past its expiry.
  if (order.isPaid()) {
    return { state: 'paid', order };
  }
  return order.hasExpired() ? { state: 'over' } : { state: 'open', order };
};

export const readState = (order: Promise<Order>): Promise<OrderCheck> =>
  order.then(readAnswer, (failure: Partial<GatewayError>) => {
    noteBackEndTime(failure.response?.headers.date);
    return { state: 'unread', failure };
  });

const storeTickets = (tickets: readonly BasketTicket[]) => {
  const { services } = getBasket(store.getState());
  for (const { tripIds } of tickets) {
    const former = services[tripIds.at(-2) ?? ''];
    const current = tripIds.at(-1) ?? '';
    if (former && !services[current]) {
      dispatch(setServices({ [current]: former }));
    }
  }
  dispatch(setTickets(tickets));
};

/** The order with the trips that the customer wants, at their price; the one just added comes last. */
const keepWanted = (order: Order, unwanted: readonly TripOrder[], addedId?: string) => {
  const wanted = order.trips.filter((trip) => !unwanted.includes(trip));
  const isLast = ({ id }: TripOrder) => id === addedId;
  const trips = [...wanted.filter((trip) => !isLast(trip)), ...wanted.filter(isLast)];
  const surplus = unwanted.flatMap((trip) => trip.getProducts());
  return produce<Order>(order, (draft) => {
    draft.trips = castDraft(trips);
    draft.totalPrice -= surplus.reduce((sum, fare) => sum + fare.getTotalPrice(), 0);
  });
};

/** Takes out what nobody wants, shows the rest in the basket, and goes on until the order holds nothing else. */
const sortOut = async (returned: Order, asked?: AskedTicket): Promise<OrderCheck> => {
  let order = returned;
  let addedId: string | undefined;
  const tried: string[] = [];
  const stuck: string[] = [];
  for (;;) {
    const { tickets } = getBasket(store.getState());
    const { added, unwanted, ...found } = matchTrips(
      order.trips,
      tickets,
      addedId ? undefined : asked,
      stuck,
    );
    addedId ??= added?.id;
    const isAdded = addedId !== undefined;
    storeTickets(found.tickets);
    const shown = keepWanted(order, unwanted, addedId);
    takeOverOrder(shown);
    if (unwanted.length === 0) {
      return { state: 'open', order: shown, isAdded };
    }
    if (unwanted.some(({ id }) => tried.includes(id))) {
      return { state: 'unread', order: shown, isAdded };
    }
    const isOpen = watchOrder();
    for (const { id } of unwanted) {
      tried.push(id);
      await deleteOrderTrip(id, order.deviceToken).catch((failure) => {
        if (isAnswered(failure)) {
          stuck.push(id);
        }
      });
    }
    const left = await readState(getOrder(order.id, order.deviceToken));
    if (!isOpen()) {
      return { state: 'none' };
    }
    if (left.state !== 'open') {
      return left.state === 'unread' ? { state: 'unread', order: shown, isAdded } : left;
    }
    order = left.order;
  }
};

interface Expected {
  /** The ticket that the request is to add. */
  readonly asked?: AskedTicket;
  /** The order that the request is about, if it was chosen before the turn began. */
  readonly orderId?: string | null;
}

/**
 * Every order that the back end returns comes in here, and only in a turn: what it holds is compared with what the
 * customer has chosen, and shown in the basket.
 */
export const receiveOrder = async (
  request: () => Promise<Order>,
  { asked, orderId }: Expected = {},
): Promise<OrderCheck> => {
  const isOpen = watchOrder(orderId);
  const found = isOpen() ? await readState(request()) : undefined;
  if (!found || !isOpen()) {
    return { state: 'none' };
  }
  const sorted = found.state === 'open' ? await sortOut(found.order, asked) : found;
  if (sorted.state === 'paid' && sorted.order && !getOrderState(store.getState()).isLocked) {
    finishPayment(sorted.order, CONFIRMATION_DELAY_MS);
  }
  return sorted;
};
