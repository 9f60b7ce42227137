/*
 * Builds an order from a record and answers questions about payment, expiry, refunds, delivery and
 * collection. It asks its parts and combines their answers: the trips lead to fares and tickets,
 * the delivery tells how the tickets are received, and the payments tell how they were paid for.
 * Where a part is missing, the methods fall back to false, an empty list, 0 or undefined. Marking
 * an order as a payment summary yields a copy.
 */
import type { TZDate } from '@date-fns/tz';
import { startOfDay } from 'date-fns';
import { produce } from 'immer';
import { COLLECTION_WINDOW_DAYS_DEFAULT, OrderStates } from '@/config/orders';
import { ORDER_REFUND_STATUS } from '@/config/refunds';
import {
  construct,
  fields,
  Model,
  resolveAllWith,
  resolveAllWithOptionalValues,
  resolveWith,
} from '../build';
import { ServiceTime } from '../ServiceTime';
import { AmendedTicket } from './AmendedTicket';
import { hasPassed } from './backEndTime';
import { DeliveryOrder } from './DeliveryOrder';
import { OrderPromotionalDiscount } from './OrderPromotionalDiscount';
import { OrderSundry } from './OrderSundry';
import { Payments } from './Payments';
import { TripOrder } from './TripOrder';

/**
 * Typed as strings because the state in a record can be any text; one that is not listed here,
 * even an unknown one, counts as unpaid.
 */
const paidStates: readonly string[] = [
  OrderStates.COMPLETE,
  OrderStates.PENDING,
  OrderStates.UNDER_REVIEW,
  OrderStates.FULFILLED,
  OrderStates.FRAUD,
  OrderStates.REFUNDED,
];

const getTickets = (trips: readonly TripOrder[]) => trips.flatMap((trip) => trip.getTickets());

/** A basket or a purchase; without a record, an empty order. */
export class Order extends Model {
  readonly id: string = '';
  /** Identifies the device that made a guest's order. */
  readonly deviceToken: string = '';
  readonly email: string = '';
  readonly expiry: ServiceTime | null = null;
  readonly customerId?: string;
  readonly customerName: string = '';
  readonly collectionReference: string = '';
  readonly delivery: DeliveryOrder | null = null;
  readonly payments?: Payments;
  readonly state: string = OrderStates.INCOMPLETE;
  readonly trips: readonly TripOrder[] = [];
  /** Pence. */
  readonly totalPrice: number = 0;
  readonly brand?: string;
  readonly rewardName?: string;
  readonly promotionalDiscount?: OrderPromotionalDiscount;
  readonly purchaseDate?: string;
  readonly amendedTickets?: readonly AmendedTicket[];
  readonly refundsLocked?: boolean;
  readonly refundCanBeAttemptedOffline: boolean = false;
  readonly refundCanBeAttemptedOnline: boolean = false;
  readonly alreadyPaidForRefund?: boolean;
  readonly sundries: readonly OrderSundry[] = [];
  readonly nlc?: string;
  readonly canBeChangedOver?: boolean;
  readonly isPaymentSummary: boolean = false;

  constructor(record?: object) {
    super();
    // Leaves the field defaults in place, so an empty order has empty lists for its trips and
    // sundries.
    if (!record) {
      return;
    }
    construct<Order>(this, record, {
      id: fields.id,
      deviceToken: fields.string,
      email: fields.string,
      expiry: fields.serviceTime,
      customerId: fields.string,
      customerName: fields.string,
      collectionReference: fields.string,
      delivery: resolveWith(DeliveryOrder),
      payments: resolveWith(Payments),
      state: fields.string,
      trips: resolveAllWith(TripOrder),
      totalPrice: fields.number,
      brand: fields.string,
      rewardName: fields.string,
      promotionalDiscount: resolveWith(OrderPromotionalDiscount),
      purchaseDate: fields.string,
      amendedTickets: resolveAllWith(AmendedTicket),
      refundsLocked: fields.boolean,
      refundCanBeAttemptedOffline: fields.boolean,
      refundCanBeAttemptedOnline: fields.boolean,
      alreadyPaidForRefund: fields.boolean,
      sundries: resolveAllWithOptionalValues(OrderSundry),
      nlc: fields.string,
      canBeChangedOver: fields.boolean,
    });
  }

  isPaid() {
    return paidStates.includes(this.state);
  }

  hasExpired() {
    // Either source is enough: the state can say so before the expiry time is reached, and an
    // order with no expiry relies on its state.
    return this.state === OrderStates.EXPIRED || hasPassed(this.expiry);
  }

  setAsPaymentSummary() {
    // Only the draft is changed, and produce returns a new order built from it. Immer drafts a
    // class instance only if its class is marked as immerable.
    return produce<Order>(this, (order) => {
      order.isPaymentSummary = true;
    });
  }

  get isRefundsLocked() {
    return this.refundsLocked;
  }

  get isFullRefund() {
    return this.getOrderRefundStatus() === ORDER_REFUND_STATUS.FULLY_REFUNDED;
  }

  getOrderRefundStatus(): ORDER_REFUND_STATUS {
    const tickets = getTickets(this.trips);
    // Must come before the check with every, which also holds for an empty list: an order without
    // tickets would otherwise count as fully refunded.
    if (!tickets.some((ticket) => ticket.isRefunded)) {
      return ORDER_REFUND_STATUS.NOT_REFUNDED;
    }
    return tickets.every((ticket) => ticket.isRefunded)
      ? ORDER_REFUND_STATUS.FULLY_REFUNDED
      : ORDER_REFUND_STATUS.PARTIALLY_REFUNDED;
  }

