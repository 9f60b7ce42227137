import { APIErrorMessage } from '@/config/apiErrors';
import { OCDRCompensationMethods, OCDRSetupNotificationOptions } from '@/config/oneClickDelayRepay';
import { makeDefaultAddress, setupAddress } from '@/features/account/addresses/setupAddress';
import type { DelayRepayReimbursement } from '@/features/delayRepay/drafts/claimDraft';
import { confirmChange } from '@/services/gateway/confirmChange';
import { VandroError } from '@/services/gateway/VandroError';
import type { CustomerAddress } from '@/services/session/customerProfile';
import { updateCustomerInfo } from '@/services/session/updateSession';
import { createQueue } from '@/services/tasks/createQueue';
import { dispatch } from '@/store/handle';
import type { OCDRSetupForm } from '../oneClickParameters';
import { getReimbursementOneClick, putOCDRReimbursement } from './requests';
import { optOut, subscribe } from './subscription';

type CustomerId = number | null | undefined;

const { BANK_TRANSFER, PAYPAL, CHARITY } = OCDRCompensationMethods;

/**
 * Rejects with the code that tells which setting was not stored, also when the sign-in has ended. Of two
 * changes the later one holds, however slow the first is: claims may not be paid to a corrected account.
 */
const withCode = <Setting>(
  code: APIErrorMessage,
  store: (customerId: number, setting: Setting) => Promise<unknown>,
) => {
  const inTurn = createQueue();
  return async (setting: Setting, customerId: CustomerId) => {
    if (!customerId) {
      throw new VandroError(code);
    }
    await inTurn(() => store(customerId, setting)).catch(() =>
      Promise.reject(new VandroError(code)),
    );
  };
};

export const setupSubscribe = withCode(APIErrorMessage.NOTIFICATION_SETUP, subscribe);

/** The back end gets all fields, and only those of the chosen way are filled in. */
const getRepaymentBody = ({ method = '', ...details }: DelayRepayReimbursement) => ({
  method,
  sortCode: (method === BANK_TRANSFER && details.sortCode) || '',
  accountNumber: (method === BANK_TRANSFER && details.accountNumber) || '',
  paypalEmail: (method === PAYPAL && details.paypalEmail) || '',
  amazonCustomerId: null,
  charity: (method === CHARITY && details.charity) || null,
});

export const setupReimbursement = withCode(
  APIErrorMessage.REPAYMENT_SETUP,
  (customerId, reimbursement: DelayRepayReimbursement) => {
    const body = getRepaymentBody(reimbursement);
    const describe = (repayment: DelayRepayReimbursement) =>
      JSON.stringify(getRepaymentBody(repayment));
    return confirmChange(() => putOCDRReimbursement(customerId, body), {
      read: () => getReimbursementOneClick(customerId),
      isDone: (stored) => describe(stored) === describe(body),
      key: ['repayment', customerId, body],
    });
  },
);

export const selectAddress = withCode(APIErrorMessage.ADDRESS_SELECT, makeDefaultAddress);

/** For a typed address, which may have been stored in an earlier try. */
export const addAddress = withCode(
  APIErrorMessage.ADDRESS_SETUP,
  (customerId, address: CustomerAddress) => setupAddress(address, customerId),
);

const storeAll = async ({
  notificaionOption = OCDRSetupNotificationOptions.NONE,
  customerId,
  reimbursement = {},
  address = {},
}: OCDRSetupForm) => {
  const stored = await Promise.allSettled([
    setupSubscribe(notificaionOption, customerId),
    setupReimbursement(reimbursement, customerId),
    (address.id ? selectAddress : addAddress)(address, customerId),
  ]);
  const hasFailed = stored.some(({ status }) => status === 'rejected');
  if (hasFailed && customerId) {
    await optOut(customerId).catch(() => {});
  }
  // Confirms what the answers have said; without it they count.
  await dispatch(updateCustomerInfo()).catch(() => {});
  if (hasFailed) {
    throw new VandroError(APIErrorMessage.OCDR_SETUP);
  }
};

const inTurn = createQueue();

/**
 * Signs the customer up with all answers, or not at all: if one of them cannot be stored, the customer is
 * opted out again, and it rejects with the code "ocdr-setup".
 */
export const setupOCDR = (form: OCDRSetupForm) => inTurn(() => storeAll(form));
