import { PaymentValidation } from '@/config/payments';
import type { GatewayError } from '@/services/gateway/gatewayError';
import { isNetworkTimeoutError } from '@/services/gateway/reachability';

type Answer = Promise<{ readonly status: number }>;

const validations: Readonly<Record<number, PaymentValidation>> = {
  201: PaymentValidation.PAYMENT_EXISTS,
  204: PaymentValidation.NO_PAYMENT,
};

/** Whether the card was charged. An answer that did not come is a result, a refusal rejects. */
export const readValidation = async (
  answer: Answer,
): Promise<{ readonly status: PaymentValidation }> => {
  try {
    const { status } = await answer;
    return { status: validations[status] ?? PaymentValidation.ERROR };
  } catch (failure) {
    if (isNetworkTimeoutError(failure)) {
      return { status: PaymentValidation.ERROR_TIMEOUT };
    }
    // The status alone tells, also beside errors.
    const status = validations[(failure as Partial<GatewayError>).status ?? 0];
    if (status !== undefined) {
      return { status };
    }
    throw failure;
  }
};

/** Throws unless the answer says that what the card was charged for is issued. */
export const requireFulfilment = (status: number) => {
  if (status !== 200 && status !== 201) {
    throw new Error('Wrong status');
  }
};
