import { Config } from '@/config/Config';
import { PaymentValidation } from '@/config/payments';
import { apiGateway } from '@/services/gateway/apiGateway';
import { toPathSegment } from '@/services/gateway/pathSegment';
import { isNetworkTimeoutError } from '@/services/gateway/reachability';

/** A changeover or railcard that a card pays. */
export interface HostedCard {
  readonly kind: 'changeovers' | 'railcards';
  readonly id: string | number;
  /** The reference under which the card was sent. */
  readonly merchantRef: string;
}

/** The service may read the customer's token in the query, which no report of the app repeats. */
const post = (step: 'validate' | 'fulfil', { kind, id, merchantRef }: HostedCard) =>
  apiGateway.post(
    `/payments/${kind}/pay360/hosted/${step}/${toPathSegment(merchantRef)}/${toPathSegment(id)}`,
    undefined,
    {
      carryToken: (accessToken) => ({
        params: { 'X-Brand-ID': Config.appTenant, 'X-Customer-Token': accessToken },
      }),
    },
  );

const validations: Readonly<Record<number, PaymentValidation>> = {
  201: PaymentValidation.PAYMENT_EXISTS,
  204: PaymentValidation.NO_PAYMENT,
};

/** Asks whether the card was charged. An answer that did not come is a result, a refusal rejects. */
export const askForHostedCharge = async (card: HostedCard): Promise<PaymentValidation> => {
  try {
    const { status } = await post('validate', card);
    return validations[status] ?? PaymentValidation.ERROR;
  } catch (failure) {
    if (isNetworkTimeoutError(failure)) {
      return PaymentValidation.ERROR_TIMEOUT;
    }
    throw failure;
  }
};

/** Has issued what the card was charged for, and returns the answer. It may be repeated. */
export const fulfilHostedCard = async (card: HostedCard) => {
  const { status, data } = await post('fulfil', card);
  if (status !== 200 && status !== 201) {
    throw new Error('Wrong status');
  }
  return data;
};
