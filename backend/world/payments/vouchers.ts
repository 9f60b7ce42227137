import { addMonths } from 'date-fns';
import { type Clock, dateText } from '../clock';
import { PaymentProblem } from './PaymentProblem';

/** An eVoucher; `amount` is what is left of it, in pence. */
type Voucher = {
  id: number;
  customer: number;
  amount: number;
  expiry: string;
  caseReference: string;
};

export type VoucherPart = { id: number; amount: number };

const sum = (parts: readonly VoucherPart[]) =>
  parts.reduce((total, { amount }) => total + amount, 0);

export class Vouchers {
  private readonly all: Voucher[];
  /** What is held for each unpaid order, until it is released or spent. */
  private readonly held = new Map<number, readonly VoucherPart[]>();

  constructor(private readonly clock: Clock) {
    const expiry = dateText(addMonths(clock.now(), 8));
    this.all = [
      { id: 5001, customer: 100002, amount: 500, expiry, caseReference: 'DR-5001' },
      { id: 5002, customer: 100002, amount: 1250, expiry, caseReference: 'DR-5002' },
      { id: 5003, customer: 100002, amount: 20_000, expiry, caseReference: 'DR-5003' },
    ];
  }

  /** What is held still counts as the customer's. */
  of(customerId: number) {
    const today = dateText(this.clock.now());
    return this.all.filter(
      ({ customer, amount, expiry }) => customer === customerId && amount > 0 && expiry >= today,
    );
  }

  /** The sum held for an order. */
  heldFor(orderId: number) {
    return sum(this.held.get(orderId) ?? []);
  }

  hold(orderId: number, customerId: number, parts: readonly VoucherPart[]) {
    this.check(orderId, customerId, parts);
    this.held.set(orderId, parts);
  }

  release(orderId: number) {
    this.held.delete(orderId);
  }

  /** Spends what is held for the order and returns the sum. */
  spendHeld(orderId: number) {
    const parts = this.held.get(orderId) ?? [];
    this.take(parts);
    this.held.delete(orderId);
    return sum(parts);
  }

  /** Spends vouchers in place of those held for the order. */
  spend(orderId: number, customerId: number, parts: readonly VoucherPart[]) {
    this.check(orderId, customerId, parts);
    this.take(parts);
    this.held.delete(orderId);
  }

  /** Pays out a refund. */
  issue(id: number, customer: number, amount: number) {
    const expiry = dateText(addMonths(this.clock.now(), 12));
    this.all.push({ id, customer, amount, expiry, caseReference: `RF-${id}` });
  }

  private take(parts: readonly VoucherPart[]) {
    for (const { id, amount } of parts) {
      const voucher = this.all.find((one) => one.id === id);
      if (voucher) {
        voucher.amount -= amount;
      }
    }
  }

  /** What other orders hold cannot be used again. */
  private check(orderId: number, customerId: number, parts: readonly VoucherPart[]) {
    const own = this.of(customerId);
    const heldElsewhere = [...this.held]
      .filter(([holder]) => holder !== orderId)
      .flatMap(([, others]) => others);
    for (const { id, amount } of parts) {
      const balance = own.find((voucher) => voucher.id === id)?.amount ?? 0;
      if (amount > balance - sum(heldElsewhere.filter((part) => part.id === id))) {
        throw new PaymentProblem(`The eVoucher ${id} has not enough left.`);
      }
    }
  }
}
