import type { Order } from '@/model/order/Order';
import type { TripOrder } from '@/model/order/TripOrder';

/** Whether the order is refunded as a season ticket on a smartcard or barcode ticket. */
export const isItsoOrder = (order?: Order | null) =>
  Boolean(order && (order.isSmartcard() || order.isQorb()) && order.hasSeasonTrip());

export const getOrderTripFare = (trip?: TripOrder | null) =>
  (trip && (trip.getSeasonFare() ?? trip.getOutwardFare() ?? trip.getInwardFare())) ?? null;

export const getItsoOrderFare = (order?: Order | null) =>
  order && isItsoOrder(order) ? getOrderTripFare(order.trips[0]) : null;
