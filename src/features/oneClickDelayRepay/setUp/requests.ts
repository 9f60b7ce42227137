import { isNothingStored } from '@/features/account/isNothingStored';
import type { DelayRepayReimbursement } from '@/features/delayRepay/drafts/claimDraft';
import { apiGateway } from '@/services/gateway/apiGateway';
import { toPathSegment } from '@/services/gateway/pathSegment';

const getPath = (customerId: number) =>
  `/delay-repay/auto/customer/${toPathSegment(customerId)}/reimbursement`;

/** How automatic claims are paid; empty if nothing was chosen yet. */
export const getReimbursementOneClick = async (
  customerId: number,
): Promise<DelayRepayReimbursement> => {
  try {
    const { data } = await apiGateway.get(getPath(customerId));
    return data;
  } catch (failure) {
    if (isNothingStored(failure)) {
      return {};
    }
    throw failure;
  }
};

export const putOCDRReimbursement = async (
  customerId: number,
  repayment: Required<Omit<DelayRepayReimbursement, 'quavEmail' | 'refundAmount'>>,
) => {
  const { data } = await apiGateway.put(getPath(customerId), repayment);
  return data.result;
};
