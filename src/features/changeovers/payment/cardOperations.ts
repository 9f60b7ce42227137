import { createAsyncThunk, type GetThunkAPI } from '@reduxjs/toolkit';
import { PaymentValidation } from '@/config/payments';
import { askForCharge, validateFailedCard } from '@/features/paymentAttempt/cardCharge';
import { getChangeoverIdFromMerchantRef } from '@/features/paymentAttempt/merchantReferences';
import { leavePaymentAttempt, markCharged } from '@/features/paymentAttempt/paymentAttempt';
import { getPaymentAttempt } from '@/features/paymentAttempt/storedAttempts';
import { UnknownPaymentOutcome } from '@/features/paymentAttempt/UnknownPaymentOutcome';
import { releaseAbandonedVouchers } from '@/features/paymentAttempt/voucherHolds';
import type { ChangeoverPaymentResult } from '../changeoverRecords';
import { changeoverSteps } from '../operationSteps';
import { updateQorb } from '../updateQorb';
import { postChangeoverPay360Checkout } from './cardRequests';
import {
  completeChangeover,
  getChangeoverPurchase,
  readChangedTickets,
} from './changeoverPurchase';
import { type Operation, unexpected, unknownOutcome } from './paymentFailures';

interface CardFulfilment {
  readonly merchantRef?: string;
}

/** Completes a changeover whose card was charged. */
export const fulfilPay360Payment = createAsyncThunk<
  ChangeoverPaymentResult,
  CardFulfilment,
  Operation
>(changeoverSteps.fulfilPay360.type, async ({ merchantRef }, { dispatch, rejectWithValue }) => {
  const changeoverId = getChangeoverIdFromMerchantRef(merchantRef);
  if (!merchantRef || !changeoverId) {
    return rejectWithValue(unexpected);
  }
  const purchase = getChangeoverPurchase(changeoverId);
  markCharged(merchantRef);
  const answer = postChangeoverPay360Checkout({ merchantRef, changeoverId });
  const { success } = await answer.catch(() => ({ success: false }));
  const attempt = getPaymentAttempt(purchase);
  if (attempt && (success || (await readChangedTickets(attempt).catch(() => {})))) {
    completeChangeover(attempt);
    return { success: true };
  }
  dispatch(updateQorb());
  leavePaymentAttempt(purchase);
  // The card was charged: whatever the answer, the ticket is still to come.
  return success ? { success } : rejectWithValue(unknownOutcome);
});

interface CardValidation extends CardFulfilment {
  /** The reference under which the card is charged. */
  readonly transactionRef?: string;
}

/**
 * Asks whether the card was charged before: then that payment is fulfilled, otherwise `onNoPayment` runs.
 * Without it, a card has just failed, and only a certain answer says that it was not charged.
 */
const validate = async (
  { transactionRef, merchantRef = transactionRef }: CardValidation,
  { dispatch, rejectWithValue, signal }: GetThunkAPI<Operation>,
  onNoPayment?: () => Promise<void>,
) => {
  const changeoverId = getChangeoverIdFromMerchantRef(transactionRef);
  if (!transactionRef || !changeoverId) {
    return rejectWithValue(unexpected);
  }
  const card = { ...getChangeoverPurchase(changeoverId), merchantRef: transactionRef };
  const answer = onNoPayment
    ? askForCharge(card)
    : validateFailedCard(card, signal).then(({ status }) => status);
  const validation = await answer.catch((failure) => {
    const isAnswered = failure instanceof UnknownPaymentOutcome && failure.cause !== undefined;
    return rejectWithValue(onNoPayment && isAnswered ? unexpected : unknownOutcome);
  });
  if (validation === PaymentValidation.PAYMENT_EXISTS) {
    dispatch(fulfilPay360Payment({ merchantRef }));
  } else if (validation === PaymentValidation.NO_PAYMENT) {
    await (onNoPayment ?? releaseAbandonedVouchers)();
  }
  return validation;
};

/** Fulfils an earlier payment, or starts one with `pay360Callback` if there was none. */
export const preValidatePay360PaymentAndCallbackOrFulfil = createAsyncThunk<
  PaymentValidation,
  CardValidation & { readonly pay360Callback: () => Promise<void> },
  Operation
>(changeoverSteps.preValidatePay360.type, ({ pay360Callback, ...card }, tools) =>
  validate(card, tools, pay360Callback),
);

/** Fulfils a payment that the provider reported as failed, if the card was charged all the same. */
export const postValidatePay360PaymentAndFulfill = createAsyncThunk<
  PaymentValidation,
  CardValidation,
  Operation
>(changeoverSteps.postValidatePay360.type, validate);
