/*
 * Builds the body of a refund request from the customer's choices, the order and the calculations.
 * Both forms share the reason, the note, the fee and the calculations of the selected tickets;
 * `isItso` then decides how the money is described. The simple form gives one sum for each payment
 * method, while the season form lists payments and tickets one by one. In both, `shareRefund`
 * splits the amount over the order's payments, and the voucher amount comes from the request.
 */
import type { Order } from '@/model/order/Order';
import type { PaymentEntry } from '@/model/order/Payments';
import type { Calculation } from '@/model/refunds/Calculation';
import { ServiceTime } from '@/model/ServiceTime';
import { shareRefund } from './refundFigures';
import type { RefundRequest } from './refundSelectors';

type Payments = readonly PaymentEntry[] | undefined;

const getTicketIds = ({ selectedTickets }: RefundRequest) => selectedTickets.map(({ id }) => id);

const serializeSimpleRefundPayload = (request: RefundRequest, order: Order) => {
  const shares = shareRefund(order, request.amount);
  // Payments are matched by identity, so the shares must hold the very objects found in the
  // order's lists. Shares of 30 and 20 on two cards give 50; a method the order has no list for
  // gives 0.
  const sumOf = (payments: Payments) =>
    shares
      .filter(({ payment }) => payments?.includes(payment))
      .reduce((total, { amount }) => total + amount, 0);
  const { payments } = order;
  return {
    ticketIds: getTicketIds(request),
    bookingFee: request.bookingFee,
    cardRefundAmount: sumOf(payments?.cards),
    hostedCardRefundAmount: sumOf(payments?.hostedCards),
    voucherRefundAmount: request.voucherAmount,
    paypalRefundAmount: sumOf(payments?.paypal),
    amazonPayRefundAmount: sumOf(payments?.amazonPay),
    applePayRefundAmount: sumOf(payments?.applePay),
    googlePayRefundAmount: sumOf(payments?.googlePay),
  };
};

/** eVouchers get their money back one after the other. */
const shareAmongVouchers = (vouchers: Payments = [], voucherAmount: number) => {
  // With vouchers of 500 and 300 and an amount of 600, the first gets 500 and leaves 100, and the
  // second gets 100. The voucher's full amount is subtracted, so `rest` is then -200, and later
  // vouchers get a share below 1 and are left out.
  let rest = voucherAmount;
  return vouchers.flatMap(({ id, amount }) => {
    const share = Math.min(rest, amount);
    rest -= amount;
    return share < 1 ? [] : { id, paymentType: 'voucher', amount: share, transactionId: '' };
  });
};

const serializePaymentsForItsoRefund = (request: RefundRequest, order: Order) => {
  const shares = shareRefund(order, request.amount);
  // Makes one entry for each share that belongs to the given payments. `describe` adds the fields
  // peculiar to the method and is spread last, so it would win over a common field of the same
  // name. Vouchers bypass this and go through `shareAmongVouchers`.
  const list = (
    paymentType: string,
    payments: Payments,
    describe: (payment: PaymentEntry) => object,
  ) =>
    shares
      .filter(({ payment }) => payments?.includes(payment))
      .map(({ payment, amount }) => ({
        id: payment.id,
        paymentType,
        amount,
        ...describe(payment),
      }));
  const { applePay, cards, googlePay, hostedCards, paypal, warrants } = order.payments ?? {};
  return [
    ...list('apple-pay', applePay, ({ transactionId, pan }) => ({
      transactionId,
      pan,
    })),
    ...list('card', cards, ({ transactionReference, cardType, pan }) => ({
      transactionId: transactionReference,
      cardType,
      cardPan: pan?.slice(-4),
    })),
    ...list('google-pay', googlePay, ({ transactionId, pan }) => ({
      transactionId,
      pan,
    })),
    ...list('hosted-card', hostedCards, ({ transactionId, cardType, cardPan }) => ({
      transactionId,
      cardType,
      cardPan,
    })),
    ...list('paypal', paypal, ({ transactionId, paypalAccount }) => ({
      transactionId,
      accountEmail: paypalAccount,
    })),
    ...shareAmongVouchers(warrants, request.voucherAmount),
  ];
};

/**
 * Every selected ticket is listed, with an amount of 0 when no calculation has its id.
 */
const serializeItsoRefundPayload = (
  request: RefundRequest,
  order: Order,
  calculations: readonly Calculation[],
) => ({
  refundDate: ServiceTime.now().formatISOForAPI(),
  caseReference: null,
  orderDiscount: 0,
  payments: serializePaymentsForItsoRefund(request, order),
  tickets: getTicketIds(request).map((id) => ({
    id,
    amount: calculations.find(({ ticketId }) => ticketId === id)?.refundAmount ?? 0,
  })),
});

/** The body of a refund request; a season ticket's has another form. */
export const serializeRefundRequest = (
  request: RefundRequest,
  order: Order,
  calculations: readonly Calculation[],
  isItso: boolean,
) => {
  // Without payments each summed amount would be 0 and a season ticket's payment list empty, so no
  // body is built at all.
  if (!order.payments) {
    throw new Error('It is not known how the order was paid.');
  }
  const ticketIds = getTicketIds(request);
  // A missing reason is sent as code 0 and an empty note as null. The calculations keep their own
  // order, not that of the selection.
  return {
    reasonCode: request.reason?.code ?? 0,
    note: request.note || null,
    administrationFee: request.administrationFee,
    seasonCalculations: calculations
      .filter(({ ticketId }) => ticketIds.includes(ticketId))
      .map((calculation) => calculation.serialize()),
    ...(isItso
      ? serializeItsoRefundPayload(request, order, calculations)
      : serializeSimpleRefundPayload(request, order)),
  };
};
