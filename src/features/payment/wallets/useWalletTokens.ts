import { PaymentMethods } from '@/config/payments';
import { hasApplePay, hasGooglePay } from '@/platform/payments/walletModules';
import { useNativePaymentToken } from './useNativePaymentToken';

/** The client token of each wallet that the phone may have; empty until it has come. */
export const useWalletTokens = () => ({
  payPal: useNativePaymentToken({ paymentMethodType: PaymentMethods.PAYPAL }),
  applePay: useNativePaymentToken({
    paymentMethodType: PaymentMethods.APPLE_PAY,
    disabled: !hasApplePay,
  }),
  googlePay: useNativePaymentToken({
    paymentMethodType: PaymentMethods.GOOGLE_PAY,
    disabled: !hasGooglePay,
  }),
});

export type WalletTokens = ReturnType<typeof useWalletTokens>;
