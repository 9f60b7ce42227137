import { Config } from '@/config/Config';
import type { FormFile } from '@/platform/formFile';
import { postFiles } from '@/services/files/postFiles';
import { apiGateway } from '@/services/gateway/apiGateway';
import { toPathSegment } from '@/services/gateway/pathSegment';
import type { DelayRepayReimbursement, DRClaimCustomer } from '../drafts/claimDraft';
import type { DRClaimBodyItem } from './claimBody';

export interface DelayRepayClaimsBody {
  readonly claims: readonly DRClaimBodyItem[];
  readonly customer: DRClaimCustomer;
  readonly reimbursement: DelayRepayReimbursement;
}

const toDelayRepay = () => ({ baseURL: Config.delayRepayAPI });

/** Returns the photo's id, which goes into the claim's ticket. */
export const uploadDRClaimTicketImage = async (image: FormFile): Promise<string | number> => {
  const path = '/delay-repay/claims/upload-image-form';
  const id: unknown = await postFiles(path, { image }, toDelayRepay());
  if (typeof id !== 'string' && typeof id !== 'number') {
    throw new Error('The photo was taken without an id for the claim.');
  }
  return id;
};

/** The claims count only after the check that a person has sent them, which needs the `claimId`. */
export const postClaimDR = async (body: DelayRepayClaimsBody) => {
  const { data, headers } = await apiGateway.post('delay-repay/v2/claims', body, toDelayRepay());
  const claimId = headers['x-claim-request-id'];
  if (typeof claimId !== 'string' || claimId === '') {
    throw new Error('The claims were taken without an id for their check.');
  }
  return { data, claimId };
};

export const postRecaptcha = async (claimId: string, response: string) => {
  const path = `/delay-repay/${toPathSegment(claimId)}/re-captcha`;
  const { data } = await apiGateway.post(path, { response }, toDelayRepay());
  return data;
};

/** Takes the place of the check everywhere but in production. */
export const postBypassCaptcha = async (claimId: string) => {
  const path = `/delay-repay/${toPathSegment(claimId)}/bypass-captcha`;
  const { data } = await apiGateway.post(path, {}, toDelayRepay());
  return data;
};
