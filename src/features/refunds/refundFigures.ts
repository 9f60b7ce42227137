import { ORDER_PAYMENT_KEY } from '@/config/payments';
import type { Order } from '@/model/order/Order';
import type { PaymentEntry } from '@/model/order/Payments';
import type { TicketOrder } from '@/model/order/TicketOrder';
import type { Calculation } from '@/model/refunds/Calculation';
import type { RefundReason } from './refundRecords';

const sumAmounts = (payments: readonly PaymentEntry[]) =>
  payments.reduce((total, { amount }) => total + amount, 0);

const cashMethods = [
  ORDER_PAYMENT_KEY.CARDS,
  ORDER_PAYMENT_KEY.HOSTED_CARDS,
  ORDER_PAYMENT_KEY.PAY_PAL,
  ORDER_PAYMENT_KEY.GOOGLE_PAY,
  ORDER_PAYMENT_KEY.APPLE_PAY,
] as const;

const getPayments = ({ payments }: Order, method: ORDER_PAYMENT_KEY) => payments?.[method] ?? [];

/**
 * All payments that money can go back to, apart from eVouchers: a season that was changed may have been paid in
 * several ways.
 */
const getCashPayments = (order: Order) =>
  cashMethods.flatMap((method) => getPayments(order, method));

/** A season's request names the payments that get money back, and none of them gets more than it took. */
const getRefundable = (order: Order) =>
  sumAmounts([...getCashPayments(order), ...getPayments(order, ORDER_PAYMENT_KEY.WARRANTS)]);

/** Spends the amount once: payment by payment, up to what is left of each. */
export const shareRefund = (order: Order, amount: number) => {
  let rest = amount;
  return getCashPayments(order)
    .map((payment) => {
      const share = Math.min(rest, payment.amount);
      rest -= share;
      return { payment, amount: share };
    })
    .filter((share) => share.amount > 0);
};

/** What the order was paid with, in pence. */
export const getPaymentDetails = (order: Order) => {
  const cashPayments = getCashPayments(order);
  const paidBy = (method: ORDER_PAYMENT_KEY) => sumAmounts(getPayments(order, method));
  return {
    googlePayAmount: paidBy(ORDER_PAYMENT_KEY.GOOGLE_PAY),
    applePayAmount: paidBy(ORDER_PAYMENT_KEY.APPLE_PAY),
    payPalAmount: paidBy(ORDER_PAYMENT_KEY.PAY_PAL),
    cardAmount: paidBy(ORDER_PAYMENT_KEY.CARDS) + paidBy(ORDER_PAYMENT_KEY.HOSTED_CARDS),
    amazonAmount: 0,
    voucherAmount: cashPayments.length === 0 ? paidBy(ORDER_PAYMENT_KEY.WARRANTS) : 0,
    maxCashReturn: Math.max(sumAmounts(cashPayments), 0),
    bookingFee: order.getBookingFeePrice(),
  };
};

type Used = Pick<Calculation, 'totalUsed' | 'durationUsed'>;

/** What was used of the tickets together. */
export const combineCalculations = (
  calculations: readonly Calculation[],
  tickets: readonly TicketOrder[],
): Used | undefined => {
  const matching = calculations.filter(({ ticketId }) => tickets.some(({ id }) => id === ticketId));
  const [first] = matching;
  if (!first || matching.length === 1) {
    return first;
  }
  const days = matching.reduce((total, { durationUsed }) => total + (durationUsed?.days ?? 0), 0);
  return {
    ...first,
    totalUsed: matching.reduce((total, { totalUsed = 0 }) => total + totalUsed, 0),
    durationUsed: { ...first.durationUsed, days } as Used['durationUsed'],
  };
};

/** In pence, except `durationUsed`. */
export interface RefundSummary {
  /** What comes back in all. */
  readonly total: number;
  /** The part that goes back to cards and wallets. */
  readonly amount: number;
  readonly voucherAmount: number;
  readonly subTotal: number;
  readonly fee: number;
  readonly bookingFee: number;
  readonly totalUsed: number;
  /** In days. */
  readonly durationUsed: number;
}

/** eVouchers get what the cards and wallets have not paid. */
const shareVouchers = (total: number, maxCashReturn: number, paidByVouchers: number) => {
  const overflow = Math.max(total - maxCashReturn, 0);
  if (paidByVouchers === 0 || paidByVouchers < overflow) {
    return overflow;
  }
  return paidByVouchers >= total ? total : 0;
};

interface Refund {
  readonly order: Order | null;
  readonly used?: Used;
  readonly isSmartcard: boolean;
  readonly tickets: readonly TicketOrder[];
  readonly reason: RefundReason | null;
}

export const summariseRefund = ({
  order,
  used,
  isSmartcard,
  tickets,
  reason,
}: Refund): RefundSummary => {
  const payments = order && getPaymentDetails(order);
  const known = {
    durationUsed: used?.durationUsed?.days ?? 0,
    totalUsed: used?.totalUsed ?? 0,
    fee: order?.alreadyPaidForRefund ? 0 : (reason?.fee ?? 0),
    bookingFee: payments?.bookingFee ?? 0,
  };
  if (!order || !payments || !reason) {
    return { ...known, total: 0, amount: 0, voucherAmount: 0, subTotal: 0 };
  }
  const { bookingFee, fee, totalUsed } = known;
  const prices = tickets.reduce((total, { price }) => total + price, 0);
  const subTotal = tickets.length > 0 ? prices + bookingFee : 0;
  const worth = subTotal - (isSmartcard ? totalUsed : 0) - fee - bookingFee;
  const total = isSmartcard ? Math.min(worth, getRefundable(order)) : worth;
  const voucherAmount = shareVouchers(total, payments.maxCashReturn, payments.voucherAmount);
  return { ...known, subTotal, total, voucherAmount, amount: total - voucherAmount };
};
