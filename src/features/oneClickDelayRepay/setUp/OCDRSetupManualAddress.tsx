import { zodResolver } from '@hookform/resolvers/zod';
import { useRef } from 'react';
import { useForm } from 'react-hook-form';
import { z } from 'zod';
import type { AddressSearchHandle } from '@/components/forms/AddressSearch';
import { createAddressRules, requiredField } from '@/components/forms/person/personRules';
import { useInvalidFieldsAlert } from '@/components/forms/useInvalidFieldsAlert';
import type { Routes } from '@/config/routes';
import { ClaimAddressFields } from '@/features/delayRepay/claimant/ClaimAddressFields';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { OneClickStep } from '../OneClickStep';
import type { SetUpScreenProps } from '../oneClickParameters';
import { useAddressEnd } from './useAddressEnd';

const rules = z.object(createAddressRules(requiredField));

type Draft = z.infer<typeof rules>;

const noAddress: Draft = { addressLine1: '', addressLine2: '', town: '', postCode: '' };

type Props = SetUpScreenProps<typeof Routes.OCDR_SETUP_ADDRESS_MANUAL>;

/** Asks for an address that the account does not have yet. */
export const OCDRSetupManualAddress = ({ route }: Props) => {
  const formatMessage = useFormatMessage();
  const search = useRef<AddressSearchHandle>(null);
  const form = useForm<Draft>({
    defaultValues: noAddress,
    resolver: zodResolver(rules),
    mode: 'onTouched',
    shouldFocusError: false,
  });
  const showInvalidFields = useInvalidFieldsAlert(form);
  const { run: store, isRunning } = useAddressEnd(route.params);
  const submit = form.handleSubmit(
    ({ addressLine1, addressLine2, town, postCode }) =>
      store({
        country: 'GBR',
        default: true,
        line1: addressLine1,
        line2: addressLine2,
        postCode,
        town,
      }),
    (errors) => {
      search.current?.enterManually();
      showInvalidFields(errors);
    },
  );

  return (
    <OneClickStep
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
    </OneClickStep>
  );
};
