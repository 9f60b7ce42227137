import { getAddressLines } from '@/components/forms/person/addressDraft';
import { useFailureAlert } from '@/components/forms/useFailureAlert';
import { useSignInAgain } from '@/components/forms/useSignInAgain';
import { Routes } from '@/config/routes';
import { isSameAddress, setupAddress } from '@/features/account/addresses/setupAddress';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { VandroError } from '@/services/gateway/VandroError';
import { getAccountAddresses, getCustomerId } from '@/services/session/sessionSlice';
import { useTask } from '@/services/tasks/useTask';
import { dispatch, store } from '@/store/handle';
import { setDelayRepayDetails } from '../drafts/delayRepayDetailsSlice';
import { ClaimStep } from '../wizard/ClaimStep';
import type { ClaimScreenProps } from '../wizard/claimParameters';
import { ClaimAddressFields } from './ClaimAddressFields';
import { getClaimant, toClaimAddress } from './claimant';
import { type TypedAddress, useTypedAddress } from './useTypedAddress';

/** Signed-in customers find the address in their account from now on. */
const keepAddress = async (draft: TypedAddress) => {
  const state = store.getState();
  const claimant = getClaimant(state);
  dispatch(setDelayRepayDetails({ customer: { ...claimant, address: toClaimAddress(draft) } }));
  const customerId = getCustomerId(state);
  if (customerId) {
    const { title, firstNames, surname } = claimant;
    const address = {
      ...getAddressLines(draft),
      country: 'GBR',
      contactName: [title, firstNames, surname].filter(Boolean).join(' '),
      default: true,
      name: '',
      toSave: false,
    };
    // The customer may have come back to this step.
    const isStored = getAccountAddresses(state)?.some((known) => isSameAddress(known, address));
    if (!isStored) {
      await setupAddress(address, customerId);
    }
  }
};

type ManuallyInputAddressProps = ClaimScreenProps<typeof Routes.DELAY_REPAY_CLAIM_MANUALLY_ADDRESS>;

export const ManuallyInputAddress = ({ navigation }: ManuallyInputAddressProps) => {
  const formatMessage = useFormatMessage();
  const showFailure = useFailureAlert();
  const signInAgain = useSignInAgain();
  const { run: save, isRunning } = useTask(keepAddress, {
    isStep: true,
    onDone: () => navigation.navigate(Routes.DELAY_REPAY_CLAIM_DATE_SELECTION),
    onFailed: async (failure) =>
      (await signInAgain()) || showFailure((failure as VandroError).message),
  });
  const { form, submit } = useTypedAddress(save);

  return (
    <ClaimStep
      title={formatMessage('drClaim.customerDetails.tellAddress')}
      spokenTitle={formatMessage('drClaim.addressSelection.title')}
      isBusy={isRunning}
      onNext={submit}
    >
      <ClaimAddressFields
        form={form}
        addressLabel={formatMessage('drClaim.customerDetails.form.postCode')}
      />
    </ClaimStep>
  );
};
