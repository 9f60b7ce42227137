import { Order } from '@/model/order/Order';
import type { TripOrder } from '@/model/order/TripOrder';
import { dispatch, store } from '@/store/handle';
import { getBasket, setChosenTrips, setUnexpectedTrips } from './basketSlice';
import { describeTrip, getStations } from './describeTrip';
import { getOrderState } from './orderSlice';
import { deleteOrderTrip, getOrder } from './requests';

/** The trip that an addition has just brought. */
export interface AddedTrip {
  readonly trip: TripOrder;
  /** Set if it has taken the place of an equal one. */
  readonly isReplacement?: boolean;
}

const getChosenTrips = () => getBasket(store.getState()).chosenTrips;

const count = (descriptions: readonly string[], description: string) =>
  descriptions.filter((other) => other === description).length;

/** Stands for all trips that are like none of the chosen ones. */
const UNKNOWN = '';

/**
 * The trips that the order holds more often than the customer has chosen them. A request to add one may be
 * carried out twice, or after the app has given it up and has said that the trip was not added.
 */
export const findRepeatedTrips = (
  { id: orderId, trips }: Order,
  added?: AddedTrip,
): readonly TripOrder[] => {
  const chosen = getChosenTrips();
  const basket = getOrderState(store.getState());
  // The customer may have begun another order since this one was asked for.
  if (!chosen || basket.orderId !== orderId) {
    return [];
  }
  const getKind = (trip: TripOrder) => {
    const description = describeTrip(trip);
    return chosen.some((one) => one.trip === description) ? description : UNKNOWN;
  };
  const kinds = trips.map(getKind);
  const wanted = chosen.filter(({ isRemoved }) => !isRemoved).map(({ trip }) => trip);
  // Some may only be described otherwise by now.
  const missing = [...new Set(wanted)].reduce(
    (sum, one) => sum + Math.max(0, count(wanted, one) - count(kinds, one)),
    0,
  );
  const addedKind = added && !added.isReplacement ? getKind(added.trip) : undefined;
  const getAllowed = (kind: string) =>
    (kind === UNKNOWN ? missing : count(wanted, kind)) + (kind === addedKind ? 1 : 0);

  const shown = basket.trips.map(({ id }) => id);
  const rank = ({ id }: TripOrder) => (id === added?.trip.id ? 0 : shown.includes(id) ? 1 : 2);
  return [...new Set(kinds)].flatMap((kind) =>
    trips
      .filter((_trip, index) => kinds[index] === kind)
      .sort((one, other) => rank(one) - rank(other))
      .slice(getAllowed(kind)),
  );
};

/**
 * Trips that cannot be taken out count as chosen from now on, and the customer is told that they are there. If one
 * is like another trip of the order, none does: nobody wants the same trip twice by mistake.
 */
const keepUnexpectedTrips = (order: Order, added?: AddedTrip) => {
  const chosen = getChosenTrips() ?? [];
  const left = findRepeatedTrips(order, added);
  const kept = new Set(left.map(describeTrip));
  const isLikeOther =
    kept.size < left.length ||
    chosen.some(({ trip }) => kept.has(trip)) ||
    (added && kept.has(describeTrip(added.trip)));
  if (left.length > 0 && !isLikeOther) {
    dispatch(setChosenTrips([...chosen, ...Array.from(kept, (trip) => ({ ticket: '', trip }))]));
    dispatch(setUnexpectedTrips(left.map(getStations)));
  }
};

const takeOut = async (order: Order, deviceToken: string | null, added?: AddedTrip) => {
  const repeated = findRepeatedTrips(order, added);
  if (repeated.length === 0 || order.isPaid()) {
    return order;
  }
  for (const { id } of repeated) {
    // Only what the order holds then tells whether it was done.
    await deleteOrderTrip(id, deviceToken).catch(() => {});
  }
  const left = await getOrder(order.id, deviceToken).catch(() => new Order());
  if (!left.id) {
    return order;
  }
  keepUnexpectedTrips(left, added);
  return left;
};

let takingOut: Promise<unknown> = Promise.resolve();

/** Returns the order as it is afterwards, which is the given one if nothing had to be taken out. */
export const takeOutRepeatedTrips = (...input: Parameters<typeof takeOut>) => {
  const own = takeOut(...input);
  takingOut = own;
  return own;
};

/** Call it before the first addition to an order of which nothing is known: what the basket shows was chosen. */
export const noteEarlierTrips = (trips: readonly TripOrder[]) => {
  if (!getChosenTrips()) {
    dispatch(setChosenTrips(trips.map((trip) => ({ ticket: '', trip: describeTrip(trip) }))));
  }
};

/** Remembers that the customer has chosen the trip, once more if there is an equal one. */
export const noteChosenTrip = (added: TripOrder, ticket: string) =>
  dispatch(setChosenTrips([...(getChosenTrips() ?? []), { ticket, trip: describeTrip(added) }]));

/**
 * Call it when the customer has taken the trip out of the order, or has been told that it is lost. It is named
 * by `describeTrip`.
 */
export const noteRemovedTrip = (removed: string) => {
  const chosen = getChosenTrips() ?? [];
  const index = chosen.findIndex(({ trip, isRemoved }) => trip === removed && !isRemoved);
  if (index >= 0) {
    dispatch(
      setChosenTrips(
        chosen.map((one, position) => (position === index ? { ...one, isRemoved: true } : one)),
      ),
    );
  }
};

let isAdding = false;

/**
 * Until it has ended, only the addition itself can tell a new trip from a repeated one. It waits for those that
 * are being taken out: the customer may have chosen one of them again.
 */
export const duringAddition = async <Result>(add: () => Promise<Result>) => {
  isAdding = true;
  try {
    await takingOut;
    return await add();
  } finally {
    isAdding = false;
  }
};

export const isTripBeingAdded = () => isAdding;
