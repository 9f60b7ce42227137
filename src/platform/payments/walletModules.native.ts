import { NativeModules } from 'react-native';
import { operatingSystemVersion } from '../deviceModel';
import { isAndroid, isIOS } from '../system';
import { isGooglePaySystem } from './googlePaySystem';
import type { WalletModules } from './walletModules';

export const hasApplePay = isIOS();
export const hasGooglePay = isAndroid() && isGooglePaySystem(operatingSystemVersion);

const refuse = async () => {
  throw new Error('This build has no wallet payments.');
};

const { PayPal, ApplePay, GooglePayModule, BraintreeDeviceModule } = NativeModules;

export const walletModules: WalletModules = {
  PayPal: PayPal ?? { pay: refuse },
  ApplePay: ApplePay ?? { pay: refuse, checkAvailability: refuse },
  GooglePayModule: GooglePayModule ?? { pay: refuse, isGooglePayAvailable: refuse },
  BraintreeDeviceModule: BraintreeDeviceModule ?? { getDeviceData: refuse },
};