  /** Looks at the journey fares only; `hasRefundableTicket` includes PlusBus tickets. */
  getIsOrderHasRefundableTicket() {
    return getTickets(this.trips).some((ticket) => ticket.isRefundable);
  }

  hasRefundableTicket() {
    return this.trips.some((trip) => trip.hasRefundableTicket());
  }

  hasRefundablePaymentType() {
    // A card is enough on its own, even next to PayPal. Vouchers count only while there is no
    // PayPal payment.
    return (
      this.hasCardPayments() ||
      this.hasHostedCards() ||
      (this.hasVoucherPayment() && !this.hasPayPalPayment())
    );
  }

  canRefundOnline() {
    return this.refundCanBeAttemptedOnline;
  }

  canRefundOffline() {
    return this.refundCanBeAttemptedOffline;
  }

  isRefundable() {
    return this.canRefundOnline() || this.canRefundOffline();
  }

  isCollectAtStation() {
    // With no delivery, this and the five tests below are false.
    return this.delivery?.isStationCollection() ?? false;
  }

  isSmartcard() {
    return this.delivery?.isSmartcard() ?? false;
  }

  isQorb() {
    return this.delivery?.isQorb() ?? false;
  }

  isETicket() {
    return this.delivery?.isETicket() ?? false;
  }

  isPostalTicket() {
    return this.delivery?.isPostalTicket() ?? false;
  }

  isPrintTicket() {
    return this.delivery?.isPrintTicket() ?? false;
  }

  isCollected() {
    return this.isCollectAtStation() && this.trips.every((trip) => trip.isPrinted());
  }

  isMultiSmartcard() {
    const tickets = this.getProducts().flatMap((fare) => fare.tickets);
    // A second trip is enough by itself, whatever number of tickets it holds.
    return this.isSmartcard() && (this.trips.length > 1 || tickets.length > 1);
  }

  getCollectionStartDate(): ServiceTime | TZDate {
    // A start date from the record wins over the calculated one. The two differ in type, so a
    // caller must cope with a ServiceTime as well as a TZDate.
    return this.delivery?.collectionStartDate ?? this.getEarliestCollectionDate();
  }

  /**
   * The start of the first day on which the tickets can be collected; today if the travel day is
   * unknown.
   */
  getEarliestCollectionDate(): TZDate {
    const now = ServiceTime.now();
    // 0 days count as missing.
    const days = this.delivery?.collectionWindowDays || COLLECTION_WINDOW_DAYS_DEFAULT;
    // Only the first trip counts. With 8 stored days and a journey on 20 August, 7 days are taken
    // off and collection opens on 13 August. Without a trip or a time, opens is undefined.
    const opens = this.trips[0]?.getEarliestTime()?.minus({ days: days - 1 });
    // An opening day in the past gives way to today. startOfDay works in the time zone of the
    // TZDate it is given, so midnight does not depend on the device's zone.
    return startOfDay((opens && opens > now ? opens : now).datetime);
  }

  getEarliestDepartureDate() {
    // Trips need not be in date order, hence the minimum; those without a time are removed first.
    const times = this.trips
      .map((trip) => trip.getEarliestTime())
      .filter((time) => time !== undefined);
    return times.length > 0 ? ServiceTime.min(times) : undefined;
  }

  hasManyPassengers() {
    // Judged trip by trip: one adult on one trip and one child on another are not many passengers.
    return this.trips.some((trip) => trip.getTotalMaxAdults() + trip.getTotalMaxChildren() > 1);
  }

  hasChildren() {
    return this.trips.some((trip) => trip.getTotalMaxChildren() > 0);
  }

  hasSeasonTrip() {
    return this.trips.some((trip) => trip.isSeason());
  }

  hasDayTrip() {
    return this.trips.some((trip) => trip.isDay());
  }

  hasSmartCarnetTrip() {
    return this.trips.some((trip) => trip.hasSmartCarnetFare());
  }

  getProducts() {
    return this.trips.flatMap((trip) => trip.getProducts());
  }

  getFareByTicketId(ticketId: number) {
    return this.getProducts().find((fare) => fare.tickets.some((ticket) => ticket.id === ticketId));
  }

  /** Pence. */
  getBookingFeePrice() {
    // Takes the first booking fee and adds up no others; without one the result is 0.
    return this.sundries.find((sundry) => sundry.isBookingFee())?.price ?? 0;
  }

  getCardPayments() {
    // Hosted cards can appear here when there are no other cards, so a non-empty list does not
    // prove that a non-hosted card was used.
    return this.payments?.getCards() ?? [];
  }

  getCardPayment() {
    return this.getCardPayments()[0];
  }

  hasCardPayments() {
    return this.getCardPayments().length > 0;
  }

  hasHostedCards() {
    return this.payments?.hasHostedCards() ?? false;
  }

  hasVoucherPayment() {
    return this.payments?.hasVoucherPayment() ?? false;
  }

  getGooglePayPayment() {
    // Here and in the next three methods the first payment stands for the whole list. An empty
    // list gives undefined, so it counts as no payment of that kind.
    return this.payments?.googlePay?.[0];
  }

  getApplePayPayment() {
    return this.payments?.applePay?.[0];
  }

  getPayPalPayment() {
    return this.payments?.paypal?.[0];
  }

  getAmazonPayment() {
    return this.payments?.amazonPay?.[0];
  }

  hasPayPalPayment() {
    return this.getPayPalPayment() !== undefined;
  }

  hasAmazonPayment() {
    return this.getAmazonPayment() !== undefined;
  }
}
