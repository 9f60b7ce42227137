import * as Sentry from '@sentry/react-native';
import { waitFor } from '@testing-library/react-native';
import { startBackend } from '@/app/testing/startBackend';
import { httpClient } from '@/platform/httpClient';
import type { CrashReporting } from '@/platform/vendors/crashReporting';
import { calls, callsOf, playOutsideServices } from './outsideServices';

const backend = startBackend();
playOutsideServices();

const readReports = () =>
  callsOf('RNSentry.captureEnvelope').map(([, report]) =>
    Buffer.from(`${report}`, 'base64').toString(),
  );

let crashReporting: CrashReporting;
beforeAll(async () => {
  jest.spyOn(console, 'warn').mockReturnValue();
  ({ crashReporting } = await import('@/platform/vendors/crashReporting'));
  crashReporting.start({
    dsn: 'https://0123456789abcdef0123456789abcdef@crashes.example/1',
    release: 'app@1',
    dist: '1',
    environment: 'PROD',
    attachStacktrace: true,
    tracesSampleRate: 1,
    navigationIntegration: crashReporting.createNavigationIntegration({
      enableTimeToInitialDisplay: true,
      routeChangeTimeoutMs: 5000,
    }),
    shouldCreateSpanForRequest: () => true,
  });
});

test('neither reports nor traces hold what an address carries after its path', async () => {
  const path = `${backend.url}/customers/validation/bacs-lookup`;
  await Sentry.startSpan({ name: 'bank details', forceTransaction: true }, () =>
    httpClient.get(`${path}?sortCode=401276&accountNumber=55779911#end`, {
      validateStatus: () => true,
    }),
  );
  crashReporting.captureMessage('The bank did not answer.');

  await waitFor(() => expect(readReports()).toHaveLength(2));
  const [noted] = callsOf('RNSentry.addBreadcrumb');
  for (const told of [...readReports(), JSON.stringify(noted)]) {
    expect(told).toContain(path);
    expect(told).not.toMatch(/401276|55779911/);
  }
  // The phone's own part would note each request again, with its query.
  expect(callsOf('RNSentry.initNativeSdk')).toEqual([
    ['RNSentry.initNativeSdk', expect.objectContaining({ enableNetworkBreadcrumbs: false })],
  ]);
});

test('reports hold neither what a failed request sent nor the token of a web page', async () => {
  calls.length = 0;
  const page = 'https://rail.example/claims';

  // As the web view does.
  console.warn('The page did not load:', { title: 'somebody', url: `${page}?token=55779911` });
  crashReporting.captureException(new Error(`DownloadFailed:${page}?token=55779911`));
  const { apiGateway } = await import('@/services/gateway/apiGateway');
  const bankDetails = { accountNumber: '55779911', email: 'somebody@rail.example' };
  const failure = await apiGateway.post('/nowhere', bankDetails).catch((error) => error);
  crashReporting.captureException(failure);

  await waitFor(() => expect(readReports()).toHaveLength(2));
  const [download, request] = readReports();
  expect(download).toContain(`DownloadFailed:${page}"`);
  expect(request).toContain('"url":"/nowhere"');
  for (const told of [...readReports(), JSON.stringify(callsOf('RNSentry.addBreadcrumb'))]) {
    expect(told).toContain('The page did not load:');
    expect(told).not.toMatch(/55779911|somebody/);
  }
});
