import { act, renderHook, screen } from '@testing-library/react';
import { AppProviders } from '@/app/testing/AppProviders';
import { openScreen } from '@/app/testing/openScreen';
import { startBackend } from '@/app/testing/startBackend';
import { press, waitForScreen } from '@/app/testing/user';
import { Config } from '@/config/Config';
import { Routes } from '@/config/routes';
import { tellNfcEvent } from '@/platform/nfc';
import { navigationReference } from '@/services/navigation';
import { store } from '@/store/handle';
import { getIsFlexiActivated, getProductIdentifier } from '../productRules';
import { getSmartcard } from '../smartcardSlice';
import { FlexiActivation } from './FlexiActivation';
import { FlexiError } from './FlexiError';
import { useFlexi } from './useFlexi';

const backend = startBackend();
const isrn = '633597012345678901';
const activationPath = '/outside/smartcard-activation/rtd-activation/activate';
const RESULTS = Routes.VIEW_AND_LOAD_SMART_CARD_TICKETS_RESULTS;

beforeEach(() => {
  process.env.RTD_SECRET_HMAC = 'a secret';
  jest.replaceProperty(Config, 'rtdSecretHmac', 'a secret');
  jest.replaceProperty(Config, 'rtdApiUrl', `${backend.url}/outside/smartcard-activation`);
});
afterEach(() => {
  delete process.env.RTD_SECRET_HMAC;
});

const getFlexi = () => {
  const { cardProducts } = backend.world;
  cardProducts.load(isrn);
  const flexi = cardProducts.read(isrn)?.find(({ isFlexi }) => isFlexi);
  if (!flexi) throw new Error('The card has no flexi ticket.');
  return flexi;
};

const getPass = () => {
  const flexi = getFlexi();
  return {
    isrn: '633597 0123 4567 8901',
    oid: flexi.oid ?? 0,
    productIdentifier: getProductIdentifier(flexi),
  };
};

const useOnce = () => renderHook(useFlexi, { wrapper: AppProviders }).result;

const activate = async () => {
  const pass = getPass();
  const flexi = useOnce();
  await act(() => flexi.current.activatePass(pass));
};

const openTap = () =>
  openScreen(Routes.FLEXI_ACTIVATION, FlexiActivation, undefined, {
    below: [Routes.TICKETS_MAIN, RESULTS],
    screens: { [Routes.FLEXI_ERROR]: FlexiError },
  });

test('the service prepares one pass, and the tap activates it', async () => {
  await activate();
  await openTap();
  await press('Hold to phone');
  await screen.findByText('Please wait...');
  await waitForScreen(RESULTS);
  expect(navigationReference.getRootState()?.routes).toHaveLength(2);
  const activated = getSmartcard(store.getState()).products.find(({ isFlexi }) => isFlexi);
  expect(activated?.remainingPasses).toBe(7);
  expect(getIsFlexiActivated(activated)).toBe(true);
});

test('a second agreement sends no second activation', async () => {
  const pass = getPass();
  const [one, other] = [useOnce(), useOnce()];
  await act(async () => {
    const first = one.current.activatePass(pass);
    const second = other.current.activatePass({ ...pass, productIdentifier: 'another' });
    await Promise.all([first, second]);
  });
  expect(backend.received(`POST ${activationPath}`)).toHaveLength(1);
  expect(getSmartcard(store.getState()).lastActivatedProduct?.productIdentifier).toBe(
    pass.productIdentifier,
  );
  expect(other.current.loading).toBe(false);
});

test.each([
  [{ name: 'ON_FLEXI_COMPLETE', lastError: 'ERROR_RTD_NO_TXN' }, 2],
  [{ name: 'ON_READ_ERROR', error: 'ERROR_CM_IO' }, 1],
])('once a card was held, no pass more is sent before it was read: %p', async (event, sent) => {
  await activate();
  await openTap();
  act(() => tellNfcEvent({ name: 'ON_CARD_DETECTED' }));
  await activate();
  expect(backend.received(`POST ${activationPath}`)).toHaveLength(1);
  act(() => tellNfcEvent(event));
  await activate();
  expect(backend.received(`POST ${activationPath}`)).toHaveLength(sent);
});

test.each([
  ['fails', () => backend.faults.add({ path: activationPath, status: 500 })],
  ['refuses the signature', () => jest.replaceProperty(Config, 'rtdSecretHmac', 'another')],
  [
    'is hidden by a web page',
    () => backend.faults.add({ path: activationPath, body: '<html>Sign in to Wi-Fi</html>' }),
  ],
  ['does not answer', () => backend.faults.add({ path: activationPath, drop: true })],
  ['cannot be asked', () => jest.replaceProperty(Config, 'rtdSecretHmac', undefined)],
])('when the service %s, the tap ends in a sentence that says what to do', async (what, fail) => {
  fail();
  await activate();
  expect(backend.received(`POST ${activationPath}`)).toHaveLength(
    what === 'cannot be asked' ? 0 : 1,
  );
  await openTap();
  await press('Hold to phone');
  await screen.findByText(/^We could not activate your pass\. Please wait a few mins/);
  await press('Go back');
  await waitForScreen(Routes.TICKETS_MAIN);
  expect(navigationReference.getRootState()?.routes).toHaveLength(1);
});

test('a pass that runs counts, although the answer of the service was lost', async () => {
  backend.faults.add({ path: activationPath, loseAnswer: true });
  await activate();
  await openTap();
  await press('Hold to phone');
  await waitForScreen(RESULTS);
});

test.each([
  { event: { name: 'ON_FLEXI_COMPLETE', lastError: 'ERROR_RTD_NO_TXN' }, next: Routes.FLEXI_ERROR },
  { event: { name: 'ON_FLEXI_COMPLETE', lastError: '' }, next: RESULTS },
  { event: { name: 'ON_READ_ERROR', error: 'ERROR_CM_IO' }, next: Routes.FLEXI_ERROR },
])('after $event the next screen is $next', async ({ event, next }) => {
  await openTap();
  act(() => tellNfcEvent(event));
  await waitForScreen(next);
});
