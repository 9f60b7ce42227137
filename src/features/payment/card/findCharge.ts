import { PaymentValidation } from '@/config/payments';
import { markCardCharged } from '@/features/paymentAttempt/paymentAttempt';
import { paymentTimes } from '@/features/paymentAttempt/paymentTimes';

/**
 * Looks for the charge while the provider says nothing: its verdict may have been lost. The customer may also
 * take some minutes to answer the bank.
 */
export const findCharge = async (
  merchantRef: string,
  ask: () => Promise<{ readonly status: PaymentValidation }>,
  signal: AbortSignal,
) => {
  const end = Date.now() + paymentTimes.cardVerdict;
  while (Date.now() < end) {
    await new Promise((resolve) => setTimeout(resolve, paymentTimes.chargeLook));
    const found = signal.aborted ? undefined : await ask().catch(() => {});
    if (signal.aborted) {
      return;
    }
    if (found?.status === PaymentValidation.PAYMENT_EXISTS) {
      markCardCharged(merchantRef);
      return;
    }
  }
  throw new Error('The provider has not answered.');
};
