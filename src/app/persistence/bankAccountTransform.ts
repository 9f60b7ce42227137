import type { DelayRepayReimbursement } from '@/features/delayRepay/drafts/claimDraft';
import type { DelayRepayDetailsState } from '@/features/delayRepay/drafts/delayRepayDetailsSlice';
import { fields } from '@/model/build';
import type { Transform } from './persisted';

const forgetAccount = ({ sortCode, accountNumber, ...rest }: DelayRepayReimbursement) => rest;

const forgetAccounts = (claims: DelayRepayDetailsState): DelayRepayDetailsState => ({
  ...claims,
  openEdit: null,
  reimbursement: forgetAccount(claims.reimbursement),
  delayRepayDetails: fields
    .records<DelayRepayDetailsState['delayRepayDetails'][number]>(claims.delayRepayDetails)
    .map(({ reimbursement, ...draft }) =>
      reimbursement ? { ...draft, reimbursement: forgetAccount(reimbursement) } : draft,
    ),
});

/** The bank account to which claims are paid would otherwise lie on the phone in clear text. */
export const bankAccountTransform: Transform = {
  in: (entry, name) =>
    name === 'delayRepayDetails' ? forgetAccounts(entry as DelayRepayDetailsState) : entry,
  out: (entry) => entry,
};
