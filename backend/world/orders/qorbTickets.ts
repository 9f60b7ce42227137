import { FulfilmentType } from '@/config/orders';
import { QorbCouponType, QorbStatus, QorbsClassType } from '@/config/qorbs';
import { Flexi } from '@/config/smartcards';
import type { Customer } from '../customers';
import { addDays, endOfDay } from '../timetable/serviceDay';
import { faresOf, type Order } from './order';

/** A barcode that shows a ticket. */
export type Coupon = {
  id: string;
  type: QorbCouponType;
  createdDate: string;
  validTo: string;
};

/** What has happened to a Qorb ticket since it was bought. */
export type QorbUse = {
  /** Where it does not follow from the dates. */
  status?: QorbStatus;
  /** The phone that holds the ticket, for good. */
  deviceId?: string;
  /** When each activated pass of a flexi ticket began. */
  passes: string[];
  coupons: Coupon[];
  shown: { couponId: string; date: string }[];
};

/** The tickets of Qorb orders, exchanged ones first; each keeps its id from the order. */
export const qorbTicketsOf = (orders: readonly Order[]) =>
  orders
    .filter(({ delivery }) => delivery?.fulfilmentMethod === FulfilmentType.QORB)
    .flatMap((order) =>
      [...(order.exchangedFares ?? []), ...faresOf(order)].flatMap(({ offer, tickets }) =>
        tickets.map((ticket) => {
          const validTo = `${addDays(offer.until, 1)}T04:29:00`;
          ticket.qorb ??= {
            passes: [],
            shown: [],
            coupons: [
              {
                id: `backup-${ticket.id}`,
                type: QorbCouponType.BACKUP,
                createdDate: order.purchased ?? '',
                validTo,
              },
            ],
          };
          const utn = `KVQ${String(ticket.id).padStart(8, '0')}`;
          return { order, offer, ticket, utn, validTo, use: ticket.qorb };
        }),
      ),
    );

export type QorbTicket = ReturnType<typeof qorbTicketsOf>[number];

export const couponRecord = ({ order, offer, ticket, utn }: QorbTicket, coupon: Coupon) => ({
  ...coupon,
  ticketId: ticket.id,
  customerId: order.customerId,
  barcode: [utn, offer.kind.code, offer.origin.nlc, offer.destination.nlc, coupon.id].join('/'),
  utn,
  railcardType: ticket.railcard?.code,
});

export const qorbStatusOf = ({ ticket, use, validTo }: QorbTicket, now: string): QorbStatus => {
  if (ticket.refunded) {
    return QorbStatus.REFUNDED;
  }
  return use.status ?? (validTo <= now ? QorbStatus.EXPIRED : QorbStatus.ACTIVE);
};

/** Whether the ticket can be exchanged for one between other stations. */
export const isExchangeable = (qorb: QorbTicket, now: string) =>
  !qorb.offer.kind.isFlexi && qorbStatusOf(qorb, now) === QorbStatus.ACTIVE;

/** For each ticket in use the newest coupon to show while the phone is offline. */
export const backupCoupons = (orders: readonly Order[], now: string) =>
  qorbTicketsOf(orders)
    .filter((qorb) => qorbStatusOf(qorb, now) === QorbStatus.ACTIVE)
    .flatMap((qorb) => {
      const coupon = qorb.use.coupons.findLast(({ type }) => type === QorbCouponType.BACKUP);
      return coupon ? { ...couponRecord(qorb, coupon), expired: coupon.validTo <= now } : [];
    });

/** A pass runs until the night after its day. */
export const endOfPass = ({ passes }: QorbUse) => {
  const last = passes.at(-1);
  return last && `${addDays(last.slice(0, 10), 1)}T04:29:00`;
};

/** The tickets as the app shows them. */
export const qorbTicketRecords = (
  orders: readonly Order[],
  { firstNames, surname }: Pick<Customer, 'firstNames' | 'surname'>,
  now: string,
) =>
  qorbTicketsOf(orders).map((qorb) => {
    const { order, offer, ticket, utn, use } = qorb;
    const { kind, period } = offer;
    const twoDigits = (count: number) => String(count).padStart(2, '0');
    return {
      id: ticket.id,
      ticketId: ticket.id,
      orderId: String(order.id),
      status: qorbStatusOf(qorb, now),
      origin: offer.origin,
      destination: offer.destination,
      validFromDate: `${offer.from}T00:00:00`,
      validToDate: endOfDay(offer.until),
      purchaseDateTime: order.purchased,
      ticketNumber: utn,
      ticketTypeCode: kind.code,
      validityPeriod: twoDigits(period.months) + twoDigits(period.days),
      routeCode: offer.route.code,
      route: offer.route.description,
      railcards: ticket.railcard ? [ticket.railcard.code] : [],
      ticketClass: kind.isFirstClass ? QorbsClassType.FIRST_CLASS : QorbsClassType.STANDARD,
      isAdult: ticket.adults > 0,
      price: ticket.price,
      firstName: firstNames,
      lastName: surname,
      assignedDeviceId: use.deviceId,
      canBeChangedOver: isExchangeable(qorb, now),
      isFlexi: kind.isFlexi,
      ...(kind.isFlexi && {
        totalPasses: Flexi.TOTAL_PASSES,
        usedPasses: use.passes.length,
        flexiActivations: use.passes.map((validFromDate) => ({ validFromDate })),
        flexiValidToDate: endOfPass(use),
      }),
    };
  });
