import { ChangeoverPaymentType } from '@/config/changeovers';
import { QorbStatus } from '@/config/qorbs';
import { type Clock, dateText, timeText } from './clock';
import { isInLondonZones, type Offer, priceOf } from './fares/offers';
import { seasonOffers } from './fares/seasonFares';
import {
  faresOf,
  type Order,
  type OrderedFare,
  type Payment,
  type PaymentMethod,
} from './orders/order';
import type { Orders } from './orders/orders';
import { isExchangeable, qorbTicketsOf } from './orders/qorbTickets';
import { PaymentProblem } from './payments/PaymentProblem';
import type { Payments } from './payments/payments';
import type { VoucherPart, Vouchers } from './payments/vouchers';
import { giveBack, type MoneyBack, splitMoney } from './refunds/moneyBack';
import type { Station } from './stations';
import { minutesAt } from './timetable/serviceDay';

interface Changeover {
  readonly id: number;
  readonly customerId: number;
  /** What the customer pays with the fee, in pence; negative for money back. */
  readonly price: number;
  readonly order: Order;
  /** The ticket that is given up. */
  readonly formerId: number;
  /** The new ticket; without it the journey stays as it is. */
  readonly offer?: Offer;
  isDone: boolean;
}

const DAY_MINUTES = 24 * 60;
const DAYS_PER_WEEK = 5;

const refundTypes: Readonly<Partial<Record<PaymentMethod, ChangeoverPaymentType>>> = {
  cards: ChangeoverPaymentType.CARD,
  hostedCards: ChangeoverPaymentType.HOSTED_CARD,
  paypal: ChangeoverPaymentType.PAY_PAL,
  applePay: ChangeoverPaymentType.APPLE_PAY,
  googlePay: ChangeoverPaymentType.GOOGLE_PAY,
};

/** Season tickets that customers exchange for others, from the draft until they are paid. */
export class Changeovers {
  /** In pence, for every changeover. */
  readonly fee = 500;
  private readonly drafts = new Map<number, Changeover>();

  constructor(
    private readonly clock: Clock,
    private readonly newId: () => number,
    private readonly payments: Payments,
    private readonly vouchers: Vouchers,
    private readonly orders: Orders,
  ) {}

  /** The ticket of the order that can be exchanged. */
  private formerOf(order: Order) {
    const now = timeText(this.clock.now());
    return qorbTicketsOf([order]).findLast((qorb) => isExchangeable(qorb, now));
  }

  /** What each class of the new journey would cost for the days that are left. */
  optionsFor(order: Order, origin: Station, destination: Station) {
    const former = this.formerOf(order);
    if (!former || (isInLondonZones(origin) && isInLondonZones(destination))) {
      return [];
    }
    const { from, until, period } = former.offer;
    const today = dateText(this.clock.now());
    const countDays = (start: string) => Math.round(minutesAt(start, until) / DAY_MINUTES) + 1;
    const daysRemaining = Math.min(countDays(today), countDays(from));
    const forRest = (price: number) => Math.round((price * daysRemaining) / countDays(from));
    const sale = {
      origin,
      destination,
      start: from,
      isAdult: former.ticket.adults > 0,
      railcard: former.ticket.railcard?.code,
      daysPerWeek: DAYS_PER_WEEK,
    };
    return seasonOffers(sale, `P${period.months}M${period.days}D`).map((offer) => {
      const credit = forRest(former.ticket.price);
      const amountDue = forRest(priceOf(offer));
      const calculation = {
        payDifference: amountDue - credit,
        daysRemaining,
        credit,
        amountDue,
        originalSeasonTicketPrice: former.ticket.price,
        newSeasonTicketPrice: priceOf(offer),
      };
      return { offer, calculation };
    });
  }

  draft(customerId: number, price: number, orderId: number, offer?: Offer) {
    const order = this.orders.byId(orderId);
    const formerId = order && this.formerOf(order)?.ticket.id;
    if (!order || !formerId) {
      throw new PaymentProblem('The order holds no ticket that can be exchanged.');
    }
    const changeover: Changeover = {
      id: this.newId(),
      customerId,
      price,
      order,
      formerId,
      offer,
      isDone: false,
    };
    this.drafts.set(changeover.id, changeover);
    return changeover;
  }

  byId(id: string) {
    return this.drafts.get(Number(id));
  }

  /** Ends a changeover whose card was charged. */
  fulfil(changeover: Changeover, reference: string) {
    if (changeover.isDone) {
      return;
    }
    const charge = this.payments.chargeUnder(reference);
    if (!charge) {
      throw new PaymentProblem('No card was charged under this reference.');
    }
    const { amount, transactionId, details } = charge;
    this.complete(changeover, 'hostedCards', { amount, transactionId, ...details });
  }

