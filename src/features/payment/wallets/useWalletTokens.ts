import { PaymentMethods } from '@/config/payments';
import { hasApplePay, hasGooglePay } from '@/platform/payments/walletModules';
import { useNativePaymentToken } from './useNativePaymentToken';

const orderMethods: Readonly<Record<'payPal' | 'applePay' | 'googlePay', PaymentMethods>> = {
  payPal: PaymentMethods.PAYPAL,
  applePay: PaymentMethods.APPLE_PAY,
  googlePay: PaymentMethods.GOOGLE_PAY,
};

/** The client token of each wallet that the phone may have; empty until it has come. */
export const useWalletTokens = (methods = orderMethods) => ({
  payPal: useNativePaymentToken({ paymentMethodType: methods.payPal }),
  applePay: useNativePaymentToken({
    paymentMethodType: methods.applePay,
    disabled: !hasApplePay,
  }),
  googlePay: useNativePaymentToken({
    paymentMethodType: methods.googlePay,
    disabled: !hasGooglePay,
  }),
});

export type WalletTokens = ReturnType<typeof useWalletTokens>;
