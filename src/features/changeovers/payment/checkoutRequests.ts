import { PaymentMethods, PaymentType } from '@/config/payments';
import { Voucher } from '@/features/payment/vouchers/Voucher';
import { toWalletPayment, type WalletCharge } from '@/features/payment/wallets/walletCharge';
import { afterVoucherChanges } from '@/features/paymentAttempt/voucherHolds';
import { apiGateway } from '@/services/gateway/apiGateway';
import { toPathSegment } from '@/services/gateway/pathSegment';
import type { ChangeoverPaymentResult } from '../changeoverRecords';

type Id = number | string;

interface VoucherCheckout {
  readonly changeoverId: Id;
  readonly vouchers: readonly Voucher[];
  /** What the eVouchers pay, in pence; zero confirms a changeover that costs nothing. */
  readonly amount: number;
}

/** Pays with eVouchers alone, and changes the ticket. */
export const postChangeoverAuth = ({ changeoverId, vouchers, amount }: VoucherCheckout) =>
  afterVoucherChanges(() =>
    apiGateway.post(`/changeover/${toPathSegment(changeoverId)}/checkout`, {
      vouchers: Voucher.getPreAuthChangeoverVouchers(vouchers, amount),
    }),
  );

/** Takes the refund, and changes the ticket. */
export const postChangeoverRefund = ({ changeoverId }: { readonly changeoverId: Id }) =>
  apiGateway.post(`/changeover/${toPathSegment(changeoverId)}/checkout/refund`);

const types = {
  [PaymentMethods.CHANGEOVER_PAYPAL]: PaymentType.PAYPAL,
  [PaymentMethods.CHANGEOVER_APPLE_PAY]: PaymentType.APPLE_PAY,
  [PaymentMethods.CHANGEOVER_GOOGLE_PAY]: PaymentType.GOOGLE_PAY,
} as const;

export interface WalletCheckout extends WalletCharge {
  readonly changeoverId: Id;
  readonly paymentMethod: keyof typeof types;
}

/** Charges the wallet, and changes the ticket. */
export const postChangeoverCheckout = async ({
  changeoverId,
  paymentMethod,
  ...charge
}: WalletCheckout): Promise<ChangeoverPaymentResult> => {
  const { data } = await apiGateway.post(`/payments/${paymentMethod}/checkout`, {
    changeoverId: `${changeoverId}`,
    payment: { type: types[paymentMethod], ...toWalletPayment(charge) },
  });
  return data.payment;
};
