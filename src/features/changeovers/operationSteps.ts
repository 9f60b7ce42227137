import type { PaymentValidation } from '@/config/payments';
import { operationSteps } from '@/store/operationSteps';
import type {
  ChangeoverOptionRecord,
  ChangeoverPaymentResult,
  ChangeoverRefundLine,
  DraftChangeover,
} from './changeoverRecords';
import type { ChangeoverFailure } from './serializeError';

export interface DraftedChangeover {
  readonly draft: DraftChangeover;
  /** In pence. */
  readonly adminFee: number;
  readonly refundCalculations: readonly ChangeoverRefundLine[];
}

const steps = <Result>(name: string) =>
  operationSteps<Result, ChangeoverFailure>(`changeovers/${name}`);

export const changeoverSteps = {
  search: steps<readonly ChangeoverOptionRecord[]>('fetchChangeoversTickets'),
  create: steps<DraftedChangeover>('createDraftChangeover'),
  payWithPayPal: steps<true>('payWithPayPal'),
  payWithApplePay: steps<true>('payWithApplePay'),
  payWithGooglePay: steps<true>('payWithGooglePay'),
  createPayment: steps<ChangeoverPaymentResult>('createPayment'),
  preValidatePay360: steps<PaymentValidation>('validatePay360Payment/pre'),
  postValidatePay360: steps<PaymentValidation>('validatePay360Payment/post'),
  fulfilPay360: steps<ChangeoverPaymentResult>('fulfilPay360Payment'),
  payWithVouchers: steps<true>('payWithVouchers'),
  refund: steps<true>('refund'),
  updateQorb: steps<boolean>('updateQorb'),
};
