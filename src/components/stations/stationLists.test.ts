import { renderHook, waitFor } from '@testing-library/react';
import { Config } from '@/config/Config';
import { StationTypes } from '@/config/stations';
import * as http from '@/platform/http';
import { getItem, setItem } from '@/services/storage';
import { type Backend, startBackend } from '../../../backend/server';
import { createStationSearch } from './createStationSearch';
import { getRecentStations, setRecentStations } from './recentStations';
import { selectStations } from './selectStations';
import { splitAroundMatch } from './splitAroundMatch';
import { getStations } from './stationRequests';
import { useNearestStations, useStations } from './useStations';

let backend: Backend;
let sent: Pick<http.HttpRequest, 'url' | 'params' | 'timeout'>[] = [];
const { sendRequest } = http;
beforeAll(async () => {
  backend = await startBackend();
  jest.replaceProperty(Config, 'apiUrl', backend.url);
  jest.spyOn(http, 'sendRequest').mockImplementation((request) => {
    const { url, params, timeout } = request;
    sent.push({ url, params, timeout });
    return sendRequest(request);
  });
});
beforeEach(() => {
  sent = [];
});
afterAll(() => backend.close());

const pause = () => new Promise((resolve) => setTimeout(resolve, 50));
const names = (stations?: readonly { name?: string }[]) => stations?.map(({ name }) => name);

test('what a search asks for', async () => {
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

test('two characters are not searched for, and no position has no nearest stations', async () => {
  renderHook(() => useStations('yo'));
  renderHook(() => useNearestStations(0, -1.09));
  await pause();
  expect(sent).toEqual([]);
});

test('lists that differ in their settings are kept apart', async () => {
  const { result } = renderHook(() => ({
    all: useStations('', false, false, undefined, true).stations,
    own: useStations('', false, true, undefined, true).stations,
    claims: useStations('', false, false, undefined, true, true).stations,
    via: useStations('', false, false, StationTypes.VIA, true).stations,
  }));
  await waitFor(() => expect(Object.values(result.current)).not.toContain(undefined));
  const { all = [], own = [], claims = [] } = result.current;
  expect(all.length).toBeGreaterThan(2600);
  expect(own.length).toBeLessThan(all.length);
  expect(claims).toHaveLength(all.length);
  expect(sent).toHaveLength(4);
});

test('groups and places off the network are left out, except those asked for', () => {
  const stations = [
    { name: 'York', crs: 'YRK', nlc: '8263', categories: ['NationalRail'] },
    { name: 'London Terminals', crs: '', nlc: '1072', categories: ['NationalRail'] },
    { name: 'Other Group', nlc: '4452', categories: ['NationalRail'] },
    { name: 'Tram Stop', crs: 'ZZZ', nlc: '1', categories: ['Metro'] },
  ];
  expect(selectStations(stations)).toBe(stations);
  expect(names(selectStations(stations, true))).toEqual(['York']);
  expect(names(selectStations(stations, true, [1072]))).toEqual(['York', 'London Terminals']);
  expect(selectStations(undefined, true)).toBeUndefined();
});

test('the latest five stations, each once, also those without a CRS', async () => {
  const station = (name: string, crs: string, nlc: string) => ({ name, crs, nlc });
  const york = station('York', 'YRK', '8263');
  const groups = [station('London', '', '1072'), station('Thameslink', '', '4452')];
  for (const one of [york, ...groups, york]) await setRecentStations(one);
  expect(names(await getRecentStations())).toEqual(['York', 'Thameslink', 'London']);

  for (const crs of ['AAA', 'BBB', 'CCC']) await setRecentStations(station(crs, crs, crs));
  expect(names(await getRecentStations())).toEqual(['CCC', 'BBB', 'AAA', 'York', 'Thameslink']);
});

test('an unreadable list stays as it is', async () => {
  await setItem('recent-station-searches-34', '{');
  await expect(setRecentStations({ crs: 'YRK' })).rejects.toThrow();
  expect(await getItem('recent-station-searches-34')).toBe('{');
});

test('a list of the caller is searched by name, and by how the CRS begins', () => {
  const search = createStationSearch([
    { name: 'Leeds', crs: 'LDS' },
    { name: 'Kildale', crs: 'KLD' },
    ...Array.from({ length: 20 }, (_, index) => ({ name: `Park ${index}`, crs: '' })),
  ]);
  expect(names(search('lds'))).toEqual(['Leeds']);
  expect(names(search('ILD'))).toEqual(['Kildale']);
  expect(search('dsl')).toEqual([]);
  expect(search('pa')).toEqual([]);
  expect(search('park')).toHaveLength(15);
});

test.each([
  ['London St. Pancras', 'st.', ['London ', 'St.', ' Pancras']],
  ['Ashford (Surrey)', '(S', ['Ashford ', '(S', 'urrey)']],
  ['York', 'x', ['York', '', '']],
  ['York', '', ['', '', 'York']],
])('%s with "%s" marked', (name, text, [before, match, after]) => {
  expect(splitAroundMatch(name, text)).toEqual({ before, match, after });
});
