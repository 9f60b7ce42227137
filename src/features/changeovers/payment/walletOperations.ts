import { createAsyncThunk } from '@reduxjs/toolkit';
import { PaymentMethods } from '@/config/payments';
import { getPaymentInfoVouchers } from '@/features/payment/saved/paymentInfoSlice';
import { getPaymentDeviceData } from '@/features/payment/wallets/getPaymentDeviceData';
import { isCancellation } from '@/features/payment/wallets/walletCharge';
import { wallets } from '@/features/payment/wallets/walletPayments';
import { UnknownPaymentOutcome } from '@/features/paymentAttempt/UnknownPaymentOutcome';
import { getPriceUtil } from '@/model/price';
import type { ChangeoverPaymentResult } from '../changeoverRecords';
import { changeoverSteps } from '../operationSteps';
import { getChangeoversDraftOrderId } from '../selectors';
import { serializeError } from '../serializeError';
import { beginChangeoverPayment, settleSeason } from './changeoverPurchase';
import { changeTicket, giveUpPayment } from './changeTicket';
import { postChangeoverCheckout, type WalletCheckout } from './checkoutRequests';
import { cancelled, type Operation, unexpected, unknownOutcome } from './paymentFailures';
import { deleteAndPostChangeoverVouchers } from './voucherHolds';

interface WalletPayment {
  readonly changeoverId?: number | string;
  /** The wallet's client token. */
  readonly token: string;
  /** What the changeover costs, in pence like the part of it that eVouchers pay. */
  readonly amount: number;
  readonly vouchersAmount?: number;
  /** Stands beside the total on the wallet's sheet. */
  readonly summaryLabel?: string;
}

/** Charges the wallet in which the customer has confirmed the payment. */
export const createPayment = createAsyncThunk<
  ChangeoverPaymentResult,
  Omit<WalletCheckout, 'deviceData'> & Pick<WalletPayment, 'token'>,
  Operation
>(changeoverSteps.createPayment.type, async ({ token, ...payment }, { rejectWithValue }) => {
  const { changeoverId } = payment;
  try {
    const deviceData = await getPaymentDeviceData({ token }).catch(async (failure) => {
      await giveUpPayment(changeoverId);
      throw failure;
    });
    return await changeTicket(changeoverId, () =>
      postChangeoverCheckout({ ...payment, deviceData }),
    );
  } catch (failure) {
    return rejectWithValue(
      failure instanceof UnknownPaymentOutcome ? unknownOutcome : serializeError(failure),
    );
  }
});

const payWith = (
  means: keyof typeof wallets,
  type: string,
  paymentMethod: WalletCheckout['paymentMethod'],
) =>
  createAsyncThunk<true, WalletPayment, Operation>(
    type,
    async (
      { changeoverId, token, amount, vouchersAmount = 0, summaryLabel = '' },
      { dispatch, getState, rejectWithValue },
    ) => {
      if (!changeoverId) {
        return rejectWithValue(unexpected);
      }
      const state = getState();
      const settlement = await settleSeason(getChangeoversDraftOrderId(state));
      if (settlement !== 'free') {
        return rejectWithValue(settlement === 'unsettled' ? unknownOutcome : cancelled);
      }
      const vouchers = getPaymentInfoVouchers(state);
      const rest = amount - vouchersAmount;
      try {
        await beginChangeoverPayment({
          changeoverId,
          means,
          totalPrice: amount,
          voucherAmount: vouchersAmount,
        });
        if (vouchersAmount > 0 && vouchers.length > 0) {
          await deleteAndPostChangeoverVouchers({ changeoverId, vouchers, vouchersAmount });
        }
        const payment = await wallets[means].pay({
          clientToken: token,
          orderTotal: getPriceUtil(rest),
          summaryItemWithLabel: summaryLabel,
          intent: 'authorize',
        });
        dispatch(createPayment({ ...payment, changeoverId, token, paymentMethod, amount: rest }));
        return true;
      } catch (failure) {
        await giveUpPayment(changeoverId);
        return rejectWithValue(isCancellation(failure) ? cancelled : unexpected);
      }
    },
  );

export const payWithPayPal = payWith(
  'payPal',
  changeoverSteps.payWithPayPal.type,
  PaymentMethods.CHANGEOVER_PAYPAL,
);

export const payWithApplePay = payWith(
  'applePay',
  changeoverSteps.payWithApplePay.type,
  PaymentMethods.CHANGEOVER_APPLE_PAY,
);

export const payWithGooglePay = payWith(
  'googlePay',
  changeoverSteps.payWithGooglePay.type,
  PaymentMethods.CHANGEOVER_GOOGLE_PAY,
);
