import type { Customer } from '../customers';
import { orderedFareRecord } from './fareRecord';
import { isPaid, type Order, promotionOf, type Trip, ticketsOf, totalOf } from './order';

const tripRecord = (order: Order, { id, fares }: Trip) => ({
  id: `orders/${order.id}/trips/${id}`,
  bookingStatus: isPaid(order) ? 'Booked' : 'Open',
  bookingReference: isPaid(order) ? `B${id}` : null,
  selfPrintPassenger: null,
  itso: order.delivery?.fulfilmentMethod === '00001',
  fares: Object.fromEntries(fares.map((fare) => [fare.role, orderedFareRecord(fare)])),
});

export const orderRecord = (order: Order, now: string, customer?: Customer) => {
  const promotion = order.delivery?.isDiscountLost ? undefined : promotionOf(order);
  const isOpen = order.state === 'Incomplete';
  const hasRefundable = ticketsOf(order).some(({ refundState }) => refundState === 'refundable');
  const discounts = ticketsOf(order).map((ticket) => ticket.promotionalDiscount ?? 0);
  return {
    id: String(order.id),
    deviceToken: order.deviceToken,
    email: order.email ?? '',
    ...(order.customerId && { customerId: String(order.customerId) }),
    customerName: customer ? `${customer.firstNames} ${customer.surname}` : '',
    collectionReference: order.collectionReference,
    brand: order.tenant,
    rewardName: order.rewardName,
    state: isOpen && order.expiry < now ? 'Expired' : order.state,
    ...(isOpen && { expiry: order.expiry }),
    purchaseDate: order.purchased,
    totalPrice: totalOf(order),
    refundsLocked: false,
    refundCanBeAttemptedOnline: isPaid(order) && hasRefundable,
    refundCanBeAttemptedOffline: false,
    alreadyPaidForRefund: false,
    canBeChangedOver: order.delivery?.internalName === 'qorb',
    promotionalDiscount: promotion
      ? {
          discountCode: promotion.code,
          promoCode: promotion.code,
          value: discounts.reduce((total, discount) => total + discount, 0),
        }
      : null,
    sundries: [],
    amendedTickets: [],
    payments: order.payments,
    delivery: order.delivery ?? null,
    trips: order.trips.map((trip) => tripRecord(order, trip)),
  };
};
