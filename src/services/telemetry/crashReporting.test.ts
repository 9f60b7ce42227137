import environment from 'build-environment';
import { crashReporting } from '@/platform/vendors/crashReporting';
import {
  forgetOutsideCalls,
  getOutsideCalls,
  setOutsideFailing,
} from '@/platform/vendors/outsideCalls';
import { captureException, captureMessage, initSentry } from './crashReporting';
import {
  getIsNetworkReachableFromSentryCache,
  resumeIsNetworkReachableSentryTag,
  setNetworkCommonSentryTags,
  setNetworkReachableSentryTag,
} from './networkTags';

const sent = () =>
  getOutsideCalls('crashReporting').map(({ operation, details }) => [operation, ...details]);
const REACHABLE = 'network.isInternetReachable';

beforeEach(forgetOutsideCalls);

test.each([
  [
    { type: 'wifi', isConnected: true, wifiStrength: 76 },
    { 'network.type': 'wifi', 'network.isConnected': true, 'network.wifi.strength': '76/100' },
  ],
  [
    { type: 'wifi', isConnected: true },
    { 'network.type': 'wifi', 'network.isConnected': true },
  ],
  [
    { type: 'cellular', isConnected: true, cellularGeneration: '4g' },
    {
      'network.type': 'cellular',
      'network.isConnected': true,
      'network.cellular.generation': '4g',
    },
  ],
  [
    { type: 'cellular', isConnected: true },
    {
      'network.type': 'cellular',
      'network.isConnected': true,
      'network.cellular.generation': 'not determined',
    },
  ],
  [
    { type: 'none', isConnected: false },
    { 'network.type': 'none', 'network.isConnected': false, [REACHABLE]: false },
  ],
  [
    { type: 'unknown', isConnected: null },
    { 'network.type': 'unknown', 'network.isConnected': false, [REACHABLE]: false },
  ],
])('the tags of %j', (state, tags) => {
  setNetworkCommonSentryTags(state);
  expect(sent()).toEqual([['setTags', tags]]);
});

test('the reachability tag is set when it changes', () => {
  setNetworkReachableSentryTag(false);
  expect(sent()).toEqual([]);
  resumeIsNetworkReachableSentryTag();
  resumeIsNetworkReachableSentryTag();
  setNetworkReachableSentryTag(true);
  setNetworkCommonSentryTags({ type: 'none', isConnected: false });
  expect(getIsNetworkReachableFromSentryCache()).toBe(false);
  resumeIsNetworkReachableSentryTag();
  expect(sent()).toEqual([
    ['setTags', { [REACHABLE]: true }],
    ['setTags', expect.objectContaining({ [REACHABLE]: false })],
    ['setTags', { [REACHABLE]: true }],
  ]);
});

test('reports are sent once the client has started, and their failures are ignored', () => {
  const navigationIntegration = crashReporting.createNavigationIntegration({
    enableTimeToInitialDisplay: true,
    routeChangeTimeoutMs: 5000,
  });
  captureMessage('early');
  initSentry('PROD', navigationIntegration, 'Kelvora');
  setOutsideFailing('crashReporting', true);
  captureException('late', { extra: { orderId: '1' } });
  setOutsideFailing('crashReporting', false);

  const [early, [, settings], ...later] = sent() as [unknown, [string, Record<string, unknown>]];
  expect(early).toEqual(['captureMessage (not sent)', 'early', undefined]);
  expect(settings).toMatchObject({
    release: `example.kelvora.app.dev@${environment.APP_VERSION}+0`,
    dist: '0',
    environment: 'PROD',
    tracesSampleRate: 1,
  });
  expect(later).toEqual([
    ['setTags', { Brand: 'Kelvora' }],
    ['captureException', 'late', { extra: { orderId: '1' } }],
  ]);
});
