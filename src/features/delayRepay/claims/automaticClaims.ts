import { Config } from '@/config/Config';
import { DRClaimState, DRClaimType } from '@/config/delayRepay';
import { isSameId } from '@/model/build';
import { confirmChange } from '@/services/gateway/confirmChange';
import type { DelayRepayClaim } from '../drafts/claimDraft';
import { getPreviousClaims } from '../requests';
import { deleteDRClaim, putDRClaim, type SubmittedClaim } from './requests';

type CustomerId = string | number;
type ClaimId = DelayRepayClaim['id'];

/** Only the list tells what has become of a claim. */
const findClaim = async (
  customerId: CustomerId,
  id: ClaimId,
  page = 1,
): Promise<DelayRepayClaim | undefined> => {
  const types = Config.isHVL ? [] : [DRClaimType.AUTO_DELAY_REPAY];
  const { result, pagination } = await getPreviousClaims(
    customerId,
    types,
    undefined,
    undefined,
    page,
  );
  const found = result.find((claim) => isSameId(claim.id, id));
  return found || !pagination.moreResultsAvailable
    ? found
    : findClaim(customerId, id, pagination.page + 1);
};

const { NEW, AUTO_DECLINED, AUTO_DECLINED_ACKED, AUTO_EXPIRED, AUTO_EXPIRED_ACKED } = DRClaimState;
const { REJECTED, INVALID } = DRClaimState;
const unclaimed: readonly unknown[] = [
  NEW,
  AUTO_DECLINED,
  AUTO_DECLINED_ACKED,
  AUTO_EXPIRED,
  AUTO_EXPIRED_ACKED,
];

/** Submits an automatic claim, changed or as it is. It is taken once only: see `isEarlierVersionMade`. */
export const submitAutomaticClaim = (customerId: CustomerId, claim: SubmittedClaim) =>
  confirmChange(() => putDRClaim(claim), {
    read: () => findClaim(customerId, claim.id),
    isDone: (found) => found !== undefined && !unclaimed.includes(found.state),
    key: ['submitClaim', customerId, claim.id],
    contents: claim,
    doubtsRefusal: true,
  });

export const rejectAutomaticClaim = (customerId: CustomerId, id: ClaimId) =>
  confirmChange(() => deleteDRClaim(id), {
    read: () => findClaim(customerId, id),
    // An earlier try to submit it may have been made after all.
    isDone: (found) =>
      found === undefined ||
      (found.state !== NEW && [...unclaimed, REJECTED, INVALID].includes(found.state)),
    key: ['rejectClaim', customerId, id],
    doubtsRefusal: true,
  });
