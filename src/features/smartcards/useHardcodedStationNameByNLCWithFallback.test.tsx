/*
 * Renders the hook with the app's providers against a test back end, and checks three things:
 * which names come without a request, how often the back end and crash reporting are called, and
 * how odd codes end up in a path.
 */
import { renderHook, waitFor } from '@testing-library/react';
import { AppProviders } from '@/app/testing/AppProviders';
import { startBackend } from '@/app/testing/startBackend';
import { forgetOutsideCalls, getOutsideCalls } from '@/platform/vendors/outsideCalls';
import { useHardcodedStationNameByNLCWithFallback } from './useHardcodedStationNameByNLCWithFallback';

const backend = startBackend();
const station = { body: { result: { name: 'New Parkway' } } };

const getWarnings = () =>
  getOutsideCalls('crashReporting').filter(({ operation }) =>
    operation.startsWith('captureMessage'),
  );

/**
 * Calls the hook once per code in a single component. The list is fixed for the life of the
 * render, which keeps the order of hooks stable.
 */
const readNames = (...codes: string[]) =>
  renderHook(() => codes.map(useHardcodedStationNameByNLCWithFallback), {
    wrapper: AppProviders,
  }).result;

// The warnings are counted from recorded calls, so those of an earlier test would spoil the
// numbers.
beforeEach(forgetOutsideCalls);

test('known stations have their names at once', () => {
  expect(readNames('8263', '').current).toMatchObject([
    { name: 'York', loading: false },
    { name: undefined, loading: false },
  ]);
  // The empty code counts as nothing to look up, so it causes neither a request nor a warning.
  expect(backend.received()).toEqual([]);
  expect(getWarnings()).toEqual([]);
});

test('the back end is asked once for a station that the app does not know', async () => {
  backend.faults.add({ path: '/data/stations/0001', status: 200, ...station });
  const names = readNames('0001', '0001');
  expect(names.current).toMatchObject([{ loading: true }, { loading: true }]);
  await waitFor(() =>
    expect(names.current).toMatchObject([
      { name: 'New Parkway', loading: false },
      { name: 'New Parkway', loading: false },
    ]),
  );
  // Both hooks share one request for the same code, but each sends its own warning.
  expect(backend.received()).toHaveLength(1);
  expect(getWarnings()).toHaveLength(2);
});

test('a card cannot name another path', async () => {
  const names = readNames('..', '../../orders?a=1');
  await waitFor(() =>
    expect(names.current).toMatchObject([{ error: {} }, { error: {}, loading: false }]),
  );
  // Only the second code reaches the back end, with its slashes, question mark and equals sign
  // encoded into one path segment; the first ends in an error without a request.
  expect(backend.received().map(({ path }) => path)).toEqual([
    expect.stringMatching(/^\/data\/stations\/..%2F..%2Forders%3Fa%3D1$/),
  ]);
});
