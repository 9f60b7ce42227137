import type { PaymentContext } from '../machine/paymentMachineEvents';

/** What eVouchers pay of a total, both in pence: never more than all of it. */
export const getVoucherShare = (
  { vouchersEnabled, voucherAmount }: Pick<PaymentContext, 'vouchersEnabled' | 'voucherAmount'>,
  totalPrice: number,
) => (vouchersEnabled ? Math.min(voucherAmount, totalPrice) : 0);
