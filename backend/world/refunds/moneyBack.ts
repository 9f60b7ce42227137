import type { Order, Payment, PaymentMethod } from '../orders/order';

export type MoneyBack = {
  /** What goes back to each card or wallet payment, by its id, in pence. */
  shares: ReadonlyMap<string, number>;
  /** The method of these payments. */
  method?: PaymentMethod;
  vouchers: number;
};

/** Money goes back to the payments of the first of these methods that the order was paid with. */
const methods: readonly PaymentMethod[] = [
  'cards',
  'hostedCards',
  'paypal',
  'googlePay',
  'applePay',
];

/** What is left of a payment after earlier refunds. */
export const leftOf = ({ amount, refunded = 0 }: Payment) => amount - refunded;

/** Splits a sum: payment by payment up to what each has paid, and the rest as eVouchers. */
export const splitMoney = ({ payments }: Order, total: number): MoneyBack => {
  const method = methods.find((one) => payments[one]?.length);
  const shares = new Map<string, number>();
  let rest = total;
  for (const payment of (method && payments[method]) ?? []) {
    const share = Math.min(rest, leftOf(payment));
    shares.set(payment.id, share);
    rest -= share;
  }
  return { shares, method, vouchers: rest };
};
