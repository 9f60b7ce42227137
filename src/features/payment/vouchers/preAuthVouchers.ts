import { APIErrorMessage } from '@/config/apiErrors';
import { getOrder } from '@/features/order/requests';
import { holdVouchers, releaseVouchers } from '@/features/paymentAttempt/voucherHolds';
import { getPriceUtil } from '@/model/price';
import { apiGateway } from '@/services/gateway/apiGateway';
import { VandroError } from '@/services/gateway/VandroError';
import { getCustomerId } from '@/services/session/sessionSlice';
import { store } from '@/store/handle';
import { getPaymentDeviceData } from '../wallets/getPaymentDeviceData';
import { Voucher } from './Voucher';

interface OrderOfDevice {
  readonly deviceToken?: string | null;
  readonly orderId?: string | null;
}

export interface VoucherChoice {
  /** What the customer pays with eVouchers, in pence. */
  readonly amount: number;
  readonly enabled: boolean;
  readonly items: readonly Voucher[];
}

const changeHeld = async (
  { deviceToken, orderId }: OrderOfDevice,
  change: typeof holdVouchers,
  send: (path: string, options: { headers: Record<string, string> }) => Promise<unknown>,
) => {
  if (!orderId || !deviceToken) {
    throw new VandroError(APIErrorMessage.NO_ORDER_ID);
  }
  const path = `/orders/${encodeURIComponent(orderId)}/payment/vouchers/pre-auth`;
  const customerId = getCustomerId(store.getState());
  try {
    await change({ kind: 'order', id: orderId, customerId, deviceToken }, () =>
      send(path, { headers: { 'x-customer-device': deviceToken } }),
    );
  } catch {
    throw new VandroError(APIErrorMessage.UNSPECIFIED);
  }
};

/** Releases all eVouchers held for the order. */
export const deletePreAuthVouchers = (order: OrderOfDevice) =>
  changeHeld(order, releaseVouchers, (path, options) => apiGateway.delete(path, options));

/** Releases them unless they have paid for the order: the customer would get back what was spent. */
export const releaseUnspentVouchers = (order: OrderOfDevice) =>
  changeHeld(order, releaseVouchers, async (path, options) => {
    const read = await getOrder(order.orderId, order.deviceToken);
    if (!read.id) {
      throw new Error('The answer holds no order.');
    }
    return read.isPaid() ? undefined : apiGateway.delete(path, options);
  });

/** Holds eVouchers for a part of the price; `amount` is in pence. Release earlier ones first. */
export const putPreAuthVouchers = ({
  amount,
  vouchers,
  ...order
}: OrderOfDevice & { readonly amount: number; readonly vouchers: readonly Voucher[] }) =>
  changeHeld(order, holdVouchers, (path, options) =>
    apiGateway.put(path, { vouchers: Voucher.getPreAuthVouchers(vouchers, amount) }, options),
  );

/**
 * Holds the eVouchers that pay a part of `amount`, in pence, and returns the rest in pence and, as
 * `nativePaymentAmount`, in pounds. When they could pay all of it nothing is held, and the rest is
 * the whole amount.
 */
export const preVouchers = async (
  amount: number,
  deviceToken: string | null | undefined,
  { amount: voucherAmount, enabled, items }: VoucherChoice,
  orderId: string | null | undefined,
) => {
  const isSplit = enabled && Math.trunc(voucherAmount) < Math.trunc(amount);
  if (isSplit) {
    // Some may have been spent elsewhere since the customer pressed "Pay". What is left would be charged all the same.
    if (Voucher.getTotalVouchersAmount(items) < voucherAmount / 100) {
      throw new VandroError(APIErrorMessage.UNSPECIFIED);
    }
    await deletePreAuthVouchers({ deviceToken, orderId });
    await putPreAuthVouchers({ amount: voucherAmount, deviceToken, orderId, vouchers: items });
  }
  const rest = amount - (isSplit ? voucherAmount : 0);
  return { amount: rest, nativePaymentAmount: getPriceUtil(rest) };
};

/** Prepares a wallet payment; `token` is the wallet's client token. */
export const preOrderAction = async (
  amount: number,
  deviceToken: string | null | undefined,
  vouchers: VoucherChoice,
  token: string,
  orderId: string | null | undefined,
) => {
  const rest = await preVouchers(amount, deviceToken, vouchers, orderId);
  return { ...rest, deviceData: await getPaymentDeviceData({ token }) };
};
