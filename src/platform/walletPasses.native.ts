import { openAddress } from './system';
import type { AddPassFromUrl } from './walletPasses';

/** The Google Wallet app or the browser takes the link. */
export const addPassFromUrl: AddPassFromUrl = async (link) => {
  await openAddress(link);
  return true;
};
