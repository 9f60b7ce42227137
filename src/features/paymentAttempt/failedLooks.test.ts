import { noteClearLook, noteFailedLook } from './failedLooks';
import { storeAttempt } from './storedAttempts';

const MINUTE = 60_000;
const purchase = { kind: 'railcard', id: '71' } as const;

beforeEach(() => {
  jest.useFakeTimers({ now: 0 });
  storeAttempt({
    ...purchase,
    customerId: 1,
    means: 'card',
    merchantRef: 'ref',
    totalPrice: 2000,
    voucherAmount: 0,
  });
});
afterEach(() => jest.useRealTimers());

test('an outage adds up over the days on which the app is open for a short time, until a clear look', () => {
  const failAt = (minutes: number) => {
    jest.setSystemTime(minutes * MINUTE);
    return noteFailedLook(purchase) / MINUTE;
  };
  expect([0, 1, 3].map(failAt)).toEqual([0, 1, 3]);
  const nextDay = 24 * 60;
  expect([nextDay, nextDay + 1, nextDay + 2].map(failAt)).toEqual([3, 4, 5]);
  noteClearLook(purchase);
  expect(failAt(nextDay + 3)).toBe(0);
});
