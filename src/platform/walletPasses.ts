import { createLocalService } from './vendors/outsideCalls';

/** Hands the link of a pass to the phone's wallet. Rejects if nothing can open the link. */
export type AddPassFromUrl = (link: string) => Promise<boolean>;

const service = createLocalService('walletPasses');

/** Browsers have no wallet. */
export const addPassFromUrl: AddPassFromUrl = async (link) => {
  await service.send('addPassFromUrl', new URL(link).href);
  return true;
};
