import type { PaymentValidation } from '@/config/payments';
import type { PaymentAttempt, Purchase } from './storedAttempts';
import type { VoucherHold } from './voucherHolds';

/** A card that something was to be paid with, and the reference under which it was sent. */
export interface SentCard extends Pick<PaymentAttempt, 'kind' | 'id' | 'merchantRef'> {
  /** Only an order has one. */
  readonly deviceToken?: string;
}

/**
 * How one kind of purchase is asked for, issued and confirmed. Its feature writes it, and
 * `app/connectPayments.ts` hands it over. What rejects says nothing about the money.
 */
export interface PurchaseRules<Paid = unknown> {
  /** Set if only the customer who pays may ask: others, and guests, leave the payment alone. */
  readonly isForCustomer?: boolean;
  /** Keeps what is being paid for from changing until the payment is settled. */
  readonly lock?: () => void;
  readonly unlock?: () => void;
  /** What was bought, once it is there; until then undefined. */
  readonly readPaid: (attempt: PaymentAttempt, deviceToken: string) => Promise<Paid | undefined>;
  /** Whether the card was charged. `askForCharge` asks it, and tells a clear answer from others. */
  readonly validate: (card: SentCard) => Promise<{ readonly status: PaymentValidation }>;
  /** Has issued what the card was charged for. It is repeated until `readPaid` finds it. */
  readonly fulfil: (card: SentCard) => Promise<unknown>;
  /** Gives back the held eVouchers, but none that have been spent. */
  readonly releaseVouchers: (hold: VoucherHold) => Promise<unknown>;
  /** Whether it can no longer be paid for. As long as it can, its payment is not given up. */
  readonly hasExpired?: (attempt: PaymentAttempt) => boolean;
  /** The payment is given up, and its customer told so: nothing will come of the purchase. */
  readonly forget?: (attempt: PaymentAttempt) => unknown;
  /**
   * Ends the attempt with `completePayment`, and tells the customer, who may be on any screen. It is a method, as the
   * compiler would not let functions for different purchases into one table.
   */
  finish(attempt: PaymentAttempt, paid: Paid): unknown;
}

type RulesOfAll = Readonly<Record<Purchase['kind'], PurchaseRules>>;

let table: RulesOfAll | undefined;

export const setPurchaseRules = (rules: RulesOfAll) => {
  table = rules;
};

export const getPurchaseRules = (kind: Purchase['kind']) => {
  if (!table) {
    throw new Error('Nobody has said yet how purchases are paid for.');
  }
  return table[kind];
};
