/*
 * Checks how a link's parameters reach the planner and which of the two callbacks follows. Every
 * test builds a fresh store with only the planner's reducer, renders the hook with a link and
 * moves fake timers forward, because the hook calls back through a timer. Station lookups are
 * answered by a spy on the gateway, so no request leaves the test.
 */
import { configureStore } from '@reduxjs/toolkit';
import { act, renderHook } from '@testing-library/react';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { apiGateway } from '@/services/gateway/apiGateway';
import { connectStore, store } from '@/store/handle';
import type { AppStore } from '@/store/state';
import { journeyPlannerSlice } from './journeyPlannerSlice';
import type { LinkValues } from './journeyPlanParams';
import { setLinkStations } from './linkStations';
import { useApplyJourneyPlanParams } from './useApplyJourneyPlanParams';

const get = jest.spyOn(apiGateway, 'get');
const onApplied = jest.fn();
const onJourneySearch = jest.fn();

const open = (params?: LinkValues) => {
  const made = configureStore({
    reducer: { journeyPlanner: journeyPlannerSlice.reducer },
    // The planner keeps Date objects, which the toolkit's serializability check would warn about.
    middleware: (getDefaultMiddleware) => getDefaultMiddleware({ serializableCheck: false }),
  });
  // The tests read the state through the shared handle, so it must point at the same store as the
  // Provider.
  connectStore(made as unknown as AppStore);
  const wrapper = ({ children }: PropsWithChildren) => <Provider store={made}>{children}</Provider>;
  return renderHook(
    (route: { params?: LinkValues }) =>
      useApplyJourneyPlanParams(route, onApplied, onJourneySearch),
    { wrapper, initialProps: { params } },
  );
};
/**
 * One millisecond is the hook's own delay. The async variant also lets pending promises settle,
 * which is needed because the timer is set only after the link is applied.
 */
const pass = (ms = 1) => act(() => jest.advanceTimersByTimeAsync(ms));

beforeEach(() => {
  jest.useFakeTimers();
  // Also strips the spy's implementation, so it has to come before the one set below.
  jest.resetAllMocks();
  // Names each station after the last three characters of the path: data/stations/GLD gives GLD.
  get.mockImplementation(async (path) => ({
    status: 200,
    headers: {},
    data: { result: { name: path.slice(-3), crs: path.slice(-3) } },
  }));
});
afterEach(() => jest.useRealTimers());

it('applies a link again when it is opened again', async () => {
  const { rerender } = open({ adults: 2, triggerDate: 1 });
  await pass();
  // The object is new but its values are equal, and the effect depends on the values, so nothing
  // is applied.
  rerender({ params: { adults: 2, triggerDate: 1 } });
  await pass();
  expect(onApplied).toHaveBeenCalledTimes(1);
  rerender({ params: { adults: 2, triggerDate: 2 } });
  await pass();
  expect(onApplied).toHaveBeenCalledTimes(2);
  expect(onJourneySearch).not.toHaveBeenCalled();
});

it('keeps what a link has set when the tab opens the form again', async () => {
  const { rerender } = open({ return: {}, triggerDate: 1 });
  await pass();
  // All values are undefined now, so the effect does run but returns early, as the form has been
  // opened before.
  rerender({ params: undefined });
  await pass();
  expect(store.getState().journeyPlanner.ticketType).toBe('Return');
});

it('searches once the stations of the link are set, which are looked up once', async () => {
  const link = { isJourneySearch: true, origin: 'GLD', destination: 'WAT' };
  // The expectation sits inside the callback, so it sees the stations as they are when the search
  // starts, not afterwards.
  onJourneySearch.mockImplementation(() =>
    expect(store.getState().journeyPlanner.stations).toMatchObject({
      from: { crs: 'GLD' },
      to: { crs: 'WAT' },
    }),
  );
  open(link);
  // Asks for the same link a second time while the hook's own lookups are under way. Two requests
  // instead of four show that the lookups are shared.
  setLinkStations(link);
  await pass();
  await pass();
  expect(onJourneySearch).toHaveBeenCalledTimes(1);
  expect(get.mock.calls).toEqual([['data/stations/GLD'], ['data/stations/WAT']]);
});

it.each([
  ['a lookup fails', { origin: 'GLD', destination: 'WAT' }, {}],
  ['a code is none', { origin: '../customers/7', destination: 'GLD' }, { to: { crs: 'GLD' } }],
])('stays on the form when %s', async (_why, stations, expected) => {
  // WAT fails and any other path gives Guildford. In the first row GLD is found, yet the origin
  // stays unset because the other lookup fails; in the second the malformed origin is skipped and
  // the destination is set.
  get.mockImplementation(async (path) => {
    if (path.endsWith('WAT')) {
      throw new Error('Network Error');
    }
    return { status: 200, headers: {}, data: { result: { name: 'Guildford', crs: 'GLD' } } };
  });
  open({ isJourneySearch: true, ...stations });
  await pass();
  await pass();
  expect(onJourneySearch).not.toHaveBeenCalled();
  expect(onApplied).toHaveBeenCalledTimes(1);
  // An empty expected object matches any stations, so the first row relies on the check of the
  // origin below.
  expect(store.getState().journeyPlanner.stations).toMatchObject(expected);
  expect(store.getState().journeyPlanner.stations.from).toBeUndefined();
});
