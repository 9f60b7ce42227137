import { FareOrder } from '@/model/order/FareOrder';
import { Order } from '@/model/order/Order';
import { TicketOrder } from '@/model/order/TicketOrder';
import { RefundConfig, RefundReason } from './refundRecords';
import { getRefundIsValidRequest } from './refundSelectors';
import {
  addTicket,
  addTicketWithAppliedFee,
  changeReason,
  fetchRefundDetailsSteps,
  refundsSlice,
  removeTicket,
} from './refundsSlice';

const { reducer } = refundsSlice;

const reason = (isSeasonTicket: boolean, itso = false) => ({ code: 6, itso, isSeasonTicket });
const config = new RefundConfig({
  reasons: [reason(true, true), reason(false), reason(true)],
});
const [, ofDay, ofSeason] = config.reasons;

const choice = (fareId: number, isSeason: boolean) => ({
  fare: new FareOrder({ fareId, ticketTypeCode: { isSeason } }),
  ticket: new TicketOrder({ id: fareId }),
});
const [day, season] = [choice(1, false), choice(2, true)];

test('a ticket that refuses the chosen reason keeps the refund from being asked for', () => {
  const ticket = { id: 7, price: 1000, refundState: 'refundable' };
  const order = new Order({ trips: [{ fares: { fareOnly: { fareId: 1, tickets: [ticket] } } }] });
  const fare = new FareOrder({ fareId: 1, ticketTypeCode: { code: 'SD1' } });
  const asked = { orderId: order.id };
  const chosen = reducer(
    reducer(
      reducer(undefined, fetchRefundDetailsSteps.pending(undefined, asked)),
      fetchRefundDetailsSteps.fulfilled({ order, config, calculations: [] }, asked),
    ),
    addTicket({ fare, ticket: new TicketOrder(ticket) }),
  );
  const isValidFor = (code: number) => {
    const wanted = changeReason(new RefundReason({ code, automated: true }));
    return getRefundIsValidRequest({ refunds: reducer(chosen, wanted) });
  };
  expect([3, 6].map(isValidFor)).toEqual([true, false]);
});

test('the reason follows the kind of tickets chosen', () => {
  const asked = { orderId: '1' };
  const fetched = reducer(
    reducer(undefined, fetchRefundDetailsSteps.pending(undefined, asked)),
    fetchRefundDetailsSteps.fulfilled({ order: null, config, calculations: [] }, asked),
  );
  const withDay = reducer(fetched, addTicketWithAppliedFee(day));
  expect(withDay.request.reason).toEqual(ofDay);
  const withBoth = reducer(withDay, addTicketWithAppliedFee(season));
  expect(withBoth.request.reason).toEqual(ofSeason);
  expect(reducer(withBoth, addTicketWithAppliedFee(day)).request.reason).toEqual(ofSeason);

  const withoutSeason = reducer(withBoth, removeTicket(season));
  expect(withoutSeason.request.reason).toEqual(ofSeason);
  expect(reducer(withoutSeason, addTicketWithAppliedFee(day)).request.reason).toEqual(ofDay);

  const ownChoice = new RefundReason({ ...ofDay, code: 12 });
  const kept = reducer(reducer(withDay, changeReason(ownChoice)), addTicketWithAppliedFee(day));
  expect(kept.request.reason).toEqual(ownChoice);
});
