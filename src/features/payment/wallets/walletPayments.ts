import { Config } from '@/config/Config';
import {
  BRAINTREE_CURRENCIES,
  COUNTRY_CODES,
  PaymentMethods,
  PaymentType,
} from '@/config/payments';
import { getOrderDetails } from '@/features/order/openOrder';
import { getOrder } from '@/features/order/requests';
import {
  endPaymentAttempt,
  markCharged,
  markPaymentSent,
} from '@/features/paymentAttempt/paymentAttempt';
import { getPaymentAttempt } from '@/features/paymentAttempt/storedAttempts';
import { UnknownPaymentOutcome } from '@/features/paymentAttempt/UnknownPaymentOutcome';
import { ApplePayManager, GooglePayManager, PayPalManager } from '@/platform/payments/wallets';
import type { ServiceInput } from '../machine/paymentMachineSetup';
import { type NativeCheckout, postNativeCheckout, postOrderAuth } from '../machine/paymentRequests';
import { reportPaymentInfo } from '../machine/reportPaymentInfo';
import { expectHeldVouchers } from '../vouchers/heldVouchers';
import { preOrderAction } from '../vouchers/preAuthVouchers';

interface Sheet {
  readonly clientToken: string;
  /** In pounds, with two decimals. */
  readonly orderTotal: string;
  /** The label of the total. */
  readonly summaryItemWithLabel: string;
  /** For PayPal; an order is charged at once. */
  readonly intent?: 'sale' | 'authorize';
}

type WalletPayment = Pick<
  NativeCheckout,
  'nonce' | 'shippingContact' | 'userInfo' | 'billingAddress'
>;

interface Wallet {
  readonly type: PaymentType;
  readonly paymentMethod?: PaymentMethods;
  readonly pay: (sheet: Sheet) => Promise<WalletPayment>;
}

const inBritain = { currencyCode: BRAINTREE_CURRENCIES.GBP, countryCode: COUNTRY_CODES.GB };

export const wallets = {
  payPal: {
    type: PaymentType.PAYPAL,
    pay: async ({ clientToken, orderTotal, intent = 'sale' }) => {
      const { nonce, email } = await PayPalManager.pay({
        orderTotal,
        clientToken,
        currency: BRAINTREE_CURRENCIES.GBP,
        localeCode: 'en_GB',
        shippingAddressRequired: false,
        userAction: 'commit',
        intent,
      });
      return { nonce, shippingContact: { email } };
    },
  },
  applePay: {
    type: PaymentType.APPLE_PAY,
    paymentMethod: PaymentMethods.APPLE_PAY,
    pay: ({ intent: _, ...sheet }) =>
      ApplePayManager.pay({
        ...sheet,
        ...inBritain,
        merchantIdentifier: Config.merchantIdentifier,
      }),
  },
  googlePay: {
    type: PaymentType.GOOGLE_PAY,
    paymentMethod: PaymentMethods.GOOGLE_PAY,
    pay: ({ intent: _, ...sheet }) =>
      GooglePayManager.pay({
        ...sheet,
        ...inBritain,
        merchantId: Config.googleMerchantID,
        googleMerchantName: Config.googleMerchantName,
      }),
  },
} as const satisfies Record<string, Wallet>;

/**
 * Asks the order before a payment counts as failed. Even a refusal may be wrong: browsers and phones send a
 * request again when the connection breaks, and the second one is refused because the first has paid.
 */
const orFindOut = async (signal: AbortSignal, pay: () => Promise<unknown>) => {
  const { orderId, deviceToken } = getOrderDetails();
  try {
    await pay();
  } catch (failure) {
    if (getPaymentAttempt()?.sentAt !== undefined) {
      const order = await getOrder(orderId, deviceToken).catch(() => {});
      if (order?.isPaid()) {
        return;
      }
      if (!order?.id || failure instanceof UnknownPaymentOutcome) {
        throw new UnknownPaymentOutcome(failure);
      }
    }
    endPaymentAttempt(signal);
    throw failure;
  }
};

/** The back end charges the customer and pays the order in one step. */
const send = async (signal: AbortSignal, pay: () => Promise<unknown>) => {
  const { merchantRef } = getPaymentAttempt() ?? {};
  markPaymentSent(signal);
  await pay();
  markCharged(merchantRef);
};

export const payByWallet = (
  { context }: ServiceInput,
  signal: AbortSignal,
  { type, pay, ...wallet }: Wallet,
  options: Pick<Sheet, 'clientToken' | 'summaryItemWithLabel'>,
) =>
  orFindOut(signal, async () => {
    const { orderId, deviceToken } = getOrderDetails();
    const { totalPrice, voucherAmount } = context.payment;
    if (voucherAmount >= totalPrice) {
      throw new Error('Nothing is left to be paid by the wallet.');
    }
    reportPaymentInfo(type);
    expectHeldVouchers();
    const choice = { amount: voucherAmount, enabled: voucherAmount > 0, items: context.vouchers };
    const { amount, nativePaymentAmount, deviceData } = await preOrderAction(
      totalPrice,
      deviceToken,
      choice,
      options.clientToken,
      orderId,
    );
    const payment = await pay({ ...options, orderTotal: nativePaymentAmount });
    await send(signal, () =>
      postNativeCheckout({ ...wallet, ...payment, orderId, deviceToken, amount, deviceData }),
    );
  });

export const payByVouchers = (
  { context: { payment, vouchers } }: ServiceInput,
  signal: AbortSignal,
) =>
  orFindOut(signal, () => {
    const { orderId, deviceToken, email } = getOrderDetails();
    reportPaymentInfo(PaymentType.VOUCHER);
    return send(signal, () =>
      postOrderAuth({ amount: payment.totalPrice, orderId, deviceToken, email, vouchers }),
    );
  });
