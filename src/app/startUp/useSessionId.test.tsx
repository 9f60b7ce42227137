import { act, renderHook, waitFor } from '@testing-library/react';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { plainStore } from '@/platform/storage/plainStore';
import { getLastActivity, setLastActivity } from '@/services/telemetry/analyticsSlice';
import { createAppStore } from '../store';
import { useSessionId } from './useSessionId';

const MINUTE = 60_000;

const start = async (minutesSinceActivity: number | null) => {
  const store = createAppStore();
  if (minutesSinceActivity !== null) {
    store.dispatch(setLastActivity(Date.now() - minutesSinceActivity * MINUTE));
  }
  await plainStore.setItem('session_id', 'stored');
  const { result } = renderHook(useSessionId, {
    wrapper: ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>,
  });
  await waitFor(() => expect(result.current).not.toBe(''));
  return { result, store };
};

test.each([
  [14, true],
  [15, false],
  [null, false],
])('%j minutes after the last activity the session goes on: %s', async (minutes, goesOn) => {
  const { result, store } = await start(minutes);
  expect(result.current === 'stored').toBe(goesOn);
  expect(Date.now() - getLastActivity(store.getState())).toBeLessThan(MINUTE);
  await waitFor(async () => expect(await plainStore.getItem('session_id')).toBe(result.current));
});

test('a session ends while the app is open, too', async () => {
  jest.useFakeTimers();
  const { result } = await start(1);
  await act(() => jest.advanceTimersByTimeAsync(14 * MINUTE));
  expect(result.current).toBe('stored');
  await act(() => jest.advanceTimersByTimeAsync(2 * MINUTE));
  expect(result.current).not.toBe('stored');
  jest.useRealTimers();
});
