import { PayPalCodes } from '@/config/payments';
import { UnknownPaymentOutcome } from '@/features/paymentAttempt/UnknownPaymentOutcome';

/** What a wallet hands over, with which the back end charges it. */
export interface WalletCharge {
  /** In pence. */
  readonly amount: number;
  readonly nonce: string;
  readonly deviceData: unknown;
  readonly billingAddress?: object | null;
  readonly shippingContact?: object | null;
  readonly userInfo?: object | null;
}

/** The wallet's part of a checkout request. */
export const toWalletPayment = ({
  amount,
  nonce,
  deviceData,
  billingAddress = null,
  shippingContact = null,
  userInfo = null,
}: WalletCharge) => ({
  amount,
  nonce,
  deviceData: JSON.stringify(deviceData),
  userInfo,
  shippingContact,
  billingAddress,
});

/** Whether the customer has closed a wallet's sheet; all wallets use the same code. */
export const isCancellation = (failure: unknown) =>
  (failure as { readonly code?: unknown } | null)?.code === PayPalCodes.USER_CANCELLATION;

/** Throws unless the answer says that the wallet was charged; one that says nothing leaves it unknown. */
export const requireCharge = (isCharged: unknown) => {
  if (isCharged === undefined) {
    throw new UnknownPaymentOutcome();
  }
  if (isCharged !== true) {
    throw new Error();
  }
};
