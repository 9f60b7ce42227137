import { refresh } from '@react-native-community/netinfo';
import { getNetworkState } from './networkState.native';

jest.mock('@react-native-community/netinfo', () => ({ configure: jest.fn(), refresh: jest.fn() }));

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
])('a phone that has just started is given the time to find %j', async (found, expected) => {
  jest
    .mocked<() => Promise<unknown>>(refresh)
    .mockResolvedValue(found)
    .mockResolvedValueOnce(notYetKnown);
  expect(await getNetworkState()).toEqual(expected);
});
