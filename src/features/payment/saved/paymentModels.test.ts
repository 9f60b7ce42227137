import { Voucher } from '../vouchers/Voucher';
import { StoredPaymentCard } from './StoredPaymentCard';

const makeVouchers = (balances: readonly number[]) =>
  balances.map(
    (amount, index) => new Voucher({ id: index + 1, customer: 7, amount, expiry: '2025-03-31' }),
  );

test.each([
  [[500, 300, 1000], 700, [500, 200]],
  [[500, 300], 500, [500]],
  [[500], 0, []],
  [[0, 500], 100, [0, 100]],
  [[100, 200], 1000, [100, 200]],
])('vouchers of %j pay %i with %j', (balances, amount, taken) => {
  const parts = taken.map((part, index) => ({ amount: part, id: index + 1 }));
  const vouchers = makeVouchers(balances);
  expect(Voucher.getPreAuthVouchers(vouchers, amount)).toEqual(
    parts.map((part) => ({ ...part, customerId: 7 })),
  );
  expect(Voucher.getVouchers(vouchers, amount)).toEqual(
    parts.map((part) => ({ ...part, id: `/customers/7/vouchers/${part.id}` })),
  );
});

test('what a voucher shows', () => {
  const vouchers = makeVouchers([5, 1295]);
  expect(vouchers[0]?.parsedAmount).toBe('0.05');
  expect(vouchers[0]?.convertedIntoUIFormatExpirationDate).toBe('31.03.25');
  expect(Voucher.getTotalVouchersAmount(vouchers)).toBe(13);
  expect(Voucher.getTotalVouchersAmount([])).toBe(0);
});

test.each([
  ['12/2026', false, 0.5],
  ['01/2027', false, 1.5],
  ['11/2026', true, -0.5],
  ['10/2026', true, -1.5],
  ['12/2025', true, -11.5],
])('in the middle of December 2026, a card to %s', (expiryDate, isExpired, months) => {
  jest.useFakeTimers({ now: new Date('2026-12-16T12:00:00Z') });
  const card = new StoredPaymentCard({ expiryDate });
  expect(card.isExpired()).toBe(isExpired);
  expect(card.getExpirationMonthDiff()).toBeCloseTo(months, 1);
  jest.useRealTimers();
});

test('a saved card takes over what the provider reports', () => {
  const card = new StoredPaymentCard({ nickname: 'Work', expiryDate: '07/29' });
  const details = { cardToken: 'token', cardType: 'VISA_DEBIT', lastFour: '0606' };
  expect(card.updateCardDetails({ ...details, expiryDate: '' })).toMatchObject({
    nickname: 'Work',
    expiryDate: '07/29',
    pan: '0606',
    cardToken: 'token',
  });
  expect(card.pan).toBeUndefined();
});
