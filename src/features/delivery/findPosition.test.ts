import { findPosition } from './findPosition';

afterEach(() => jest.useRealTimers());

test.each([
  ['cannot be asked for', () => Promise.reject(new Error('No permission dialog'))],
  ['does not come', () => new Promise<never>(() => {})],
])('a position that %s does not hold up the purchase', async (_what, getLocation) => {
  jest.useFakeTimers();
  const found = findPosition(getLocation);
  await jest.advanceTimersByTimeAsync(10_000);
  expect(await found).toBeUndefined();
});
