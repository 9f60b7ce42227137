import { useConfig } from '@/config/Config';

/** The name beside the total on the sheets of Apple Pay and Google Pay. */
export const usePaymentMerchant = () => useConfig().appName || undefined;
