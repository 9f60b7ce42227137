import { fields } from '@/model/build';
import { apiGateway } from '@/services/gateway/apiGateway';

/** Rejects unless the bank knows the account. */
export const getBacsValidation = async (sortCode: string, accountNumber: string) => {
  await apiGateway.get('customers/validation/bacs-lookup', {
    params: { sortCode, accountNumber },
  });
};

export interface DelayRepayCharity {
  /** Ends the ids of its texts. */
  readonly name: string;
  readonly url: string;
}

export const getCharity = async () => {
  const { data } = await apiGateway.get('/delay-repay/charity');
  return fields.records<DelayRepayCharity>(data);
};
