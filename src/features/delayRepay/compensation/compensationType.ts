import { CompensationMethod, CompensationType } from '@/config/delayRepay';

const types: Readonly<Record<string, CompensationType>> = {
  [CompensationMethod.BANK_TRANSFER]: CompensationType.BANK_TRANSFER,
  [CompensationMethod.E_VOUCHER]: CompensationType.E_VOUCHER,
  [CompensationMethod.PAY_PAL]: CompensationType.PAY_PAL,
  [CompensationMethod.CHARITY]: CompensationType.CHARITY,
};

/** The choice that stands for how an earlier claim was paid. */
export const getCompensationTypeByMethod = (method?: string) =>
  types[method ?? ''] ?? CompensationType.BANK_TRANSFER;
