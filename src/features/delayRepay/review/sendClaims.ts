import { Config } from '@/config/Config';
import { DRClaimState, DRClaimType } from '@/config/delayRepay';
import { confirmChange } from '@/services/gateway/confirmChange';
import { isRefused } from '@/services/gateway/gatewayError';
import { getCustomerId } from '@/services/session/sessionSlice';
import { store } from '@/store/handle';
import type { DelayRepayClaim, DRJourney } from '../drafts/claimDraft';
import { getPreviousClaims } from '../requests';
import {
  type DelayRepayClaimsBody,
  postBypassCaptcha,
  postClaimDR,
  postRecaptcha,
} from './requests';

type CustomerId = string | number | null;

const readSentClaims = async (customerId: CustomerId): Promise<readonly DelayRepayClaim[]> => {
  if (customerId === null) {
    return [];
  }
  const types = Config.isHVL ? [] : [DRClaimType.DELAY_REPAY];
  return (await getPreviousClaims(customerId, types)).result;
};

const getPlaces = ({ journey }: { readonly journey?: Partial<DRJourney> }) =>
  [journey?.departureDate, journey?.originStation, journey?.destinationStation].join();

/** Claims that were posted, and count after their check. */
interface PostedClaims {
  readonly claimId: string;
  readonly body: DelayRepayClaimsBody;
  /** What the customer had claimed before. Unknown for a guest, or if it could not be read. */
  readonly earlier?: ReadonlySet<string>;
}

const post = async (body: DelayRepayClaimsBody, customerId: CustomerId): Promise<PostedClaims> => {
  const listed = await readSentClaims(customerId).catch(() => undefined);
  const earlier = customerId === null ? undefined : listed?.map(({ id }) => `${id}`);
  if (getCustomerId(store.getState()) !== customerId) {
    throw new Error('The claimant has signed out.');
  }
  const { claimId } = await postClaimDR(body);
  return { claimId, body, earlier: earlier && new Set(earlier) };
};

/** All the claims of a submission count as soon as one is listed. */
const isListed = (found: readonly DelayRepayClaim[], { body, earlier }: PostedClaims) => {
  const sent = new Set(body.claims.map(getPlaces));
  // Nobody claims again for a journey before its first claim has been decided.
  const isNew = ({ id, state }: DelayRepayClaim) =>
    earlier ? !earlier.has(`${id}`) : state === DRClaimState.PENDING;
  return found.some((claim) => isNew(claim) && sent.has(getPlaces(claim)));
};

const check = (posted: PostedClaims, customerId: CustomerId, captchaToken?: string) =>
  confirmChange(
    () =>
      captchaToken
        ? postRecaptcha(posted.claimId, captchaToken)
        : postBypassCaptcha(posted.claimId),
    {
      // No list shows a guest's claims.
      read: () => readSentClaims(customerId),
      isDone: (found) => isListed(found, posted),
      key: ['checkClaims', posted.claimId],
      doubtsRefusal: true,
    },
  );

/** The claims may count already, or may not. */
export class UnknownClaimOutcome extends Error {}

/**
 * Returns a function that sends claims. As long as it rejects with `UnknownClaimOutcome`, call it again for the
 * same claims only: it then repeats the check, and posts nothing twice.
 */
export const createClaimsSender = () => {
  let posted: PostedClaims | undefined;

  return async (body: DelayRepayClaimsBody, customerId: CustomerId, captchaToken?: string) => {
    const isNextTry = posted !== undefined;
    const claims = posted ?? (await post(body, customerId));
    posted = claims;
    try {
      await check(claims, customerId, captchaToken);
      posted = undefined;
    } catch (failure) {
      if (!isRefused(failure)) {
        throw new UnknownClaimOutcome('No answer to the check.', { cause: failure });
      }
      posted = undefined;
      // What is refused now may have been taken before, and no list tells a guest.
      throw isNextTry && customerId === null
        ? new UnknownClaimOutcome('A repeated check was refused.', { cause: failure })
        : failure;
    }
  };
};
