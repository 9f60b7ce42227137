import type { FareOrder } from '@/model/order/FareOrder';
import type { Order } from '@/model/order/Order';
import type { TicketOrder } from '@/model/order/TicketOrder';
import type { Calculation } from '@/model/refunds/Calculation';
import { ServiceTime } from '@/model/ServiceTime';
import { type RefundReason, RefundReasons } from './refundRecords';
import { getRefundCalculation } from './requests';

const reasonsForUnused: readonly (number | undefined)[] = [
  RefundReasons.UNUSED_TICKETS,
  RefundReasons.ETICKET_UNUSED_TICKETS,
];

/** Validity codes of fares for one day. */
const ValidityPeriods = { DAY: '0001', ETICKET_DAY: '0002' } as const;
const dayPeriods: readonly (string | undefined)[] = Object.values(ValidityPeriods);

const hasCorrectValidityPeriod = (fare?: FareOrder): fare is FareOrder =>
  dayPeriods.includes(fare?.outwardJourney?.validityPeriod);

/** Unused day tickets are worth what they were on the day before they became valid. */
export const recalculateRefund = async (
  order: Order,
  tickets: readonly TicketOrder[],
  calculations: readonly Calculation[],
  reason: RefundReason | null,
) => {
  const fares = tickets.map(({ id }) => order.getFareByTicketId(Number(id)));
  if (!reasonsForUnused.includes(reason?.code) || !fares.every(hasCorrectValidityPeriod)) {
    return calculations;
  }
  const starts = fares.flatMap(({ outwardJourney }) => outwardJourney?.validFrom ?? []);
  const earliest = ServiceTime.min([ServiceTime.now(), ...starts]);
  return getRefundCalculation({
    orderId: order.id,
    overrideSurrenderDate: earliest.minus({ days: 1 }),
  });
};
