import { PaymentValidation } from '@/config/payments';
import { fulfilHostedCard, validateHostedCard } from '@/features/payment/card/hostedCard';
import type { ChangeoverPaymentResult } from '../changeoverRecords';

export interface ChangeoverCardReference {
  /** The reference under which the card was sent. */
  readonly merchantRef: string;
  readonly changeoverId: string;
}

const toHostedCard = ({ merchantRef, changeoverId }: ChangeoverCardReference) =>
  ({ kind: 'changeovers', id: changeoverId, merchantRef }) as const;

/** Asks whether the card was charged. An answer that did not come is a result, a refusal rejects. */
export const validateChangeoverCard = (reference: ChangeoverCardReference) =>
  validateHostedCard(toHostedCard(reference));

/** The same, but it never rejects. */
export const postChangeoverPay360Validate = (reference: ChangeoverCardReference) =>
  validateChangeoverCard(reference).then(
    ({ status }) => status,
    () => PaymentValidation.ERROR,
  );

/** Has the new ticket issued that the card was charged for. It may be repeated. */
export const postChangeoverPay360Checkout = (
  reference: ChangeoverCardReference,
): Promise<ChangeoverPaymentResult> => fulfilHostedCard(toHostedCard(reference));
