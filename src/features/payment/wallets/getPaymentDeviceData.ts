import { DataCollectorManager } from '@/platform/payments/wallets';

/** `token` is the wallet's client token. */
export const getPaymentDeviceData = ({ token }: { readonly token: string }) =>
  DataCollectorManager.getDeviceData(token);
