/*
 * Checks the helpers behind the station lists: requests, query hooks, filtering, recent stations,
 * local search and the marking of matches. An interceptor copies the main facts of each request
 * into `sent`, which is emptied before each test, so that tests can compare or count what went
 * out. The later tests call plain functions or the storage and need no requests.
 */
import { renderHook, waitFor } from '@testing-library/react';
import type { AxiosRequestConfig } from 'axios';
import { startBackend } from '@/app/testing/startBackend';
import { Config } from '@/config/Config';
import { StationTypes } from '@/config/stations';
import { httpClient } from '@/platform/httpClient';
import { getItem, setItem } from '@/services/storage';
import { createStationSearch } from './createStationSearch';
import { getRecentStations, setRecentStations } from './recentStations';
import { selectStations } from './selectStations';
import { splitAroundMatch } from './splitAroundMatch';
import { getStations } from './stationRequests';
import { useNearestStations, useStations } from './useStations';

startBackend();
let sent: Pick<AxiosRequestConfig, 'url' | 'params' | 'timeout'>[] = [];
// Registered once for all tests: interceptors add up, so doing this before each test would record
// a request several times.
beforeAll(() => {
  httpClient.interceptors.request.use((request) => {
    // Only these fields are kept, because the exact comparison with `toEqual` would fail on the
    // rest of the request's settings.
    const { url, params, timeout } = request;
    sent.push({ url, params, timeout });
    return request;
  });
});
beforeEach(() => {
  sent = [];
});

/**
 * Gives an unwanted request time to reach the interceptor. Without the pause, a check for an empty
 * `sent` could pass too early.
 */
const pause = () => new Promise((resolve) => setTimeout(resolve, 50));
const names = (stations?: readonly { name?: string }[]) => stations?.map(({ name }) => name);

// Covers the full and the compact list. `VIA` goes out as "origin", while `DESTINATION` is sent as
// it is; an omitted `delayrepay` stays undefined.
test('the parameters of a search request', async () => {
  const whole = await getStations('brixton', false, StationTypes.VIA, false, false);
  expect(whole[0]).toMatchObject({ name: 'Brixton', crs: 'BRX', categories: ['NationalRail'] });
  const compact = await getStations('brixton', true, StationTypes.DESTINATION, true);
  expect(compact[0]).toMatchObject({ name: 'Brixton', operatedByBrand: true });
  expect(sent).toEqual([
    {
      url: 'config/stations',
      params: { search: 'brixton', filterByBrand: false, type: 'origin', delayrepay: false },
      timeout: Config.stationRequestTimeout,
    },
    {
      url: 'config/stations/compact',
      params: {
        search: 'brixton',
        filterByBrand: true,
        type: 'Destination',
        delayrepay: undefined,
      },
      timeout: Config.stationRequestTimeout,
    },
  ]);
});

test('no request is sent for two characters, or without a position', async () => {
  renderHook(() => useStations('yo'));
  // The longitude is given, so the latitude of 0 alone is enough to hold the request back.
  renderHook(() => useNearestStations(0, -1.09));
  await pause();
  expect(sent).toEqual([]);
});

// Each of the other three calls differs from `all` in a single argument. Four requests for the
// same empty text therefore show that none of these settings shares a cached answer with another.
test('searches with different settings are cached separately', async () => {
  const { result } = renderHook(() => ({
    all: useStations('', false, false, undefined, true).stations,
    own: useStations('', false, true, undefined, true).stations,
    claims: useStations('', false, false, undefined, true, true).stations,
    via: useStations('', false, false, StationTypes.VIA, true).stations,
  }));
  await waitFor(() => expect(Object.values(result.current)).not.toContain(undefined));
  // The wait above has already ruled out undefined; the defaults only satisfy the types.
  const { all = [], own = [], claims = [] } = result.current;
  expect(all.length).toBeGreaterThan(2600);
  expect(own.length).toBeLessThan(all.length);
  expect(claims).toHaveLength(all.length);
  expect(sent).toHaveLength(4);
});

