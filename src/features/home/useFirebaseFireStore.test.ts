import { act, renderHook } from '@testing-library/react';
import { createAppStore } from '@/app/store';
import { documentStore, type StoredDocument } from '@/platform/vendors/documentStore';
import { resetSessionState, setSession } from '@/services/session/sessionSlice';
import { getDashboard, toggleTflWidget } from './dashboardSlice';
import { mergeWidgetsOrder } from './mergeWidgetsOrder';
import { getPreferences } from './preferences';
import { getTflWidgetPinnedLines, toggleLine } from './tflWidgetSlice';
import { useFirebaseFireStore } from './useFirebaseFireStore';

const wait = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

const comeBack = () => {
  const visibility = jest.spyOn(document, 'visibilityState', 'get');
  for (const state of ['hidden', 'visible'] as const) {
    visibility.mockReturnValue(state);
    document.dispatchEvent(new Event('visibilitychange'));
  }
};

let documents: Record<string, StoredDocument>;
let set: jest.SpyInstance;

beforeEach(() => {
  jest.useFakeTimers();
  documents = {};
  jest.spyOn(documentStore, 'get').mockImplementation(async (_, id) => documents[id] ?? null);
  set = jest.spyOn(documentStore, 'set').mockImplementation(async (_, id, content) => {
    documents[id] = JSON.parse(JSON.stringify(content));
  });
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

it('syncs the preferences to another phone', async () => {
  const first = createAppStore();
  first.dispatch(toggleLine('victoria'));
  const view = renderHook(() => useFirebaseFireStore(7));
  await wait(1000);
  first.dispatch(toggleLine('central'));
  await wait(500);
  first.dispatch(toggleTflWidget());
  await wait(999);
  expect(set).toHaveBeenCalledTimes(1);
  await wait(1);
  expect(set).toHaveBeenCalledTimes(2);
  view.unmount();

  const second = createAppStore();
  renderHook(() => useFirebaseFireStore(7));
  await wait(5000);
  expect(getTflWidgetPinnedLines(second.getState())).toEqual(['victoria', 'central']);
  expect(getDashboard(second.getState()).showTflWidget).toBe(false);
  expect(set).toHaveBeenCalledTimes(2);
});

it('keeps the last change when an earlier one takes long to write', async () => {
  const { dispatch } = createAppStore();
  renderHook(() => useFirebaseFireStore(7));
  await wait(1000);
  set.mockImplementationOnce(async (_, id, content) => {
    await new Promise((resolve) => setTimeout(resolve, 5000));
    documents[id] = content;
  });
  dispatch(toggleLine('victoria'));
  await wait(1000);
  dispatch(toggleLine('central'));
  await wait(10_000);
  expect(documents[7]).toMatchObject({ pinnedLines: ['victoria', 'central'] });
});

it('does not overwrite an unreadable document, and cancels a pending write at the sign-out', async () => {
  const { dispatch, getState } = createAppStore();
  const before = getPreferences(getState());
  documents = { 7: { pinnedLines: ['central'] } };
  const view = renderHook(({ id }) => useFirebaseFireStore(id), {
    initialProps: { id: 7 as number | null },
  });
  await wait(1000);
  dispatch(toggleLine('victoria'));
  await wait(5000);
  expect(getPreferences(getState())).toEqual({ ...before, pinnedLines: ['victoria'] });

  view.rerender({ id: 8 });
  await wait(5000);
  dispatch(toggleLine('central'));
  view.rerender({ id: null });
  await wait(5000);
  expect(set).toHaveBeenCalledTimes(1);
  expect(documents[7]).toEqual({ pinnedLines: ['central'] });
});

it('sends up what could not be sent, and takes over the rest', async () => {
  const { dispatch, getState } = createAppStore();
  const view = renderHook(() => useFirebaseFireStore(7));
  await wait(1000);
  set.mockRejectedValueOnce(new Error('No network'));
  dispatch(toggleLine('victoria'));
  await wait(1000);
  view.unmount();
  documents = { 7: { ...documents[7], pinnedRoutes: [5] } };

  renderHook(() => useFirebaseFireStore(7));
  await wait(1000);
  expect(getPreferences(getState())).toMatchObject({
    pinnedLines: ['victoria'],
    pinnedRoutes: [5],
  });
  expect(documents[7]).toMatchObject({ pinnedLines: ['victoria'], pinnedRoutes: [5] });

  documents = { 7: { ...documents[7], pinnedLines: [] } };
  renderHook(() => useFirebaseFireStore(7));
  await wait(1000);
  expect(getPreferences(getState()).pinnedLines).toEqual([]);
});

it('keeps what another phone has stored meanwhile, and writes nothing unread', async () => {
  const { dispatch, getState } = createAppStore();
  renderHook(() => useFirebaseFireStore(7));
  await wait(1000);
  documents = { 7: { ...documents[7], pinnedRoutes: [5] } };
  jest.mocked(documentStore.get).mockRejectedValueOnce(new Error('No network'));
  dispatch(toggleLine('victoria'));
  await wait(1000);
  expect(documents[7]).toMatchObject({ pinnedLines: [], pinnedRoutes: [5] });

  dispatch(toggleLine('central'));
  await wait(1000);
  const both = { pinnedLines: ['victoria', 'central'], pinnedRoutes: [5] };
  expect(documents[7]).toMatchObject(both);
  expect(getPreferences(getState())).toMatchObject(both);
});

it('does not let a phone that could not read the document first replace it later', async () => {
  const { dispatch, getState } = createAppStore();
  documents = { 7: { ...getPreferences(getState()), pinnedLines: ['central'] } };
  jest.mocked(documentStore.get).mockRejectedValueOnce(new Error('No network'));
  const view = renderHook(() => useFirebaseFireStore(7));
  await wait(1000);
  dispatch(toggleLine('victoria'));
  view.unmount();
  renderHook(() => useFirebaseFireStore(7));
  await wait(1000);
  expect(documents[7]).toMatchObject({ pinnedLines: ['central'] });
});

it('makes up for a failed reading or writing when the customer comes back', async () => {
  const { dispatch, getState } = createAppStore();
  documents = { 7: { ...getPreferences(getState()), pinnedLines: ['central'] } };
  const failOnce = () =>
    jest.mocked(documentStore.get).mockRejectedValueOnce(new Error('No network'));
  failOnce();
  renderHook(() => useFirebaseFireStore(7));
  await wait(1000);
  comeBack();
  await wait(1000);
  expect(getTflWidgetPinnedLines(getState())).toEqual(['central']);

  failOnce();
  dispatch(toggleLine('victoria'));
  await wait(1000);
  expect(documents[7]).toMatchObject({ pinnedLines: ['central'] });
  comeBack();
  await wait(0);
  expect(documents[7]).toMatchObject({ pinnedLines: ['central', 'victoria'] });
});

it.each([
  ['has expired', { isRefreshTokenExpired: true }, ['victoria']],
  ['has ended by hand', {}, []],
])(
  'of what is pinned after a sign-in that %s, the customer keeps %j %j',
  async (_, end, expected) => {
    const { dispatch } = createAppStore();
    dispatch(setSession({ id: 7 }));
    const view = renderHook(({ id }) => useFirebaseFireStore(id), {
      initialProps: { id: 7 as number | null },
    });
    await wait(1000);
    dispatch(resetSessionState(end));
    view.rerender({ id: null });
    dispatch(toggleLine('victoria'));
    dispatch(setSession({ id: 7 }));
    view.rerender({ id: 7 });
    await wait(1000);
    expect(documents[7]).toMatchObject({ pinnedLines: expected });
  },
);

it('keeps what is set here where the cloud holds nothing, or nothing of use', async () => {
  const { dispatch, getState } = createAppStore();
  dispatch(toggleLine('victoria'));
  const own = getPreferences(getState());
  documents = {
    7: {
      dashboard: { showTflWidget: true, widgetsOrder: own.dashboard.widgetsOrder },
      pinnedStations: null,
      pinnedRoutes: [5, null],
      pinnedLines: 'central',
      hiddenMessages: {},
      commonJourneys: { pinnedCommonJourneys: 7, newJourneyStations: null },
    },
  };
  renderHook(() => useFirebaseFireStore(7));
  await wait(1000);
  const { dashboard, ...others } = own;
  expect(getPreferences(getState())).toMatchObject({ ...others, pinnedRoutes: [5] });
  expect(documents[7]).toMatchObject({ pinnedLines: ['victoria'], pinnedRoutes: [5] });
});

const usual =
  'Banners JourneyPlanner Qorbs CommonJourneys TMJ.v2 DRCActive DRCPromo BestFareFinder Magazine.v2 Stations Routes Tube';
it.each([
  ['', usual],
  [
    'Tube Banners',
    'Tube JourneyPlanner Qorbs CommonJourneys TMJ.v2 DRCActive DRCPromo BestFareFinder Magazine.v2 Stations Routes Banners',
  ],
  [
    'Stations Banners Magazine Routes',
    'Stations JourneyPlanner Qorbs CommonJourneys TMJ.v2 DRCActive DRCPromo BestFareFinder Magazine.v2 Banners Tube Routes',
  ],
])('puts the widgets that "%s" lacks at their usual places', (stored, order) => {
  expect(mergeWidgetsOrder(stored.split(' '), usual.split(' ')).join(' ')).toBe(order);
});
