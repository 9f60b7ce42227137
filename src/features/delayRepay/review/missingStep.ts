import { Routes } from '@/config/routes';
import type { DelayRepayDetailsItem, DelayRepayReimbursement } from '../drafts/claimDraft';

/** The step that still lacks its answer, with the claim that it belongs to. */
export const findMissingStep = (
  claims: readonly DelayRepayDetailsItem[],
  reimbursement: DelayRepayReimbursement,
) => {
  for (const [index, { delayedDate, ticket, journey, delay }] of claims.entries()) {
    if (!delayedDate) {
      return { index, step: Routes.DELAY_REPAY_CLAIM_DATE_SELECTION };
    }
    if (!ticket.type) {
      return { index, step: Routes.DELAY_REPAY_JOURNEY_TYPE_SELECTION };
    }
    if (!journey) {
      return { index, step: Routes.DELAY_REPAY_JOURNEY_MANUAL_INPUT };
    }
    if (!delay.reason || !delay.length) {
      return { index, step: Routes.DELAY_REPAY_DELAY_REASON };
    }
  }
  return reimbursement.method ? undefined : { index: 0, step: Routes.DELAY_REPAY_COMPENSATION };
};
