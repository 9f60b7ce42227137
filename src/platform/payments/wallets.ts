/*
 * Puts the native payment modules behind managers that add what only Android takes and turn
 * failures into one error type. A request goes from a manager to its module, and the module's
 * promise passes through `orNativeError`, which hands on the result or throws a `NativeError`. The
 * Apple Pay availability check goes round that wrapper, so its failures arrive as the module gives
 * them.
 */
import { isAndroid } from '../system';
import { type ModuleFailure, NativeError } from './NativeError';
import {
  type ApplePayRequest,
  type GooglePayRequest,
  type PayPalRequest,
  walletModules,
} from './walletModules';

const { PayPal, ApplePay, GooglePayModule, BraintreeDeviceModule } = walletModules;

/** The check of a phone asks for a token, and takes any text. */
const DEFAULT_MOCKED_APPLE_PAY_TOKEN = 'availability-check';

const orNativeError = async <Result>(asked: Promise<Result>) => {
  try {
    // The `await` matters: returning the bare promise would leave the `try` before it rejects, and
    // the `catch` would never run.
    return await asked;
  } catch (failure) {
    throw new NativeError(failure as ModuleFailure);
  }
};

export const PayPalManager = {
  pay: (request: PayPalRequest) =>
    orNativeError(
      PayPal.pay(isAndroid() ? { ...request, hasUserLocationConsent: false } : request),
    ),
};

export const ApplePayManager = {
  pay: (request: ApplePayRequest) => orNativeError(ApplePay.pay(request)),
  checkAvailability: () => ApplePay.checkAvailability(DEFAULT_MOCKED_APPLE_PAY_TOKEN),
};

export const GooglePayManager = {
  pay: (request: GooglePayRequest) => orNativeError(GooglePayModule.pay(request)),
  isGooglePayAvailable: (token: string) =>
    orNativeError(GooglePayModule.isGooglePayAvailable(token)),
};

export const DataCollectorManager = {
  getDeviceData: (clientToken: string) =>
    orNativeError(
      isAndroid()
        ? BraintreeDeviceModule.getDeviceData(clientToken, false)
        : BraintreeDeviceModule.getDeviceData(clientToken),
    ),
};
