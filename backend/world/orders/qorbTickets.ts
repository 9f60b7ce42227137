import { FulfilmentType } from '@/config/orders';
import { QorbCouponType } from '@/config/qorbs';
import { addDays } from '../timetable/serviceDay';
import { faresOf, type Order } from './order';

/** The tickets of Qorb orders; each keeps its id from the order. */
export const qorbTicketsOf = (orders: readonly Order[]) =>
  orders
    .filter(({ delivery }) => delivery?.fulfilmentMethod === FulfilmentType.QORB)
    .flatMap((order) =>
      faresOf(order).flatMap(({ offer, tickets }) =>
        tickets.map((ticket) => ({
          order,
          offer,
          ticket,
          utn: `KVQ${String(ticket.id).padStart(8, '0')}`,
          validTo: `${addDays(offer.until, 1)}T04:29:00`,
        })),
      ),
    );

/** Coupons for all tickets still in use, to show while the phone is offline. */
export const backupCoupons = (orders: readonly Order[], now: string) =>
  qorbTicketsOf(orders)
    .filter(({ ticket, validTo }) => !ticket.refunded && validTo > now)
    .map(({ order, offer, ticket, utn, validTo }) => ({
      id: `backup-${ticket.id}`,
      ticketId: ticket.id,
      customerId: order.customerId,
      type: QorbCouponType.BACKUP,
      barcode: [utn, offer.kind.code, offer.origin.nlc, offer.destination.nlc, offer.until].join(
        '/',
      ),
      utn,
      createdDate: order.purchased,
      validTo,
      railcardType: ticket.railcard?.code,
      expired: false,
    }));
