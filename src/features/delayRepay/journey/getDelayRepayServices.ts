import { Config } from '@/config/Config';
import { fields } from '@/model/build';
import { apiGateway } from '@/services/gateway/apiGateway';
import type { DRJourneyLeg } from '../drafts/claimDraft';

/** A train as the back end lists it; it goes back with the claim. */
export interface DRService extends Omit<DRJourneyLeg, 'departureStation' | 'arrivalStation'> {
  readonly uid: string;
  /** "HH:mm", maybe with seconds. */
  readonly departureTime: string;
  readonly arrivalTime: string;
  readonly destination?: { readonly name?: string };
}

/** The direct trains around a time of London's clock, "yyyy-MM-ddTHH:mm:ss". */
export const getDelayRepayServices = async (
  originCRS: string,
  destinationCRS: string,
  departure: string,
) => {
  const { data } = await apiGateway.get('/delay-repay/fast-track/service', {
    baseURL: Config.delayRepayAPI,
    params: { originCRS, destinationCRS, departure },
  });
  return fields.records<DRService>(data);
};
