import { Config } from '@/config/Config';
import { apiGateway } from '@/services/gateway/apiGateway';
import { toPathSegment } from '@/services/gateway/pathSegment';
import { readValidation, requireFulfilment } from './cardAnswers';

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

/** Asks whether the card was charged. An answer that did not come is a result, a refusal rejects. */
export const validateHostedCard = async (card: HostedCard) =>
  readValidation(post('validate', card));

/** Has issued what the card was charged for, and returns the answer. It may be repeated. */
export const fulfilHostedCard = async (card: HostedCard) => {
  const { status, data } = await post('fulfil', card);
  requireFulfilment(status);
  return data;
};
