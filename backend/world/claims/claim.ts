import { DelayLengthDR, type DRClaimState } from '@/config/delayRepay';
import type { ClaimBody, ClaimCustomer, ClaimReimbursement } from './claimParts';

export type Claim = ClaimBody & {
  id: string;
  state: DRClaimState;
  customer: ClaimCustomer;
  reimbursement: ClaimReimbursement & { refundAmount: number };
};

/** The percentage of the one-way price that is repaid. */
const repaid: Readonly<Record<DelayLengthDR, number>> = {
  [DelayLengthDR.l1]: 25,
  [DelayLengthDR.l2]: 50,
  [DelayLengthDR.l3]: 100,
  [DelayLengthDR.l4]: 100,
};

export const refundAmountOf = ({ ticket, delay }: Pick<ClaimBody, 'ticket' | 'delay'>) => {
  const oneWay = ticket.type.endsWith('return') ? ticket.price / 2 : ticket.price;
  return Math.round((oneWay * repaid[delay.length]) / 100);
};