// The three stations that drop out fail for different reasons: an empty CRS, no CRS at all, and a
// category other than the national network.
test('groups and places off the network are left out, except the given ones', () => {
  const stations = [
    { name: 'York', crs: 'YRK', nlc: '8263', categories: ['NationalRail'] },
    { name: 'London Terminals', crs: '', nlc: '1072', categories: ['NationalRail'] },
    { name: 'Other Group', nlc: '4452', categories: ['NationalRail'] },
    { name: 'Tram Stop', crs: 'ZZZ', nlc: '1', categories: ['Metro'] },
  ];
  // `toBe` asks for the very same array: without the flag no copy is made.
  expect(selectStations(stations)).toBe(stations);
  expect(names(selectStations(stations, true))).toEqual(['York']);
  // The number 1072 finds the text "1072" because both sides are compared as numbers.
  expect(names(selectStations(stations, true, [1072]))).toEqual(['York', 'London Terminals']);
  expect(selectStations(undefined, true)).toBeUndefined();
});

test('the last five stations are stored, without duplicates, even if they have no CRS', async () => {
  const station = (name: string, crs: string, nlc: string) => ({ name, crs, nlc });
  const york = station('York', 'YRK', '8263');
  const groups = [station('London', '', '1072'), station('Thameslink', '', '4452')];
  // Stores one at a time, as each call builds on the list the last one wrote. York returns to the
  // front instead of appearing twice, and the two groups, both with an empty CRS, are told apart
  // by their NLC.
  for (const one of [york, ...groups, york]) await setRecentStations(one);
  expect(names(await getRecentStations())).toEqual(['York', 'Thameslink', 'London']);

  // Goes on from the three stations stored above. Three more make six, so London, the oldest,
  // drops out.
  for (const crs of ['AAA', 'BBB', 'CCC']) await setRecentStations(station(crs, crs, crs));
  expect(names(await getRecentStations())).toEqual(['CCC', 'BBB', 'AAA', 'York', 'Thameslink']);
});

// Parsing "{" throws before anything is written, so the call rejects and the stored text stays as
// it was.
test('a stored list that cannot be read is not overwritten', async () => {
  await setItem('recent-station-searches-34', '{');
  await expect(setRecentStations({ crs: 'YRK' })).rejects.toThrow();
  expect(await getItem('recent-station-searches-34')).toBe('{');
});

test('a station list is searched by name and by the beginning of the CRS', () => {
  const search = createStationSearch([
    { name: 'Leeds', crs: 'LDS' },
    { name: 'Kildale', crs: 'KLD' },
    ...Array.from({ length: 20 }, (_, index) => ({ name: `Park ${index}`, crs: '' })),
  ]);
  // "lds" is not part of "leeds", so only the CRS can match. "ILD" is the reverse case: it occurs
  // within "kildale" but does not begin "kld".
  expect(names(search('lds'))).toEqual(['Leeds']);
  expect(names(search('Leeds '))).toEqual(['Leeds']);
  expect(names(search('ILD'))).toEqual(['Kildale']);
  expect(search('dsl')).toEqual([]);
  // All twenty parks contain "pa", but two characters are too few to search. With "park" the
  // default limit cuts the twenty matches to fifteen.
  expect(search('pa')).toEqual([]);
  expect(search('park')).toHaveLength(15);
});

// The full stop and the bracket have a meaning in regular expressions, so these cases show that
// the text is taken literally. An empty text matches at position 0, which leaves the whole name in
// `after`.
test.each([
  ['London St. Pancras', 'st.', ['London ', 'St.', ' Pancras']],
  ['Ashford (Surrey)', '(S', ['Ashford ', '(S', 'urrey)']],
  ['York', 'x', ['York', '', '']],
  ['York', '', ['', '', 'York']],
])('%s with "%s" marked', (name, text, [before, match, after]) => {
  expect(splitAroundMatch(name, text)).toEqual({ before, match, after });
});
