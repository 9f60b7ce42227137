import { randomUUID } from 'node:crypto';
import { type Clock, timeText } from '../clock';
import type { Order, Payment, PaymentMethod } from '../orders/order';
import { isPaid, totalOf } from '../orders/order';
import type { Orders } from '../orders/orders';
import { PaymentProblem } from './PaymentProblem';
import type { VoucherPart, Vouchers } from './vouchers';

/** Money taken from a card or wallet, in pence. */
export type Charge = {
  transactionId: string;
  /** The reference that the card was charged under, or the order that a wallet has paid. */
  reference: string;
  amount: number;
  time: string;
  details: Partial<Payment>;
  /** The payer's, if the provider was told. */
  email?: string;
};

/** What becomes of a payment. With the last two, the customer pays and is not told so. */
export const outcomes = ['approve', 'refuse', 'chargeSilently', 'chargeAndFail'] as const;
export type Outcome = (typeof outcomes)[number];

/** How often an order is read as unpaid after its fulfilment has begun. */
const READS_UNTIL_PAID = 1;

export class Payments {
  /** Everything that customers have been charged, oldest first. */
  readonly charges: Charge[] = [];
  /** Replaces the outcome of the next payments. */
  private planned: Outcome[] = [];
  private readonly clientTokens = new Map<string, string | undefined>();
  private readonly fulfilling = new Map<number, { reads: number; charge: Charge }>();

  constructor(
    private readonly clock: Clock,
    private readonly newId: () => number,
    private readonly orders: Orders,
    private readonly vouchers: Vouchers,
  ) {}

  plan(outcome: Outcome, times: number) {
    this.planned = Array(times).fill(outcome);
  }

  /** Returns the outcome of a payment that would otherwise end as given. */
  nextOutcome(usual: Outcome = 'approve') {
    return this.planned.shift() ?? usual;
  }

  /** The card provider's token for a guest, or for the cards under a customer's reference. */
  issueClientToken(customerReference?: string) {
    const token = randomUUID();
    this.clientTokens.set(token, customerReference);
    return token;
  }

  isClientToken(token: string, isForCustomer: boolean) {
    return this.clientTokens.has(token) && (!isForCustomer || !!this.clientTokens.get(token));
  }

  /** Takes money once for each reference, however often it is asked. */
  charge(reference: string, amount: number, details: Partial<Payment>, email?: string) {
    const earlier = this.chargeUnder(reference);
    if (earlier) {
      return earlier;
    }
    const charge = {
      transactionId: `T${this.newId()}`,
      reference,
      amount,
      time: timeText(this.clock.now()),
      details,
      email,
    };
    this.charges.push(charge);
    return charge;
  }

  chargeUnder(reference: string) {
    return this.charges.find((charge) => charge.reference === reference);
  }

  /** Begins to issue an order whose card was charged; the order is paid a few reads later. */
  fulfil(order: Order, reference: string) {
    if (isPaid(order) || this.fulfilling.has(order.id)) {
      return;
    }
    const charge = this.chargeUnder(reference);
    if (!charge) {
      throw new PaymentProblem('No card was charged under this reference.');
    }
    if (charge.time > order.expiry) {
      throw new PaymentProblem('The order had expired before the card was charged.');
    }
    this.checkSum(order, charge.amount);
    this.fulfilling.set(order.id, { reads: READS_UNTIL_PAID, charge });
  }

  /** Call it whenever the app reads the order. */
  noteRead(order: Order) {
    const fulfilment = this.fulfilling.get(order.id);
    if (fulfilment && fulfilment.reads === 0) {
      this.fulfilling.delete(order.id);
      this.complete(order, 'hostedCards', fulfilment.charge);
    } else if (fulfilment) {
      fulfilment.reads -= 1;
    }
  }

  payByWallet(order: Order, method: PaymentMethod, amount: number, details: Partial<Payment>) {
    this.checkOpen(order);
    this.checkSum(order, amount);
    const charge = this.charge(`order ${order.id}`, amount, details, details.paypalAccount);
    this.complete(order, method, charge);
  }

  payByVouchers(order: Order, customerId: number, parts: readonly VoucherPart[]) {
    this.checkOpen(order);
    const amount = parts.reduce((total, part) => total + part.amount, 0);
    if (amount !== totalOf(order)) {
      throw new PaymentProblem(`The eVouchers pay ${amount} of ${totalOf(order)} pence.`);
    }
    this.vouchers.spend(order.id, customerId, parts);
    this.orders.complete(order, { warrants: [{ id: String(this.newId()), amount }] });
  }

  /** Once they have paid, or are about to, there is nothing to release. */
  releaseVouchers(order: Order) {
    if (isPaid(order) || this.fulfilling.has(order.id)) {
      throw new PaymentProblem('The eVouchers have been spent on the order.');
    }
    this.vouchers.release(order.id);
  }

  private checkOpen(order: Order) {
    if (!this.orders.isOpen(order) || this.fulfilling.has(order.id)) {
      throw new PaymentProblem('The order is paid or has expired.');
    }
  }

  /** What is charged and what is held of eVouchers must make up the total. */
  private checkSum(order: Order, amount: number) {
    const paid = amount + this.vouchers.heldFor(order.id);
    if (paid !== totalOf(order)) {
      throw new PaymentProblem(`The payments add up to ${paid} of ${totalOf(order)} pence.`);
    }
  }

  private complete(order: Order, method: PaymentMethod, charge: Charge) {
    const { amount, transactionId, details, email } = charge;
    order.email ||= email ?? null;
    const spent = this.vouchers.spendHeld(order.id);
    this.orders.complete(order, {
      [method]: [{ id: String(this.newId()), amount, transactionId, ...details }],
      ...(spent > 0 && { warrants: [{ id: String(this.newId()), amount: spent }] }),
    });
  }
}
