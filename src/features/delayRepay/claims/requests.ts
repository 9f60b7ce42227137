import { Config } from '@/config/Config';
import { apiGateway } from '@/services/gateway/apiGateway';
import type { DelayRepayReimbursement, DRClaimCustomer } from '../drafts/claimDraft';
import type { DRClaimBodyItem } from '../review/claimBody';

type ClaimId = string | number;

/** In paths a claim goes by the digits of its id: 12 for A-12. */
export const claimIdParser = (id: ClaimId) => `${id}`.replace(/\D/g, '');

/** Without the claim's own parts, it is submitted as it is. */
export interface SubmittedClaim extends Partial<DRClaimBodyItem> {
  readonly id: ClaimId;
  readonly customer?: DRClaimCustomer;
  readonly reimbursement?: DelayRepayReimbursement;
}

/** Submits an automatic claim. */
export const putDRClaim = async ({ id, ...body }: SubmittedClaim) => {
  const { data } = await apiGateway.put(`/delay-repay/auto/claims/${claimIdParser(id)}`, body);
  return data;
};

/** Rejects an automatic claim. */
export const deleteDRClaim = async (id: ClaimId) => {
  const { data } = await apiGateway.delete(`/delay-repay/auto/claims/${claimIdParser(id)}`, {
    baseURL: Config.delayRepayAPI,
  });
  return data.result;
};
