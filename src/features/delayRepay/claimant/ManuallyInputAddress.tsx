import { zodResolver } from '@hookform/resolvers/zod';
import { useRef } from 'react';
import { useForm } from 'react-hook-form';
import { z } from 'zod';
import type { AddressSearchHandle } from '@/components/forms/AddressSearch';
import { getAddressLines } from '@/components/forms/person/addressDraft';
import { createAddressRules, requiredField } from '@/components/forms/person/personRules';
import { useFailureAlert } from '@/components/forms/useFailureAlert';
import { useInvalidFieldsAlert } from '@/components/forms/useInvalidFieldsAlert';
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

const rules = z.object(createAddressRules(requiredField));

type Draft = z.infer<typeof rules>;

const noAddress: Draft = { addressLine1: '', addressLine2: '', town: '', postCode: '' };

/** Signed-in customers find the address in their account from now on. */
const keepAddress = async (draft: Draft) => {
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
  const search = useRef<AddressSearchHandle>(null);
  const form = useForm<Draft>({
    defaultValues: noAddress,
    resolver: zodResolver(rules),
    mode: 'onTouched',
    shouldFocusError: false,
  });
  const showInvalidFields = useInvalidFieldsAlert(form);
  const { run: save, isRunning } = useTask(keepAddress, {
    isStep: true,
    onDone: () => navigation.navigate(Routes.DELAY_REPAY_CLAIM_DATE_SELECTION),
    onFailed: (failure) => showFailure((failure as VandroError).message),
  });
  const submit = form.handleSubmit(save, (errors) => {
    search.current?.enterManually();
    showInvalidFields(errors);
  });

  return (
    <ClaimStep
      title={formatMessage('drClaim.customerDetails.tellAddress')}
      spokenTitle={formatMessage('drClaim.addressSelection.title')}
      isBusy={isRunning}
      onNext={submit}
    >
      <ClaimAddressFields
        ref={search}
        form={form}
        addressLabel={formatMessage('drClaim.customerDetails.form.postCode')}
      />
    </ClaimStep>
  );
};
