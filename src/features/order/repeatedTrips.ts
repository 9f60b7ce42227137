import { deleteOrderTrip } from '@/features/delivery/requests';
import type { Order } from '@/model/order/Order';
import type { TripOrder } from '@/model/order/TripOrder';
import { dispatch, store } from '@/store/handle';
import { getBasket, setChosenTrips } from './basketSlice';
import { describeTrip } from './describeTrip';
import { getOrderState } from './orderSlice';
import { getOrder } from './requests';

/** The trip that an addition has just brought. */
export interface AddedTrip {
  readonly trip: TripOrder;
  /** Set if it has taken the place of an equal one. */
  readonly isReplacement?: boolean;
}

const getChosenTrips = () => getBasket(store.getState()).chosenTrips;

const count = (descriptions: readonly string[], description: string) =>
  descriptions.filter((other) => other === description).length;

/**
 * The trips that the order holds more often than the customer has chosen them. A request to add one may be
 * carried out twice, or long after the app has given it up.
 */
export const findRepeatedTrips = ({ trips }: Order, added?: AddedTrip): readonly TripOrder[] => {
  const chosen = getChosenTrips();
  if (!chosen) {
    return [];
  }
  const described = trips.map((trip) => ({ trip, description: describeTrip(trip) }));
  const present = described.map(({ description }) => description);
  const wanted = chosen.filter(({ isRemoved }) => !isRemoved).map(({ trip }) => trip);
  // Some may only be described otherwise by now.
  const missing = [...new Set(wanted)].reduce(
    (sum, one) => sum + Math.max(0, count(wanted, one) - count(present, one)),
    0,
  );
  const addedDescription = added && !added.isReplacement ? describeTrip(added.trip) : undefined;
  const getAllowed = (description: string) =>
    chosen.some(({ trip }) => trip === description)
      ? count(wanted, description) + (description === addedDescription ? 1 : 0)
      : 1 + missing;

  const shown = getOrderState(store.getState()).trips.map(({ id }) => id);
  const rank = ({ id }: TripOrder) => (id === added?.trip.id ? 0 : shown.includes(id) ? 1 : 2);
  return [...new Set(present)].flatMap((description) =>
    described
      .filter((one) => one.description === description)
      .map(({ trip }) => trip)
      .sort((one, other) => rank(one) - rank(other))
      .slice(getAllowed(description)),
  );
};

/** Returns the order as it is afterwards, which is the given one if nothing had to be taken out. */
export const takeOutRepeatedTrips = async (
  order: Order,
  deviceToken: string | null,
  added?: AddedTrip,
) => {
  const repeated = findRepeatedTrips(order, added);
  if (repeated.length === 0 || order.isPaid()) {
    return order;
  }
  for (const { id } of repeated) {
    // Only what the order holds then tells whether it was done.
    await deleteOrderTrip(id, deviceToken).catch(() => {});
  }
  const left = await getOrder(order.id, deviceToken).catch(() => order);
  return left.id ? left : order;
};

/**
 * What was in the basket before a trip was added counts as chosen too: all of it if nothing is known yet, else
 * the trips like the new one. They may have come by an addition that got no answer.
 */
export const noteEarlierTrips = (
  { trips }: Order,
  added: TripOrder,
  idsBefore: readonly string[],
) => {
  const chosen = getChosenTrips();
  const isUnknown = (description: string) =>
    !chosen ||
    (description === describeTrip(added) && chosen.every(({ trip }) => trip !== description));
  const earlier = trips
    .filter((trip) => idsBefore.includes(trip.getCleanId()))
    .map(describeTrip)
    .filter(isUnknown);
  dispatch(setChosenTrips([...(chosen ?? []), ...earlier.map((trip) => ({ ticket: '', trip }))]));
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

/** Until it has ended, only the addition itself can tell a new trip from a repeated one. */
export const duringAddition = async <Result>(add: () => Promise<Result>) => {
  isAdding = true;
  try {
    return await add();
  } finally {
    isAdding = false;
  }
};

export const isTripBeingAdded = () => isAdding;
