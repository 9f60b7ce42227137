import { TICKET_REFUND_STATE } from '@/config/refunds';
import { faresOf, type Order, ticketsOf } from '../orders/order';
import { giveBack, leftOf, leftOfAll, type MoneyBack, splitMoney } from './moneyBack';
import { feeFor } from './reasons';
import { isRefundedByTime, refundStateOf } from './refundState';
import { type Worth, worthOfTickets } from './worth';

/** Thrown when a refund is refused. */
export class RefundProblem extends Error {}

type Wish = {
  ticketIds: readonly number[];
  reasonCode: number;
  surrenderDate: string;
  /** For seasons that are refunded for the time that is left of them. */
  isByTime: boolean;
};

export type PlannedRefund = {
  fee: number;
  worth: readonly Worth[];
  money: MoneyBack;
  reasonCode: number;
};

const sum = (amounts: readonly number[]) => amounts.reduce((total, amount) => total + amount, 0);

/** Works out what comes back for some tickets, and checks that they can be refunded. */
export const planRefund = (
  order: Order,
  { ticketIds, reasonCode, surrenderDate, isByTime }: Wish,
  today: string,
): PlannedRefund => {
  const refundable = faresOf(order)
    .filter((fare) => isRefundedByTime(order, fare) === isByTime)
    .flatMap((fare) =>
      fare.tickets.filter(
        (ticket) => refundStateOf(order, fare, ticket, today) === TICKET_REFUND_STATE.REFUNDABLE,
      ),
    )
    .map(({ id }) => id);
  const isWhole = new Set(ticketIds).size === ticketIds.length && ticketIds.length > 0;
  if (order.isRefundsLocked || !isWhole || !ticketIds.every((id) => refundable.includes(id))) {
    throw new RefundProblem('Some of these tickets cannot be refunded, or already were.');
  }
  const fee = feeFor(order, reasonCode, isByTime);
  if (fee === undefined) {
    throw new RefundProblem('These tickets are not refunded online for this reason.');
  }
  const worth = worthOfTickets(order, surrenderDate).filter(({ ticketId }) =>
    ticketIds.includes(ticketId),
  );
  const due = sum(worth.map(({ refundAmount }) => refundAmount)) - fee;
  // A season that was just exchanged may be worth more than was paid for it.
  const total = isByTime ? Math.min(due, leftOfAll(order)) : due;
  if (total <= 0) {
    throw new RefundProblem('The fee is higher than what the tickets are worth.');
  }
  return { fee, worth, money: splitMoney(order, total), reasonCode };
};

/** Marks the tickets, and books the money back to the payments. */
export const completeRefund = (
  order: Order,
  { fee, worth, money, reasonCode }: PlannedRefund,
  id: number,
  time: string,
) => {
  const refunded = worth.map(({ ticketId }) => ticketId);
  for (const ticket of ticketsOf(order).filter((one) => refunded.includes(one.id))) {
    ticket.refunded = true;
    ticket.refundState = TICKET_REFUND_STATE.REFUNDED;
  }
  giveBack(money);
  let vouchers = money.vouchers;
  for (const payment of order.payments.warrants ?? []) {
    const share = Math.min(vouchers, leftOf(payment));
    payment.refunded = (payment.refunded ?? 0) + share;
    vouchers -= share;
  }
  order.refunds = [...(order.refunds ?? []), { id, time, reasonCode, fee, worth }];
  if (ticketsOf(order).every((ticket) => ticket.refunded)) {
    order.state = 'Refunded';
  }
};
