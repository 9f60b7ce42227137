import { createAsyncThunk, type GetThunkAPI } from '@reduxjs/toolkit';
import { ChangeoverCommonError } from '@/config/changeovers';
import { PaymentValidation } from '@/config/payments';
import { getChangeoverIdFromMerchantRef } from '@/features/payment/merchantReferences';
import { isRecord } from '@/model/build';
import { isApiGatewayError } from '@/services/gateway/gatewayError';
import type { RootState } from '@/store/state';
import { postChangeoverPay360Checkout, postChangeoverPay360Validate } from './cardRequests';
import type { ChangeoverPaymentResult } from './changeoverRecords';
import { changeoverSteps } from './operationSteps';
import { updateQorb } from './updateQorb';
import { deletePreAuthChangeoverVouchers } from './voucherHolds';

interface Operation {
  readonly state: RootState;
  readonly rejectValue: { readonly errorType: string };
}

const unexpected = { errorType: ChangeoverCommonError.UNEXPECTED };
/** Whoever sees it is not told that the ticket stays as it was: nobody knows. */
const unknownOutcome = { errorType: ChangeoverCommonError.TIMEOUT };

/** What the back end says against a request; nothing if it did not answer or had a fault of its own. */
const getRefusal = (failure: unknown) => {
  if (!isApiGatewayError(failure)) {
    return unexpected;
  }
  const { response } = failure;
  if (!response || response.status >= 500) {
    return undefined;
  }
  const errors = isRecord(response.data) ? response.data.errors : undefined;
  const errorType = isRecord(errors) ? errors.errorType : undefined;
  return typeof errorType === 'string' ? { errorType } : unexpected;
};

interface CardFulfilment {
  readonly merchantRef?: string;
  readonly vouchersAmount: number;
}

/** Completes a changeover whose card was charged. */
export const fulfilPay360Payment = createAsyncThunk<
  ChangeoverPaymentResult,
  CardFulfilment,
  Operation
>(
  changeoverSteps.fulfilPay360.type,
  async ({ merchantRef, vouchersAmount }, { dispatch, rejectWithValue }) => {
    const changeoverId = getChangeoverIdFromMerchantRef(merchantRef);
    if (!merchantRef || !changeoverId) {
      return rejectWithValue(unexpected);
    }
    try {
      const result = await postChangeoverPay360Checkout({ merchantRef, changeoverId });
      dispatch(updateQorb());
      return result;
    } catch (failure) {
      const refusal = getRefusal(failure);
      // Until then the held eVouchers are a part of the payment.
      if (refusal && vouchersAmount > 0) {
        await deletePreAuthChangeoverVouchers({ changeoverId }).catch(() => {});
      }
      return rejectWithValue(refusal ?? unknownOutcome);
    }
  },
);

interface CardValidation extends CardFulfilment {
  /** The reference under which the card is charged. */
  readonly transactionRef?: string;
}

/** Asks whether the card was charged before: then that payment is fulfilled, otherwise `onNoPayment` runs. */
const validate = async (
  { transactionRef, merchantRef = transactionRef, vouchersAmount }: CardValidation,
  { dispatch, rejectWithValue }: GetThunkAPI<Operation>,
  onNoPayment?: () => Promise<void>,
) => {
  const changeoverId = getChangeoverIdFromMerchantRef(transactionRef);
  if (!transactionRef || !changeoverId) {
    return rejectWithValue(unexpected);
  }
  const validation = await postChangeoverPay360Validate({
    merchantRef: transactionRef,
    changeoverId,
  });
  switch (validation) {
    case PaymentValidation.PAYMENT_EXISTS:
      dispatch(fulfilPay360Payment({ merchantRef, vouchersAmount }));
      return validation;
    case PaymentValidation.NO_PAYMENT:
      await onNoPayment?.();
      return validation;
    default:
      return rejectWithValue(unknownOutcome);
  }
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
