import { PaymentValidation } from '@/config/payments';
import { type GatewayError, isRefused } from '@/services/gateway/gatewayError';

/**
 * Thrown when a payment was asked for and no clear answer came: the customer may have been charged.
 * Read the order again before saying anything about money.
 */
export class UnknownPaymentOutcome extends Error {
  override readonly name = 'UnknownPaymentOutcome';
  /** Makes the payment dialog say that nobody knows, instead of "not charged". */
  readonly status = PaymentValidation.ERROR_TIMEOUT;

  constructor(override readonly cause?: unknown) {
    super('The outcome of the payment is unknown.');
  }
}

/**
 * Whether the answer was that there is nothing by this name. It says nothing about money: a gateway answers the
 * same while a service restarts.
 */
export const isNotFound = (failure: unknown) => {
  const { status } = ((failure ?? {}) as Partial<GatewayError>).response ?? {};
  return status === 404 || status === 410;
};

/** Only a clear refusal says that no money was taken. */
export const toPaymentFailure = (failure: unknown) =>
  isRefused(failure) && !isNotFound(failure) ? failure : new UnknownPaymentOutcome(failure);
