import type { Order } from '@/model/order/Order';
import type { PaymentEntry } from '@/model/order/Payments';
import type { TicketOrder } from '@/model/order/TicketOrder';
import type { Calculation } from '@/model/refunds/Calculation';
import type { RefundReason } from './refundRecords';

const sumAmounts = (payments: readonly PaymentEntry[] = []) =>
  payments.reduce((total, { amount }) => total + amount, 0);

/** The payments that money can go back to, apart from eVouchers: those of one method. */
const getCashPayments = (order: Order): readonly PaymentEntry[] => {
  const cards = order.getCardPayments();
  const wallet =
    order.getPayPalPayment() ?? order.getGooglePayPayment() ?? order.getApplePayPayment();
  return cards.length > 0 || !wallet ? cards : [wallet];
};

/** Spends the amount once: payment by payment, up to what each has paid. */
export const shareRefund = (order: Order, amount: number) => {
  const payments = getCashPayments(order);
  if (payments.length === 1) {
    return payments.map((payment) => ({ payment, amount }));
  }
  let rest = amount;
  return payments
    .map((payment) => {
      const share = Math.min(rest, payment.amount);
      rest -= share;
      return { payment, amount: share };
    })
    .filter((share) => share.amount > 0);
};

/** What the order was paid with, in pence. */
export const getPaymentDetails = (order: Order) => {
  const [payment] = getCashPayments(order);
  const maxCashReturn = Math.max(sumAmounts(getCashPayments(order)), 0);
  const paidBy = (wallet?: PaymentEntry) => (wallet && wallet === payment ? wallet.amount : 0);
  const isPaidByVouchersOnly = !payment;
  return {
    googlePayAmount: paidBy(order.getGooglePayPayment()),
    applePayAmount: paidBy(order.getApplePayPayment()),
    payPalAmount: paidBy(order.getPayPalPayment()),
    cardAmount: order.hasCardPayments() ? maxCashReturn : 0,
    amazonAmount: 0,
    voucherAmount: isPaidByVouchersOnly ? sumAmounts(order.payments?.warrants) : 0,
    maxCashReturn,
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
  /** The part that goes back to the card or wallet. */
  readonly amount: number;
  readonly voucherAmount: number;
  readonly subTotal: number;
  readonly fee: number;
  readonly bookingFee: number;
  readonly totalUsed: number;
  /** In days. */
  readonly durationUsed: number;
}

/** eVouchers get what the card or wallet has not paid. */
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
  if (!payments || !reason) {
    return { ...known, total: 0, amount: 0, voucherAmount: 0, subTotal: 0 };
  }
  const { bookingFee, fee, totalUsed } = known;
  const prices = tickets.reduce((total, { price }) => total + price, 0);
  const subTotal = tickets.length > 0 ? prices + bookingFee : 0;
  const total = subTotal - (isSmartcard ? totalUsed : 0) - fee - bookingFee;
  const voucherAmount = shareVouchers(total, payments.maxCashReturn, payments.voucherAmount);
  return { ...known, subTotal, total, voucherAmount, amount: total - voucherAmount };
};
