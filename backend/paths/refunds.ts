import { z } from 'zod';
import {
  answer,
  type Family,
  Refusal,
  type Request,
  readBody,
  readQuery,
  signedInCustomer,
} from '../http';
import { timeText } from '../world/clock';
import type { Order } from '../world/orders/order';
import { orderRecord } from '../world/orders/orderRecord';
import { leftOf } from '../world/refunds/moneyBack';
import { reasonsFor } from '../world/refunds/reasons';
import {
  completeRefund,
  type PlannedRefund,
  planRefund,
  RefundProblem,
} from '../world/refunds/refund';
import { REFUND_VALIDITY_DAYS } from '../world/refunds/refundState';
import { worthOfTickets } from '../world/refunds/worth';
import { orderOfPath } from './orderOfPath';

const pence = z.int().nonnegative();

const request = z.object({
  reasonCode: z.int(),
  note: z.string().nullable(),
  administrationFee: pence,
  seasonCalculations: z
    .array(z.object({ ticketId: z.int(), surrenderDate: z.iso.datetime({ local: true }) }))
    .min(1),
});

const generalRequest = request.extend({
  ticketIds: z.array(z.int()),
  bookingFee: pence,
  cardRefundAmount: pence,
  hostedCardRefundAmount: pence,
  voucherRefundAmount: pence,
  paypalRefundAmount: pence,
  amazonPayRefundAmount: pence,
  applePayRefundAmount: pence,
  googlePayRefundAmount: pence,
});

const seasonRequest = request.extend({
  refundDate: z.iso.datetime({ local: true }),
  caseReference: z.null(),
  orderDiscount: z.literal(0),
  tickets: z.array(z.object({ id: z.int(), amount: pence })),
  payments: z.array(
    z.object({
      id: z.coerce.string(),
      paymentType: z.enum(['card', 'hosted-card', 'paypal', 'apple-pay', 'google-pay', 'voucher']),
      amount: pence,
      transactionId: z.coerce.string(),
    }),
  ),
});

const sum = (amounts: readonly number[]) => amounts.reduce((total, one) => total + one, 0);

const amountFields = {
  cards: 'cardRefundAmount',
  hostedCards: 'hostedCardRefundAmount',
  paypal: 'paypalRefundAmount',
  applePay: 'applePayRefundAmount',
  googlePay: 'googlePayRefundAmount',
  amazonPay: 'amazonPayRefundAmount',
  warrants: 'voucherRefundAmount',
} as const;

/** The amounts that a general request has to name. */
const amountsOf = ({ shares, vouchers }: PlannedRefund['money']) => ({
  ...Object.fromEntries(
    Object.entries(amountFields).map(([method, field]) => [
      field,
      sum(shares.filter((share) => share.method === method).map(({ amount }) => amount)),
    ]),
  ),
  voucherRefundAmount: vouchers,
});

const requireAgreement = (isAgreed: boolean, plan: PlannedRefund) => {
  if (!isAgreed) {
    const { shares, vouchers } = plan.money;
    const parts = shares.map(
      ({ method, payment, amount }) => `${amount} to ${method} ${payment.id}`,
    );
    const due = [...parts, `${vouchers} as eVouchers`, `fee ${plan.fee}`].join(', ');
    throw new Refusal(400, `The amounts are wrong. Due are, in pence: ${due}.`);
  }
};

