import { Config } from '@/config/Config';
import { PaymentValidation } from '@/config/payments';
import { apiGateway } from '@/services/gateway/apiGateway';
import { isNetworkTimeoutError } from '@/services/gateway/reachability';
import type { ChangeoverPaymentResult } from './changeoverRecords';

export interface ChangeoverCardReference {
  /** The reference under which the card was sent. */
  readonly merchantRef: string;
  readonly changeoverId: string;
}

const post = (
  step: 'validate' | 'fulfil',
  { merchantRef, changeoverId }: ChangeoverCardReference,
) =>
  apiGateway.post(
    `/payments/changeovers/pay360/hosted/${step}/${encodeURIComponent(merchantRef)}/${encodeURIComponent(changeoverId)}`,
    undefined,
    { params: { 'X-Brand-ID': Config.appTenant } },
  );

const validations: Readonly<Record<number, PaymentValidation>> = {
  201: PaymentValidation.PAYMENT_EXISTS,
  204: PaymentValidation.NO_PAYMENT,
};

/** Asks whether the card was charged. Never rejects. */
export const postChangeoverPay360Validate = async (
  reference: ChangeoverCardReference,
): Promise<PaymentValidation> => {
  try {
    const { status } = await post('validate', reference);
    return validations[status] ?? PaymentValidation.ERROR;
  } catch (failure) {
    return isNetworkTimeoutError(failure)
      ? PaymentValidation.ERROR_TIMEOUT
      : PaymentValidation.ERROR;
  }
};

/** Has the new ticket issued that the card was charged for. It may be repeated. */
export const postChangeoverPay360Checkout = async (
  reference: ChangeoverCardReference,
): Promise<ChangeoverPaymentResult> => {
  const { status, data } = await post('fulfil', reference);
  if (status !== 200 && status !== 201) {
    throw new Error('Wrong status');
  }
  return data;
};
