import { Config } from '@/config/Config';
import { PaymentValidation } from '@/config/payments';
import { apiGateway } from '@/services/gateway/apiGateway';
import { toPathSegment } from '@/services/gateway/pathSegment';
import { isNetworkTimeoutError } from '@/services/gateway/reachability';
import { getAuthAccessToken } from '@/services/session/authTokens';
import type { ChangeoverPaymentResult } from '../changeoverRecords';
import { deletePreAuthChangeoverVouchers } from './voucherHolds';

export interface ChangeoverCardReference {
  /** The reference under which the card was sent. */
  readonly merchantRef: string;
  readonly changeoverId: string;
}

/** The service may read the customer's token in the query, which no report of the app repeats. */
const post = async (
  step: 'validate' | 'fulfil',
  { merchantRef, changeoverId }: ChangeoverCardReference,
) => {
  const accessToken = (await getAuthAccessToken()) ?? '';
  return apiGateway.post(
    `/payments/changeovers/pay360/hosted/${step}/${toPathSegment(merchantRef)}/${toPathSegment(changeoverId)}`,
    undefined,
    {
      headers: { 'x-customer-token': accessToken },
      params: { 'X-Brand-ID': Config.appTenant, 'X-Customer-Token': accessToken },
    },
  );
};

const validations: Readonly<Record<number, PaymentValidation>> = {
  201: PaymentValidation.PAYMENT_EXISTS,
  204: PaymentValidation.NO_PAYMENT,
};

/** Asks whether the card was charged. An answer that did not come is a result, a refusal rejects. */
export const askForChangeoverCharge = async (
  reference: ChangeoverCardReference,
): Promise<PaymentValidation> => {
  try {
    const { status } = await post('validate', reference);
    return validations[status] ?? PaymentValidation.ERROR;
  } catch (failure) {
    if (isNetworkTimeoutError(failure)) {
      return PaymentValidation.ERROR_TIMEOUT;
    }
    throw failure;
  }
};

/** The same, but it never rejects. */
export const postChangeoverPay360Validate = (reference: ChangeoverCardReference) =>
  askForChangeoverCharge(reference).catch(() => PaymentValidation.ERROR);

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

/** The same; when the answer is that nothing was bought, the eVouchers are free again. */
export const fulfilChangeover = async (reference: ChangeoverCardReference) => {
  const result = await postChangeoverPay360Checkout(reference);
  if (!result.success) {
    await deletePreAuthChangeoverVouchers(reference).catch(() => {});
  }
  return result;
};
