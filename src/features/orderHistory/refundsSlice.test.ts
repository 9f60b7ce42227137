import { FareOrder } from '@/model/order/FareOrder';
import { TicketOrder } from '@/model/order/TicketOrder';
import {
  addTicketWithAppliedFee,
  changeReason,
  fetchRefundDetailsSteps,
  refundsSlice,
  removeTicket,
} from './refundsSlice';

const { reducer } = refundsSlice;

const reason = (isSeasonTicket: boolean, itso = false) => ({
  code: 6,
  name: '',
  fee: 0,
  itso,
  isSeasonTicket,
});
const [ofSmartcard, ofDay, ofSeason] = [reason(true, true), reason(false), reason(true)];
const config = { refundValidityDays: 28, reasons: [ofSmartcard, ofDay, ofSeason] };

const choice = (fareId: number, isSeason: boolean) => ({
  fare: new FareOrder({ fareId, ticketTypeCode: { isSeason } }),
  ticket: new TicketOrder({ id: fareId }),
});
const [day, season] = [choice(1, false), choice(2, true)];

test('the reason follows the kind of tickets chosen', () => {
  const fetched = reducer(
    undefined,
    fetchRefundDetailsSteps.fulfilled({ order: null, config, calculations: [] }),
  );
  const withDay = reducer(fetched, addTicketWithAppliedFee(day));
  expect(withDay.request.reason).toEqual(ofDay);
  const withBoth = reducer(withDay, addTicketWithAppliedFee(season));
  expect(withBoth.request.reason).toEqual(ofSeason);
  expect(reducer(withBoth, addTicketWithAppliedFee(day)).request.reason).toEqual(ofSeason);

  const withoutSeason = reducer(withBoth, removeTicket(season));
  expect(withoutSeason.request.reason).toEqual(ofSeason);
  expect(reducer(withoutSeason, addTicketWithAppliedFee(day)).request.reason).toEqual(ofDay);

  const ownChoice = { ...ofDay, code: 12 };
  const kept = reducer(reducer(withDay, changeReason(ownChoice)), addTicketWithAppliedFee(day));
  expect(kept.request.reason).toEqual(ownChoice);
});
