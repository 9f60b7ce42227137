import { createAsyncThunk } from '@reduxjs/toolkit';
import { getPaymentInfoVouchers } from '@/features/payment/saved/paymentInfoSlice';
import type { PaymentMeans } from '@/features/paymentAttempt/storedAttempts';
import { UnknownPaymentOutcome } from '@/features/paymentAttempt/UnknownPaymentOutcome';
import type { RootState } from '@/store/state';
import { changeoverSteps } from '../operationSteps';
import { getChangeoversDraftOrderId } from '../selectors';
import { beginChangeoverPayment, settleSeason } from './changeoverPurchase';
import { changeTicket } from './changeTicket';
import { postChangeoverAuth, postChangeoverRefund } from './checkoutRequests';
import { type Operation, unexpected, unknownOutcome } from './paymentFailures';

interface DraftedChange {
  readonly changeoverId?: number | string;
}

/** After an earlier attempt has been settled. Returns whether the ticket is changed; rejects if not. */
const changeOnce = async (
  state: RootState,
  changeoverId: number | string,
  { means, amount }: { readonly means: PaymentMeans; readonly amount: number },
  send: () => Promise<unknown>,
) => {
  const settlement = await settleSeason(getChangeoversDraftOrderId(state));
  if (settlement === 'unsettled') {
    throw new UnknownPaymentOutcome();
  }
  if (settlement === 'free') {
    await beginChangeoverPayment({
      changeoverId,
      means,
      totalPrice: amount,
      voucherAmount: amount,
    });
    await changeTicket(changeoverId, async () => {
      await send();
      return { success: true };
    });
  }
  return true as const;
};

const toFailure = (failure: unknown) =>
  failure instanceof UnknownPaymentOutcome ? unknownOutcome : unexpected;

/** Pays with eVouchers alone, or confirms a changeover that costs nothing. `amount` is in pence. */
export const payWithVouchers = createAsyncThunk<
  true,
  DraftedChange & { readonly amount: number },
  Operation
>(
  changeoverSteps.payWithVouchers.type,
  async ({ changeoverId, amount }, { getState, rejectWithValue }) => {
    if (!changeoverId) {
      return rejectWithValue(unexpected);
    }
    const state = getState();
    const vouchers = getPaymentInfoVouchers(state);
    return changeOnce(state, changeoverId, { means: 'vouchers', amount }, () =>
      postChangeoverAuth({ changeoverId, vouchers, amount }),
    ).catch((failure) => rejectWithValue(toFailure(failure)));
  },
);

/** Takes the money back that the new ticket costs less. */
export const refund = createAsyncThunk<true, DraftedChange, Operation>(
  changeoverSteps.refund.type,
  async ({ changeoverId }, { getState, rejectWithValue }) => {
    if (!changeoverId) {
      return rejectWithValue(unexpected);
    }
    return changeOnce(getState(), changeoverId, { means: 'refund', amount: 0 }, () =>
      postChangeoverRefund({ changeoverId }),
    ).catch((failure) => rejectWithValue(toFailure(failure)));
  },
);
