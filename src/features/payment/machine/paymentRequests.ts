import { APIErrorMessage } from '@/config/apiErrors';
import type { PaymentMethods } from '@/config/payments';
import {
  toPaymentFailure,
  UnknownPaymentOutcome,
} from '@/features/paymentAttempt/UnknownPaymentOutcome';
import { afterVoucherChanges } from '@/features/paymentAttempt/voucherHolds';
import { Order } from '@/model/order/Order';
import { apiGateway } from '@/services/gateway/apiGateway';
import { VandroError } from '@/services/gateway/VandroError';
import { readValidation, requireFulfilment } from '../card/cardAnswers';
import type { Voucher } from '../vouchers/Voucher';
import { requireCharge, toWalletPayment, type WalletCharge } from '../wallets/walletCharge';
import { AuthRequest } from './AuthRequest';

export interface CardPaymentReference {
  readonly deviceToken: string;
  /** The reference under which the card was sent. */
  readonly merchantRef: string;
  readonly orderId: string;
}

const postCardPayment = (
  step: 'validate' | 'fulfil',
  { deviceToken, merchantRef, orderId }: CardPaymentReference,
) =>
  apiGateway.post(
    `/payments/${step}/${encodeURIComponent(merchantRef)}/${encodeURIComponent(orderId)}`,
    undefined,
    { headers: { 'x-customer-device': deviceToken } },
  );

/** Asks whether the card was charged. An answer that did not come is a result, a refusal rejects. */
export const postPaymentValidate = async (reference: CardPaymentReference) =>
  readValidation(postCardPayment('validate', reference));

/** Has the order issued that the card was charged for. It may be repeated. */
export const postPaymentFulfil = async (reference: CardPaymentReference) => {
  const { status } = await postCardPayment('fulfil', reference);
  requireFulfilment(status);
};

export interface NativeCheckout extends WalletCharge {
  readonly orderId?: string | null;
  readonly deviceToken?: string | null;
  /** PayPal sends none. */
  readonly paymentMethod?: PaymentMethods;
}

/**
 * Charges the wallet and pays the order. Rejects with `UnknownPaymentOutcome` unless the back end
 * clearly refused.
 */
export const postNativeCheckout = async ({
  orderId,
  deviceToken,
  paymentMethod,
  ...charge
}: NativeCheckout) => {
  if (!orderId || !deviceToken) {
    throw new VandroError(APIErrorMessage.NO_ORDER_ID);
  }
  const path = paymentMethod ? `/payments/${paymentMethod}/checkout` : '/payments/checkout';
  const { data } = await apiGateway
    .post(
      path,
      { orderId, payments: [toWalletPayment(charge)] },
      { headers: { 'x-customer-device': deviceToken } },
    )
    .catch((failure) => {
      throw toPaymentFailure(failure);
    });
  requireCharge(data?.payments?.[0]?.success);
};

export interface OrderAuthorisation {
  /** Paid by the vouchers, in pence. */
  readonly amount: number;
  readonly deviceToken?: string | null;
  readonly email?: string | null;
  readonly phone?: string | null;
  readonly orderId?: string | null;
  readonly vouchers: readonly Voucher[];
}

/** Pays the order with eVouchers alone. Rejects as `postNativeCheckout` does. */
export const postOrderAuth = async ({
  amount,
  deviceToken,
  email,
  phone,
  orderId,
  vouchers,
}: OrderAuthorisation) => {
  if (!orderId || !deviceToken) {
    throw new VandroError(APIErrorMessage.NO_ORDER_ID);
  }
  const body = new AuthRequest().setupVouchers({ amount, email, phone, vouchers });
  try {
    const { data } = await afterVoucherChanges(() =>
      apiGateway.post(`/orders/${encodeURIComponent(orderId)}/auth`, body, {
        headers: { 'x-customer-device': deviceToken },
      }),
    );
    return new Order(data.result);
  } catch (failure) {
    const cause = toPaymentFailure(failure);
    throw cause instanceof UnknownPaymentOutcome
      ? cause
      : new VandroError(APIErrorMessage.UNSPECIFIED);
  }
};

export interface RewardBody {
  readonly customerId: string | number;
  readonly rewardCode: string;
}

const postReward = async (orderId: string, step: 'validate' | 'unlink-code', body: RewardBody) => {
  const { data } = await apiGateway.post(`rewards/${encodeURIComponent(orderId)}/${step}`, body);
  return data.result;
};

export const postValidateReward = (orderId: string, body: RewardBody) =>
  postReward(orderId, 'validate', body);

export const postUnlinkReward = (orderId: string, body: RewardBody) =>
  postReward(orderId, 'unlink-code', body);
