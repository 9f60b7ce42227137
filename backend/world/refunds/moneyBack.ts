import type { Order, Payment, PaymentMethod } from '../orders/order';

export type Share = {
  method: PaymentMethod;
  payment: Payment;
  /** In pence, as `vouchers`. */
  amount: number;
};

export type MoneyBack = {
  /** What goes back to each card or wallet payment. */
  shares: readonly Share[];
  vouchers: number;
};

const methods: readonly PaymentMethod[] = [
  'cards',
  'hostedCards',
  'paypal',
  'googlePay',
  'applePay',
];

/** What is left of a payment after earlier refunds. */
export const leftOf = ({ amount, refunded = 0 }: Payment) => amount - refunded;

export const leftOfAll = ({ payments }: Order) =>
  Object.values(payments)
    .flat()
    .reduce((total, payment) => total + leftOf(payment), 0);

/** Splits a sum: payment by payment up to what is left of each, and the rest as eVouchers. */
export const splitMoney = ({ payments }: Order, total: number): MoneyBack => {
  let rest = total;
  const shares = methods.flatMap((method) =>
    (payments[method] ?? []).map((payment) => {
      const amount = Math.min(rest, leftOf(payment));
      rest -= amount;
      return { method, payment, amount };
    }),
  );
  return { shares, vouchers: rest };
};

/** Books the money back to the cards and wallets. */
export const giveBack = ({ shares }: MoneyBack) => {
  for (const { payment, amount } of shares) {
    payment.refunded = (payment.refunded ?? 0) + amount;
  }
};