  payByWallet(
    changeover: Changeover,
    method: PaymentMethod,
    amount: number,
    details: Partial<Payment>,
  ) {
    this.checkOpen(changeover);
    this.checkSum(changeover, amount);
    const { transactionId } = this.payments.charge(`changeover ${changeover.id}`, amount, details);
    this.complete(changeover, method, { amount, transactionId, ...details });
  }

  /** Also confirms a changeover that costs nothing. */
  payByVouchers(changeover: Changeover, parts: readonly VoucherPart[]) {
    this.checkOpen(changeover);
    const amount = parts.reduce((total, part) => total + part.amount, 0);
    if (amount !== changeover.price) {
      throw new PaymentProblem(`The eVouchers pay ${amount} of ${changeover.price} pence.`);
    }
    this.vouchers.hold(changeover.id, changeover.customerId, parts);
    this.complete(changeover);
  }

  private moneyBack({ order, price }: Changeover): MoneyBack {
    return price < 0 ? splitMoney(order, -price) : { shares: [], vouchers: 0 };
  }

  /** Where the money of a refund would go. */
  refundLines(changeover: Changeover) {
    const { shares, vouchers } = this.moneyBack(changeover);
    return [
      ...shares.map(({ method, payment, amount }) => ({
        type: refundTypes[method] ?? ChangeoverPaymentType.CARD,
        originalAmount: payment.amount,
        amountToRefund: amount,
        accountEmail: payment.paypalAccount,
        cardType: payment.cardType,
        cardPan: payment.cardPan ?? payment.pan,
      })),
      { type: ChangeoverPaymentType.VOUCHER, originalAmount: vouchers, amountToRefund: vouchers },
    ];
  }

  refund(changeover: Changeover) {
    this.checkOpen(changeover);
    if (changeover.price >= 0) {
      throw new PaymentProblem('There is nothing to refund.');
    }
    const money = this.moneyBack(changeover);
    giveBack(money);
    if (money.vouchers > 0) {
      this.vouchers.issue(this.newId(), changeover.customerId, money.vouchers);
    }
    this.replaceTicket(changeover);
  }

  private checkOpen({ isDone, order, formerId }: Changeover) {
    if (isDone || this.formerOf(order)?.ticket.id !== formerId) {
      throw new PaymentProblem('The ticket has been changed already.');
    }
  }

  /** What is charged and what is held of eVouchers must make up the price. */
  private checkSum({ id, price }: Changeover, amount: number) {
    const paid = amount + this.vouchers.heldFor(id);
    if (paid !== price) {
      throw new PaymentProblem(`The payments add up to ${paid} of ${price} pence.`);
    }
  }

  private complete(
    changeover: Changeover,
    method?: PaymentMethod,
    payment: Omit<Payment, 'id'> = { amount: 0 },
  ) {
    this.checkOpen(changeover);
    this.checkSum(changeover, payment.amount);
    const spent = this.vouchers.spendHeld(changeover.id);
    const { payments } = changeover.order;
    if (method) {
      payments[method] = [...(payments[method] ?? []), { ...payment, id: String(this.newId()) }];
    }
    if (spent > 0) {
      const warrant = { id: String(this.newId()), amount: spent };
      payments.warrants = [...(payments.warrants ?? []), warrant];
    }
    this.replaceTicket(changeover);
  }

  /** The new ticket takes the place of the old one, which the order keeps apart. */
  private replaceTicket(changeover: Changeover) {
    changeover.isDone = true;
    const { order, formerId, offer } = changeover;
    for (const { ticket, use } of qorbTicketsOf([order])) {
      if (ticket.id === formerId) {
        use.status = QorbStatus.REPLACED;
      }
    }
    const isFormer = ({ tickets }: OrderedFare) => tickets.some(({ id }) => id === formerId);
    const exchange = (fare: OrderedFare): OrderedFare => ({
      ...fare,
      id: this.newId(),
      offer: offer ?? fare.offer,
      tickets: fare.tickets.map((ticket, index) => ({
        ...ticket,
        ...offer?.tickets[index],
        id: this.newId(),
        qorb: undefined,
      })),
    });
    order.exchangedOn = dateText(this.clock.now());
    order.exchangedFares = [...(order.exchangedFares ?? []), ...faresOf(order).filter(isFormer)];
    for (const trip of order.trips) {
      trip.fares = trip.fares.map((fare) => (isFormer(fare) ? exchange(fare) : fare));
    }
  }
}
