import { RECENT_PURCHASE_LIMIT } from '@/config/journeyPlanner';
import type { FareOrder } from '@/model/order/FareOrder';
import type { Order } from '@/model/order/Order';

export interface RecentEntry {
  readonly tripId: string;
  /** The fare of the outward journey, or of the whole trip. */
  readonly fare: FareOrder;
  readonly order: Order;
}

const getEntries = (order: Order): RecentEntry[] =>
  order.trips.flatMap((trip) => {
    const [fare] = trip.getJourneyFares();
    return fare && !fare.isAdvance() ? { tripId: trip.id, fare, order } : [];
  });

const identify = ({ fare }: RecentEntry) =>
  [fare.origin?.nlc, fare.destination?.nlc, fare.getTicketTypeCode()].join('-');

/** The latest purchase of each ticket that can be bought again. */
export const getRecentEntries = (orders: readonly Order[] = []) => {
  const entries = new Map<string, RecentEntry>();
  for (const entry of orders.flatMap(getEntries)) {
    const identity = identify(entry);
    if (!entries.has(identity)) {
      entries.set(identity, entry);
    }
  }
  return [...entries.values()].slice(0, RECENT_PURCHASE_LIMIT);
};
