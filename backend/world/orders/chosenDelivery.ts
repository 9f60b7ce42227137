import { OrderDeliveryType } from '@/config/orders';
import { fromText, timeText } from '../clock';
import { stationByCode } from '../stations';
import { deliveries } from './deliveries';
import type { deliveryOptionsFor } from './deliveryOptions';
import { type Order, ticketsOf } from './order';
import { OrderProblem } from './orders';

export type PostedDelivery = {
  deliveryMethodId: string;
  price: number;
  fulfilmentMethod: string;
  collectionStartDate?: string | null;
  collectionWindowDays?: number | null;
  collectionLocation?: string | null;
};

export type PostedPassenger = {
  ticketId: number;
  photocardDetails?: object | null;
  smartcardDetails?: object | null;
};

const { QORB, SMARTCARD, STATION } = OrderDeliveryType;

/** Takes the discount off the tickets, or puts it on them again. */
const setDiscount = (order: Order, isLost: boolean) => {
  for (const ticket of ticketsOf(order)) {
    const discount = (ticket.promotionalDiscount ?? 0) + (ticket.lostDiscount ?? 0);
    ticket.price += (isLost ? discount : 0) - (ticket.lostDiscount ?? 0);
    ticket.promotionalDiscount = isLost ? 0 : discount;
    ticket.lostDiscount = isLost ? discount : 0;
  }
};

const checkPassengers = (
  order: Order,
  internalName: string,
  passengers: readonly PostedPassenger[],
) => {
  const [trip] = order.trips;
  const tickets = trip?.fares.flatMap((fare) => fare.tickets) ?? [];
  const isSeason = trip?.fares.some(({ offer }) => offer.kind.isSeason) ?? false;
  const isPhotocardNeeded = internalName === QORB || (internalName === STATION && isSeason);
  if (!isPhotocardNeeded && internalName !== SMARTCARD) {
    return;
  }
  const named = passengers
    .filter((one) => (isPhotocardNeeded ? one.photocardDetails : one.smartcardDetails))
    .map(({ ticketId }) => ticketId);
  if (tickets.length !== named.length || !tickets.every(({ id }) => named.includes(id))) {
    throw new OrderProblem('The passengers are not those of the tickets in the first trip.');
  }
};

/** Sets the order's delivery if it is one of its options and complete. */
export const chooseDelivery = (
  order: Order,
  options: ReturnType<typeof deliveryOptionsFor>,
  posted: PostedDelivery,
  passengers: readonly PostedPassenger[],
) => {
  const option = options.find(({ id }) => id === posted.deliveryMethodId);
  const isBlocked = option?.errors.some(
    (error) => !/^(NotLoggedIn|NoSmartcard)/.test(Object.keys(error)[0] ?? ''),
  );
  if (!option || isBlocked || option.price !== posted.price) {
    throw new OrderProblem('The order cannot be delivered in this way.');
  }
  const location = stationByCode(posted.collectionLocation ?? '');
  const { internalName } = option;
  if ((internalName === SMARTCARD || internalName === STATION) && !location) {
    throw new OrderProblem('The delivery names no station that exists.');
  }
  checkPassengers(order, internalName, passengers);
  const startDate = posted.collectionStartDate;
  order.delivery = {
    ...deliveries[option.name],
    address: null,
    collectionLocation: location ?? null,
    collectionStartDate: startDate ? timeText(fromText(startDate)) : null,
    collectionWindowDays: posted.collectionWindowDays ?? null,
  };
  setDiscount(order, Boolean(order.delivery.isDiscountLost));
};
