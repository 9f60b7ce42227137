import type { QorbRecord } from '@/model/order/QorbRecord';
import { ServiceTime } from '@/model/ServiceTime';
import { getQorbType } from './getQorbType';
import { isFlexiPassRunning, orderQorbs } from './qorbOrder';
import { getQorbExpireStatus, isQorbDelayRepayAvailable } from './qorbStatus';

/** Away from midnight and from the days on which the clocks change. */
const now = new ServiceTime('2026-07-01T13:00:00');
beforeEach(() => jest.useFakeTimers({ now: now.toDate() }));
afterEach(() => jest.useRealTimers());

const inDays = (days: number) => now.plus({ hours: days * 24 }).formatISOForAPI();

const flexi = { ticketTypeCode: 'FL1', isFlexi: true, totalPasses: 8, validToDate: inDays(20) };
const WEEKLY = '0007';
const MONTHLY = '0100';
const ANNUAL = '1200';

test.each<[string, Partial<QorbRecord>, string]>([
  [
    'a week with 1.5 days left',
    { validityPeriod: WEEKLY, validToDate: inDays(1.5) },
    'expiringSoon',
  ],
  ['a week with 2.5 days left', { validityPeriod: WEEKLY, validToDate: inDays(2.5) }, 'active'],
  ['a week that has just ended', { validityPeriod: WEEKLY, validToDate: inDays(-0.1) }, 'active'],
  [
    'a month with 2.9 days left',
    { validityPeriod: MONTHLY, validToDate: inDays(2.9) },
    'expiringSoon',
  ],
  [
    'three months with 2.9 days left',
    { validityPeriod: '0300', validToDate: inDays(2.9) },
    'expiringSoon',
  ],
  ['a year with 6 days left', { validityPeriod: ANNUAL, validToDate: inDays(6) }, 'expiringSoon'],
  ['a year with 8 days left', { validityPeriod: ANNUAL, validToDate: inDays(8) }, 'active'],
  ['a rover with 1 day left', { ticketTypeCode: '14R', validToDate: inDays(1) }, 'expiringSoon'],
  ['7 of 8 passes used', { ...flexi, usedPasses: 7 }, 'expiringSoon'],
  ['no pass used', { ...flexi, usedPasses: 0 }, 'active'],
  ['all passes used', { ...flexi, usedPasses: 8 }, 'allFlexiPassesUsed'],
  ['the last pass running', { ...flexi, usedPasses: 8, flexiValidToDate: inDays(0.5) }, 'active'],
  [
    'a later start',
    { validFromDate: inDays(1), validToDate: inDays(30), validityPeriod: MONTHLY },
    'notReady',
  ],
  [
    'a short ticket of tomorrow',
    { validFromDate: inDays(1), validToDate: inDays(2), validityPeriod: WEEKLY },
    'expiringSoon',
  ],
  ['issued by a changeover', { changeoverOldTicketId: 4, validToDate: inDays(1) }, 'amended'],
  ['changed for another', { status: 'changeovered' }, 'amended'],
  ['refunded', { status: 'refunded', validToDate: inDays(1) }, 'refunded'],
  ['expired', { status: 'expired', changeoverOldTicketId: 4 }, 'expired'],
  ['suspended', { status: 'suspended', validToDate: inDays(20) }, 'active'],
])('%s: %j is %s', (_what, fields, expected) => {
  const qorb = { id: 1, status: 'active', ...fields };
  expect(getQorbExpireStatus(qorb, isFlexiPassRunning(qorb))).toBe(expected);
});

test.each([
  ['FL1', WEEKLY, 'Flexi Season'],
  ['R07', WEEKLY, 'Rovers and Rangers'],
  ['7DS', WEEKLY, 'Weekly Season'],
  ['PSS', MONTHLY, 'Monthly Season'],
  ['PSS', ANNUAL, 'Annual Season'],
  ['PSS', '0300', 'Custom Season'],
])('%s for %s is called %s', (ticketTypeCode, validityPeriod, name) => {
  expect(getQorbType({ ticketTypeCode, validityPeriod })).toBe(name);
});

test.each([
  [-27, true],
  [-29, false],
])('%d days after its end, Delay Repay for a ticket is possible: %s', (days, expected) => {
  expect(isQorbDelayRepayAvailable({ validToDate: inDays(days) })).toBe(expected);
});

test('the list begins with what the customer can travel on, and leaves out only replaced tickets', () => {
  const qorbs: readonly Partial<QorbRecord>[] = [
    { id: 'expired', status: 'expired' },
    { id: 'used up', ...flexi, usedPasses: 8, flexiValidToDate: inDays(-1) },
    { id: 'refunded', status: 'refunded' },
    { id: 'suspended', status: 'suspended' },
    { id: 'replaced', status: 'replaced' },
    { id: 'season' },
    { id: 'last pass', ...flexi, usedPasses: 8, flexiValidToDate: inDays(0.5) },
    { id: 'earlier season', validFromDate: inDays(-9) },
    { id: 'no count of passes', ...flexi },
  ];
  const records = qorbs.map(
    (qorb) => ({ status: 'active', validFromDate: inDays(-2), ...qorb }) as QorbRecord,
  );
  expect(orderQorbs(records).map(({ id }) => id)).toEqual([
    'earlier season',
    'season',
    'last pass',
    'no count of passes',
    'suspended',
    'refunded',
    'used up',
    'expired',
  ]);
});