/** Money back for the tickets of an order. */
export const refunds: Family = (api, world) => {
  const getNow = () => timeText(world.clock.now());

  const ownOrder = (c: Request) => {
    const order = orderOfPath(c, world);
    if (signedInCustomer(c).id !== order.customerId) {
      throw new Refusal(404, 'The customer has no such order.');
    }
    return order;
  };

  const planOrRefuse = (...given: Parameters<typeof planRefund>) => {
    try {
      return planRefund(...given);
    } catch (error) {
      throw error instanceof RefundProblem ? new Refusal(409, error.message) : error;
    }
  };

  const complete = (order: Order, plan: PlannedRefund) => {
    completeRefund(order, plan, world.newId(), getNow());
    if (plan.money.vouchers > 0) {
      world.vouchers.issue(world.newId(), order.customerId ?? 0, plan.money.vouchers);
    }
  };

  api.get('/orders/config/refund/:orderId', (c) =>
    c.json({ refundValidityDays: REFUND_VALIDITY_DAYS, reasons: reasonsFor(ownOrder(c)) }),
  );

  api.get('/orders/:orderId/refund/details', (c) => {
    const order = ownOrder(c);
    const customer = signedInCustomer(c);
    const isrn = world.smartcards.of(customer.id)?.isrn;
    const record = orderRecord(order, getNow(), customer, isrn);
    const payments = Object.entries(order.payments).map(([method, list]) => [
      method,
      list.map(({ refunded = 0, ...payment }) => ({
        ...payment,
        originalAmount: payment.amount,
        amountRefunded: refunded,
        amount: leftOf({ ...payment, refunded }),
      })),
    ]);
    return answer(c, { ...record, payments: Object.fromEntries(payments) });
  });

  api.get('/orders/:orderId/refund/calculate', (c) => {
    const schema = z.object({
      surrenderDate: z.string().regex(/^\d{4}-\d\d-\d\d \d\d:\d\d:\d\d$/),
    });
    const { surrenderDate } = readQuery(c, schema);
    return answer(c, worthOfTickets(ownOrder(c), surrenderDate.replace(' ', 'T')));
  });

  /** The refunds that were already made. */
  api.get('/orders/:orderId/refund/calculations', (c) => {
    const made = ownOrder(c).refunds ?? [];
    return c.json({
      adminFee: sum(made.map(({ fee }) => fee)),
      tickets: made.flatMap(({ id, reasonCode, fee, time, worth }) =>
        worth.map((calculation) => ({
          refundId: id,
          reasonCode,
          initiatedBy: 'Customer',
          caseReference: `RF-${id}`,
          otherReason: '',
          refundVia: 'App',
          adminFee: fee,
          created: { from: time, to: time },
          calculation,
        })),
      ),
    });
  });

  api.post('/orders/:orderId/refund', async (c) => {
    const order = ownOrder(c);
    const { ticketIds, reasonCode, administrationFee, seasonCalculations, ...amounts } =
      await readBody(c, generalRequest);
    const now = getNow();
    const wish = { ticketIds, reasonCode, surrenderDate: now, isByTime: false };
    const plan = planOrRefuse(order, wish, now.slice(0, 10));
    const due = { ...amountsOf(plan.money), bookingFee: 0 };
    requireAgreement(
      administrationFee === plan.fee &&
        Object.entries(due).every(([field, amount]) => Reflect.get(amounts, field) === amount),
      plan,
    );
    complete(order, plan);
    return answer(c, {});
  });

  api.post('/refunds/:orderId', async (c) => {
    const order = ownOrder(c);
    const { tickets, reasonCode, administrationFee, seasonCalculations, payments } = await readBody(
      c,
      seasonRequest,
    );
    const plan = planOrRefuse(
      order,
      {
        ticketIds: tickets.map(({ id }) => id),
        reasonCode,
        surrenderDate: seasonCalculations[0]?.surrenderDate ?? getNow(),
        isByTime: true,
      },
      getNow().slice(0, 10),
    );
    const { shares, vouchers } = plan.money;
    const toVouchers = payments.filter(({ paymentType }) => paymentType === 'voucher');
    const others = payments.filter(({ paymentType }) => paymentType !== 'voucher');
    requireAgreement(
      administrationFee === plan.fee &&
        sum(toVouchers.map(({ amount }) => amount)) === vouchers &&
        sum(others.map(({ amount }) => amount)) === sum(shares.map(({ amount }) => amount)) &&
        others.every(({ id, amount }) =>
          shares.some((share) => share.payment.id === id && share.amount === amount),
        ) &&
        tickets.every(({ id, amount }) =>
          plan.worth.some((one) => one.ticketId === id && one.refundAmount === amount),
        ),
      plan,
    );
    complete(order, plan);
    return answer(c, {});
  });
};
