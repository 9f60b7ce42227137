import type { FieldValues, UseFormReturn } from 'react-hook-form';
import { AddressFields } from '@/components/forms/person/AddressFields';
import type { AddressDraft } from '@/components/forms/person/addressDraft';
import { useFormatMessage } from '@/i18n/useFormatMessage';

interface ClaimAddressFieldsProps<Values extends FieldValues> {
  form: UseFormReturn<Values>;
  /** Of the list of found addresses. */
  addressLabel: string;
}

/** Where the operator can write to the claimant. */
export const ClaimAddressFields = <Values extends FieldValues & Partial<AddressDraft>>(
  props: ClaimAddressFieldsProps<Values>,
) => {
  const formatMessage = useFormatMessage();
  return (
    <AddressFields
      {...props}
      fieldProps={{ town: { label: formatMessage('drClaim.customerDetails.form.townCity') } }}
      spokenPostcodeLabel={formatMessage('drClaim.customerDetails.form.postCode.sr')}
      addressPlaceholder={formatMessage('drClaim.customerDetails.form.selectAddress')}
      manualLabel={formatMessage('drClaim.customerDetails.form.sr.changeAddressEditModeToManual')}
      required
    />
  );
};
