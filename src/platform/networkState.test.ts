import { refresh } from '@react-native-community/netinfo';
import { getNetworkState } from './networkState';

jest.mock('@react-native-community/netinfo', () => ({ configure: jest.fn(), refresh: jest.fn() }));

beforeEach(() => jest.clearAllMocks());

const notYetKnown = { type: 'unknown', isConnected: false, details: null };

test.each([
  [
    { type: 'wifi', isConnected: true, details: { strength: 76 } },
    { type: 'wifi', isConnected: true, wifiStrength: 76 },
  ],
  [
    { type: 'cellular', isConnected: true, details: { cellularGeneration: '4g' } },
    { type: 'cellular', isConnected: true, cellularGeneration: '4g' },
  ],
  [
    { type: 'none', isConnected: false, details: null },
    { type: 'none', isConnected: false },
  ],
])('waits for a phone that has just started to report %j', async (found, expected) => {
  jest
    .mocked<() => Promise<unknown>>(refresh)
    .mockResolvedValue(found)
    .mockResolvedValueOnce(notYetKnown);
  expect(await getNetworkState()).toEqual(expected);
});

test('a browser without a connection knows it at once', async () => {
  jest.spyOn(navigator, 'onLine', 'get').mockReturnValue(false);
  jest.mocked<() => Promise<unknown>>(refresh).mockResolvedValue(notYetKnown);
  expect(await getNetworkState()).toMatchObject({ isConnected: false });
  expect(refresh).toHaveBeenCalledTimes(1);
});
