import { createSelector } from '@reduxjs/toolkit';
import { ChangeoverCommonError } from '@/config/changeovers';
import type { RootState } from '@/store/state';
import { isPaying } from './changeoversSlice';

export const getChangeoversOptions = (state: RootState) => state.changeovers.changeoverOptions;
/** Whether the options are for this ticket, and not for one that is exchanged in another tab. */
export const getHasChangeoversOptions = ({ changeovers }: RootState, orderId?: string) =>
  changeovers.changeoverOptions.length > 0 && changeovers.optionsOrderId === orderId;
export const getChangeoversSearchLoading = (state: RootState) => state.changeovers.loading.search;
export const getChangeoversAdminFee = (state: RootState) => state.changeovers.adminFee;
export const getChangeoversDraft = (state: RootState) => state.changeovers.draftChangeover;
export const getChangeoversDraftOrderId = (state: RootState) => getChangeoversDraft(state)?.orderId;
export const getChangeoversPayLoading = (state: RootState) => state.changeovers.loading.pay;
export const getChangeoversPayError = (state: RootState) => state.changeovers.error.pay;
export const getChangeoversPaymentLoading = (state: RootState) => state.changeovers.loading.payment;
export const getChangeoversPaymentError = (state: RootState) => state.changeovers.error.payment;
export const getChangeoversPayWithVouchersError = (state: RootState) =>
  state.changeovers.error.payWithVouchers;
export const getChangeoversRefundCalculations = (state: RootState) =>
  state.changeovers.refundCalculations;
export const getChangeoversIsUpdateQorbLoading = (state: RootState) =>
  state.changeovers.loading.updateQorb;
export const getChangeoversIsPaymentValidationLoading = (state: RootState) =>
  state.changeovers.loading.paymentValidation;
export const getChangeoversPaymentValidationError = (state: RootState) =>
  state.changeovers.error.paymentValidation;

/** Whether the payment failed because there was no connection, whatever the payment method. */
export const getChangeoverIsTimeoutError = (state: RootState) =>
  [
    getChangeoversPayError(state),
    getChangeoversPayWithVouchersError(state),
    getChangeoversPaymentError(state),
    getChangeoversPaymentValidationError(state),
  ].includes(ChangeoverCommonError.TIMEOUT);

export const getChangeoversIsBusy = ({ changeovers }: RootState) => isPaying(changeovers);

interface OptionChoice {
  readonly customId?: string;
}

interface ClassChoice extends OptionChoice {
  readonly classType?: string;
}

export const getChangeoversTicket = createSelector(
  [getChangeoversOptions, (_state: RootState, { customId }: OptionChoice) => customId],
  (options, customId) => options.find((option) => option.customId === customId),
);

export const getChangeoversTicketClassOption = createSelector(
  [getChangeoversTicket, (_state: RootState, { classType }: ClassChoice) => classType],
  (option, classType) => option?.classOptions.find((offer) => offer.classType === classType),
);
