import { noteClearLook, noteFailedLook } from './failedLooks';

const purchase = { kind: 'railcard', id: '71' } as const;

beforeEach(() => jest.useFakeTimers({ now: 0 }));
afterEach(() => jest.useRealTimers());

test('an outage lasts from its first failure on, and ends with a clear look or a gap', () => {
  const failAt = (minutes: number) => {
    jest.setSystemTime(minutes * 60_000);
    return noteFailedLook(purchase) / 60_000;
  };
  expect([0, 1, 3, 5].map(failAt)).toEqual([0, 1, 3, 5]);
  const nextDay = 24 * 60;
  expect([nextDay, nextDay + 1].map(failAt)).toEqual([0, 1]);
  noteClearLook(purchase);
  expect(failAt(nextDay + 2)).toBe(0);
});
