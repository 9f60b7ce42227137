import { renderHook, waitFor } from '@testing-library/react';
import { startBackend } from '@/app/testing/startBackend';
import { getStation, usePreloadedStations } from './stations';

startBackend();

test('a station by either code', async () => {
  const york = { crs: 'YRK', nlc: '8263', name: 'York' };
  expect(await getStation('YRK')).toMatchObject(york);
  expect(await getStation('8263')).toMatchObject(york);
  expect(await getStation('')).toEqual({});
});

test('a code cannot lead to another path', async () => {
  await expect(getStation('../stations/YRK')).rejects.toMatchObject({ status: 404 });
});

test('stations in the order of their codes', async () => {
  const { result } = renderHook(() => usePreloadedStations(['YRK', 'ABW']));
  expect(result.current.preloadedStations).toBeUndefined();
  await waitFor(() =>
    expect(result.current.preloadedStations?.map(({ name }) => name)).toEqual([
      'York',
      'Abbey Wood',
    ]),
  );
});

test('one unknown code fails the whole list', async () => {
  const { result } = renderHook(() => usePreloadedStations(['YRK', '???']));
  await waitFor(() => expect(result.current.error).toMatchObject({ status: 404 }));
  expect(result.current.preloadedStations).toBeUndefined();
});

test('a paused hook sends no request, but takes the response to a running one', async () => {
  const { result, rerender } = renderHook(
    ({ isPaused }) => usePreloadedStations(['LDS'], isPaused),
    { initialProps: { isPaused: true } },
  );
  await new Promise((resolve) => setTimeout(resolve, 50));
  expect(result.current.preloadedStations).toBeUndefined();
  rerender({ isPaused: false });
  rerender({ isPaused: true });
  await waitFor(() => expect(result.current.preloadedStations?.[0]?.name).toBe('Leeds'));
});
