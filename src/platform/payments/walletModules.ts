import { Config } from '@/config/Config';
import { PayPalCodes } from '@/config/payments';
import { showSystemAlert } from '../systemAlert';

export interface PayPalRequest {
  /** In pounds, with two decimals. */
  readonly orderTotal: string;
  readonly clientToken: string;
  readonly currency: string;
  readonly localeCode: string;
  readonly shippingAddressRequired: boolean;
  readonly userAction: string;
  readonly intent: 'sale' | 'authorize';
  readonly hasUserLocationConsent?: boolean;
}

export interface PayPalResult {
  readonly nonce: string;
  /** The payer's PayPal address. */
  readonly email: string;
}

interface PhoneWalletRequest {
  readonly clientToken: string;
  /** In pounds, with two decimals. */
  readonly orderTotal: string;
  readonly currencyCode: string;
  readonly countryCode: string;
  /** The label of the total on the payment sheet. */
  readonly summaryItemWithLabel: string;
}

export interface ApplePayRequest extends PhoneWalletRequest {
  readonly merchantIdentifier: string;
}

export interface GooglePayRequest extends PhoneWalletRequest {
  readonly merchantId: string;
  readonly googleMerchantName: string;
}

export interface PhoneWalletResult {
  readonly nonce: string;
  readonly userInfo?: object | null;
  readonly billingAddress?: object | null;
  readonly shippingContact?: object | null;
}

/** The phones' own modules for the wallets. They reject with a `ModuleFailure`. */
export interface WalletModules {
  readonly PayPal: { readonly pay: (request: PayPalRequest) => Promise<PayPalResult> };
  readonly ApplePay: {
    readonly pay: (request: ApplePayRequest) => Promise<PhoneWalletResult>;
    readonly checkAvailability: (token: string) => Promise<{ readonly isAvailable: boolean }>;
  };
  readonly GooglePayModule: {
    readonly pay: (request: GooglePayRequest) => Promise<PhoneWalletResult>;
    readonly isGooglePayAvailable: (token: string) => Promise<unknown>;
  };
  readonly BraintreeDeviceModule: {
    readonly getDeviceData: (clientToken: string, isSandbox?: boolean) => Promise<unknown>;
  };
}

/** Which wallets this platform knows. A browser plays both. */
export const hasApplePay: boolean = true;
export const hasGooglePay: boolean = true;

/** Shows a wallet's payment sheet. */
const showSheet = (wallet: string, payee: string, orderTotal: string) =>
  new Promise<string>((resolve, reject) => {
    if (Config.environmentType !== 'DEV') {
      throw new Error(`This build has no ${wallet}.`);
    }
    const cancel = () =>
      reject({ code: PayPalCodes.USER_CANCELLATION, message: `The customer closed ${wallet}.` });
    showSystemAlert(
      wallet,
      `${payee}: £${orderTotal}`,
      [
        { text: 'Cancel', onPress: cancel, isCancel: true },
        { text: 'Pay', onPress: () => resolve(`nonce-${Date.now()}`) },
      ],
      cancel,
    );
  });

const payOnPhone =
  (wallet: string) =>
  async ({ summaryItemWithLabel, orderTotal }: PhoneWalletRequest): Promise<PhoneWalletResult> => ({
    nonce: await showSheet(wallet, summaryItemWithLabel, orderTotal),
    userInfo: null,
    billingAddress: { postalCode: 'TN23 1PP', countryCode: 'GB' },
    shippingContact: null,
  });

export const walletModules: WalletModules = {
  PayPal: {
    pay: async ({ orderTotal }) => ({
      nonce: await showSheet('PayPal', Config.appDisplayName, orderTotal),
      email: 'payer@passenger.example',
    }),
  },
  ApplePay: {
    pay: payOnPhone('Apple Pay'),
    checkAvailability: async () => ({ isAvailable: Config.environmentType === 'DEV' }),
  },
  GooglePayModule: {
    pay: payOnPhone('Google Pay'),
    isGooglePayAvailable: async () => Config.environmentType === 'DEV',
  },
  BraintreeDeviceModule: { getDeviceData: async () => ({ correlation_id: 'browser' }) },
};
