import { FareOrder } from '@/model/order/FareOrder';
import { Calculation } from '@/model/refunds/Calculation';
import { getFareWarnings } from './railcardRules';
import { chooseReasons } from './refundReasons';
import { RefundReason } from './refundRecords';
import { groupTicketsByOwner, sortTickets } from './refundTickets';

const railcard = (code: string, limits: readonly number[]) => {
  const [minAdults, maxAdults, minChildren, maxChildren] = limits;
  return { code, minAdults, maxAdults, minChildren, maxChildren };
};
const twoTogether = railcard('2TR', [2, 2, 0, 0]);
const family = railcard('FAM', [1, 4, 1, 4]);

const fareOf = (...tickets: object[]) =>
  new FareOrder({
    tickets: tickets.map((ticket, id) => ({ id, refundState: 'refundable', ...ticket })),
  });
const adult = { adults: 1, price: 1000 };
const child = { children: 1, price: 500 };

test.each([
  ['both go back', [adult, adult], twoTogether, [0, 1], []],
  ['one of Two Together stays', [adult, adult], twoTogether, [0], ['2TR']],
  ['no child stays with the family', [adult, child, child], family, [1, 2], ['FAM']],
  ['one child goes back', [adult, child, child], family, [2], []],
])('railcard terms when %s', (_, tickets, card, chosen, codes) => {
  const fare = fareOf(...tickets.map((ticket) => ({ ...ticket, railcard: card })));
  const selected = fare.tickets.filter(({ id }) => chosen.includes(Number(id)));
  expect(getFareWarnings(selected, fare)).toEqual(
    codes.map((code) => `menuScreen.refunds.error.${code}`),
  );
});

test('tickets are listed by railcard, adults first, and counted by passenger', () => {
  const { tickets } = fareOf(
    child,
    adult,
    { ...child, railcard: family },
    { ...adult, railcard: family },
  );
  expect(sortTickets(tickets).map(({ id }) => id)).toEqual([3, 2, 1, 0]);
  expect(groupTicketsByOwner(tickets)).toEqual([
    ['adults', { count: 2, price: 2000 }],
    ['children', { count: 2, price: 1000 }],
  ]);
  expect(groupTicketsByOwner(tickets.slice(0, 1))).toHaveLength(1);
});

const reasons = [
  { code: 3, isEticket: true },
  { code: 6 },
  { code: 6, isSeasonTicket: true },
  { code: 7, itso: true },
  { code: 9 },
].map((record) => new RefundReason({ fee: 500, ...record }));

const ordinary = {
  hasSeasonTrip: false,
  isHVL: false,
  isETicketOrder: false,
  enableETicketRefundAdminFee: true,
  enableDayTicketsAdminFee: true,
};

test.each([
  ['of most brands', {}, [3, 6, 9], 500],
  [
    'with a season and no fee for day tickets',
    { hasSeasonTrip: true, enableDayTicketsAdminFee: false },
    [3, 6, 6, 9],
    0,
  ],
  ['for e-tickets', { isHVL: true, isETicketOrder: true }, [3], 500],
  [
    'for e-tickets without a fee',
    { isHVL: true, isETicketOrder: true, enableETicketRefundAdminFee: false },
    [3],
    0,
  ],
  ['for paper tickets where e-tickets have their own', { isHVL: true }, [6, 9], 500],
])('the reasons %s', (_, options, codes, fee) => {
  const offered = chooseReasons(reasons, { ...ordinary, ...options });
  expect(offered.map(({ code }) => code)).toEqual(codes);
  expect(offered.every((reason) => reason.fee === fee)).toBe(true);
  expect(reasons.every((reason) => reason.fee === 500)).toBe(true);
});

test('day passes are refunded after disruptions only', () => {
  const [disruption, unused] = reasons;
  expect([disruption, unused].map((reason) => reason?.isApplicable('SD1'))).toEqual([true, false]);
  expect(unused?.isApplicable('SOR')).toBe(true);
});

test.each([
  ['2026-07-01T08:00:00', '2026-07-01T22:00:00', '01 Jul 2026'],
  [
    '2026-07-01T22:00:00',
    '2026-07-03T08:00:00',
    { startDate: '01 Jul 2026', endDate: '03 Jul 2026' },
  ],
  ['2026-07-03T08:00:00', '2026-07-01T08:00:00', '-'],
])('the days from %s to %s', (from, to, text) => {
  expect(new Calculation({ dateUsed: { from, to } }).getUsedDates()).toEqual(text);
});
