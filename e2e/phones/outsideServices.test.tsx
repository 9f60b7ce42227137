import { act, configure, render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { startBackend } from '@/app/testing/startBackend';
import { isIOS } from '@/platform/system';
import { developmentPassword } from '../../backend/world/readyCustomers';
import {
  answerConsent,
  calls,
  callsOf,
  openLink,
  openMessage,
  playOutsideServices,
} from './outsideServices';

jest.mock('build-environment', () => ({
  ...jest.requireActual('build-environment'),
  ENV_TYPE: 'PROD',
  SENTRY_DSN: 'https://0123456789abcdef0123456789abcdef@crashes.example/1',
}));

configure({ asyncUtilTimeout: 20_000 });
const backend = startBackend();
const user = userEvent.setup();

playOutsideServices();
beforeEach(() => {
  calls.length = 0;
});

const startApp = async () => {
  await import('@/app/laterCode');
  await import('@/app/start');
  const { Root } = await import('@/app/Root');
  render(<Root />);
};

const press = async (name: string | RegExp, role = 'button') =>
  user.press(await screen.findByRole(role, { name, disabled: false }));

test('whoever refuses is neither tracked nor reported', async () => {
  answerConsent(false);
  await startApp();
  await screen.findByRole('button', { name: 'Log in' });
  expect(callsOf('RNBranch.disableTracking')).toEqual([['RNBranch.disableTracking', true]]);
  for (const operation of [
    'FBSettings.initializeSDK',
    'MixpanelReactNative.initialize',
    'RNSentry.initNativeSdk',
  ]) {
    expect(callsOf(operation)).toEqual([]);
  }
  // The service remembers what was allowed at an earlier start.
  const collection = 'NativeRNFBTurboAnalytics.setAnalyticsCollectionEnabled';
  expect(callsOf(collection)).toEqual([[collection, false]]);
});

test('whoever agrees gets messages and links that open their screens', async () => {
  answerConsent(true);
  await startApp();
  await press('Log in');
  await user.type(await screen.findByLabelText(/^Enter email address/), 'claims@passenger.example');
  await user.type(await screen.findByLabelText(/^Enter password/), developmentPassword);
  await press('Log in');

  for (const operation of [
    'FBSettings.initializeSDK',
    'MixpanelReactNative.initialize',
    'NativeRNFBTurboAnalytics.setAnalyticsCollectionEnabled',
    'RNSentry.initNativeSdk',
  ]) {
    await waitFor(() => expect(callsOf(operation)).toHaveLength(1));
  }
  expect(callsOf('RNBranch.disableTracking')).toEqual([['RNBranch.disableTracking', false]]);

  const registration = /^POST .*device-registration$/;
  await waitFor(() => expect(backend.received(registration)).toHaveLength(1));
  expect(backend.received(registration)[0]?.body).toMatchObject({
    deviceToken: isIOS() ? 'token of the message service' : 'token of the phone',
  });

  act(() => openMessage({ action: JSON.stringify({ type: 'OCDR', payload: '{}' }) }));
  await screen.findByRole('header', { name: /claims/i });

  act(() =>
    openLink({
      $deeplink_path: 'journey-plan',
      $custom_meta_tags: JSON.stringify({ origin: 'TON', destination: 'CHX' }),
    }),
  );
  await screen.findByRole('link', { name: /^Leaving from station: Tonbridge/ });
});
