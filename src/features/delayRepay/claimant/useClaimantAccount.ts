import { useFailureAlert } from '@/components/forms/useFailureAlert';
import { useNoWayBack } from '@/components/forms/useNoWayBack';
import { AnalyticsContentTypes, EventsAnalytics } from '@/config/analyticsNames';
import type { EmailConsents } from '@/features/account/registration/emailConsents';
import type { NewCustomer } from '@/features/account/requests';
import { useCreateAccount } from '@/features/account/useCreateAccount';
import type { VandroError } from '@/services/gateway/VandroError';
import { useTask } from '@/services/tasks/useTask';
import { useAnalytics } from '@/services/telemetry/useAnalytics';
import { dispatch } from '@/store/handle';
import { setDelayRepayDetails } from '../drafts/delayRepayDetailsSlice';
import { postPhotocard } from '../requests';
import { toClaimant } from './claimant';
import type { ClaimantDetails } from './claimantDetails';

const getNewCustomer = (
  details: ClaimantDetails,
  password: string,
  consents: EmailConsents,
): NewCustomer => ({
  title: details.title,
  firstNames: details.firstNames,
  surname: details.surname,
  email: details.email,
  password,
  telephoneNumber: details.contactNumber || null,
  dateOfBirth: null,
  preferences: {
    autoDelayRepay: false,
    emailServiceUpdates: consents.isAskingForTravelUpdate,
    emailPromotions: consents.isAskingForPromotions,
    emailProducts: consents.isAskingForNewProducts,
    smsServiceUpdates: false,
    smsPromotions: false,
    smsProducts: false,
  },
  isRequestingSmartcard: false,
  address: {
    line1: details.addressLine1,
    line2: details.addressLine2,
    town: details.town,
    postCode: details.postCode,
    country: 'GBR',
  },
});

/** Makes the claimant's account, and the claim theirs. */
export const useClaimantAccount = (details: ClaimantDetails, onDone: () => void) => {
  const { sendEvent, sendBranchRegisterEvent } = useAnalytics();
  const showFailure = useFailureAlert();
  const { createAccount } = useCreateAccount();

  const make = async (password: string, consents: EmailConsents) => {
    const created = await createAccount(getNewCustomer(details, password, consents));
    if (!created) {
      return;
    }
    const { id } = created;
    sendBranchRegisterEvent({ registration_id: `${id}`, customData: { 'User ID': `${id}` } });
    dispatch(setDelayRepayDetails({ customer: { quavId: id, ...toClaimant(details) } }));
    sendEvent(AnalyticsContentTypes.REGISTER, EventsAnalytics.SUCCESS_REGISTER_WITHOUT_SMARTCARD);
    if (details.photocardNumber) {
      // Without it the claim goes on: the customer enters their season ticket by hand.
      postPhotocard(id, details.photocardNumber, details.postCode).catch(() => {});
    }
  };

  const { run: register, isRunning: isRegistering } = useTask(make, {
    isStep: true,
    onDone,
    onFailed: (failure) => {
      sendEvent(AnalyticsContentTypes.REGISTER, EventsAnalytics.REGISTRATION_FAILS);
      showFailure((failure as VandroError).message);
    },
  });
  // The late answer would put these details in place of those that were corrected meanwhile.
  useNoWayBack(isRegistering);
  return { register, isRegistering };
};
