/*
 * Checks the wallet managers against spied native modules, and the Android versions on which
 * Google Pay is offered. Each row of the first table sets the platform, makes a payment fail, and
 * compares the arguments that reached the modules.
 */
import { isAndroid } from '../system';
import { isGooglePaySystem } from './googlePaySystem';
import { type PayPalRequest, walletModules } from './walletModules';
import { DataCollectorManager, PayPalManager } from './wallets';

jest.mock('../system', () => ({ isAndroid: jest.fn() }));

test.each([
  [true, [{ hasUserLocationConsent: false }], ['token', false]],
  [false, [{}], ['token']],
])('on Android (%s), PayPal and the device data get more', async (isOnAndroid, paid, collected) => {
  jest.mocked(isAndroid).mockReturnValue(isOnAndroid);
  const pay = jest.spyOn(walletModules.PayPal, 'pay').mockRejectedValue({ code: 'X', domain: 'D' });
  const getDeviceData = jest.spyOn(walletModules.BraintreeDeviceModule, 'getDeviceData');
  // The rejection carries the module's own code and domain, so this also covers the wrapping in
  // NativeError.
  await expect(PayPalManager.pay({} as PayPalRequest)).rejects.toMatchObject({
    name: 'NativeError',
    code: 'X',
    domain: 'D',
  });
  await DataCollectorManager.getDeviceData('token');
  expect(pay.mock.calls[0]).toEqual(paid);
  expect(getDeviceData.mock.calls[0]).toEqual(collected);
  // Clears the spies' recorded calls: without this, `calls[0]` in the second row would still be
  // the Android call.
  jest.restoreAllMocks();
});

test.each([
  ['4.4.4', false],
  ['5.0', true],
  ['8.1.0', true],
  ['13', true],
  ['', false],
])('Google Pay on Android "%s": %s', (version, isOffered) => {
  expect(isGooglePaySystem(version)).toBe(isOffered);
});
