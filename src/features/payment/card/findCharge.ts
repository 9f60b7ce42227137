import { PaymentValidation } from '@/config/payments';
import { paymentTimes } from '@/features/paymentAttempt/paymentTimes';
import { UnknownPaymentOutcome } from '@/features/paymentAttempt/UnknownPaymentOutcome';

/**
 * Looks for the charge while the provider says nothing: its verdict may have been lost. The customer may also
 * take some minutes to answer the bank.
 */
export const findCharge = async (ask: () => Promise<PaymentValidation>, signal: AbortSignal) => {
  const end = Date.now() + paymentTimes.cardVerdict;
  while (Date.now() < end) {
    await new Promise((resolve) => setTimeout(resolve, paymentTimes.chargeLook));
    const found = signal.aborted ? undefined : await ask().catch(() => {});
    if (signal.aborted || found === PaymentValidation.PAYMENT_EXISTS) {
      return;
    }
  }
  throw new UnknownPaymentOutcome();
};
