import { PaymentValidation } from '@/config/payments';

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
