import type { FormatMessage } from '@/i18n/formatMessage';
import type { PickedFile } from '@/platform/imagePicker';
import { createFileSender } from '@/services/files/createFileSender';
import { isEarlierVersionMade } from '@/services/gateway/confirmChange';
import { isRefused } from '@/services/gateway/gatewayError';
import { getCustomerId } from '@/services/session/sessionSlice';
import { store } from '@/store/handle';
import { getClaimant } from '../claimant/claimant';
import { submitAutomaticClaim } from '../claims/automaticClaims';
import type { SubmittedClaim } from '../claims/requests';
import type { DelayRepayDetailsItem } from '../drafts/claimDraft';
import {
  getDelayRepayDetailsClaimsArr,
  getDelayRepayDetailsItem,
  getDelayRepayDetailsReimbursement,
} from '../drafts/delayRepayDetailsSlice';
import { toClaimBody } from './claimBody';
import { uploadDRClaimTicketImage } from './requests';
import { createClaimsSender, UnknownClaimOutcome } from './sendClaims';

/** Nothing was claimed. */
export class PhotoNotSent extends Error {
  constructor(
    readonly claim: DelayRepayDetailsItem,
    cause: unknown,
  ) {
    super('The photo of a claim could not be sent.', { cause });
  }
}

const submitChange = async (customerId: string | number | null, claim: SubmittedClaim) => {
  try {
    await submitAutomaticClaim(customerId ?? 0, claim);
  } catch (failure) {
    throw isRefused(failure) || isEarlierVersionMade(failure)
      ? failure
      : new UnknownClaimOutcome('No answer to the change.', { cause: failure });
  }
};

/** The claims as they are now: what the customer changes or forgets later does not count. */
const readDrafts = () => {
  const state = store.getState();
  const current = getDelayRepayDetailsItem(state);
  const { address } = current.customer;
  return {
    current,
    drafts: getDelayRepayDetailsClaimsArr(state),
    customerId: getCustomerId(state),
    customer: { ...getClaimant(state), ...(address && { address }) },
    reimbursement: getDelayRepayDetailsReimbursement(state),
  };
};

/**
 * Returns a function that submits the claims of the review, or the change of an automatic claim, and resolves
 * with the claimant. After a failure the next call sends only what is missing.
 */
export const createSubmission = () => {
  const sendPhoto = createFileSender(uploadDRClaimTicketImage);
  const sendClaims = createClaimsSender();

  const sendFirstPhoto = async (claim: DelayRepayDetailsItem) => {
    const photo: PickedFile | undefined = claim.filesAttached?.[0];
    try {
      return photo && (await sendPhoto(photo));
    } catch (failure) {
      throw new PhotoNotSent(claim, failure);
    }
  };

  return async (formatMessage: FormatMessage, captchaToken?: string) => {
    const { current, drafts, customerId, customer, reimbursement } = readDrafts();
    const claims = [];
    for (const draft of drafts) {
      claims.push(toClaimBody(draft, formatMessage, await sendFirstPhoto(draft)));
    }
    const { id } = current;
    if (id === undefined) {
      await sendClaims({ claims, customer, reimbursement }, customerId, captchaToken);
    } else {
      const claim = claims[drafts.indexOf(current)];
      await submitChange(customerId, { ...claim, id, customer, reimbursement });
    }
    return customer;
  };
};
