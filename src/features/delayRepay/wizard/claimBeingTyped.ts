import { Routes } from '@/config/routes';
import { navigationReference } from '@/services/navigation';
import { claimDefaults } from './claimParameters';

type Ask = (goOn: () => void) => void;

/** Set while the claim's screens are open. */
let askToLeave: Ask | undefined;

export const connectLeaveQuestion = (ask: Ask) => {
  askToLeave = ask;
  return () => {
    askToLeave = undefined;
  };
};

/** Whether the claim's screens are open at a step that no success has followed. */
const isClaimBeingTyped = () => {
  const claim = navigationReference
    .getRootState()
    ?.routes.find(({ name }) => name === Routes.DELAY_REPAY_CLAIM_NAVIGATION);
  const names = claim?.state?.routes.map(({ name }) => name) ?? [];
  const last = names.findLast(
    (name) => name in claimDefaults || name === Routes.DELAY_REPAY_CLAIM_SUCCESS,
  );
  return last !== undefined && last !== Routes.DELAY_REPAY_CLAIM_SUCCESS;
};

/** Does what would end the claim that is being typed, once the customer has agreed to leave that. */
export const leaveClaimBeingTyped: Ask = (goOn) =>
  askToLeave && isClaimBeingTyped() ? askToLeave(goOn) : goOn();
