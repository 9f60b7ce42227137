import type { Ref } from 'react';
import type { UseFormReturn } from 'react-hook-form';
import { AddressSearch, type AddressSearchHandle } from '@/components/forms/AddressSearch';
import { FormText } from '@/components/forms/FormText';
import { fillFields } from '@/components/forms/fillFields';
import type { PostcodeAddress } from '@/components/select/postcodeLookup';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { CardFormValues } from './cardFormValues';

const CVV_FOCUS_DELAY_MS = 1000;

interface BillingAddressFieldsProps {
  form: UseFormReturn<CardFormValues>;
  ref: Ref<AddressSearchHandle>;
}

/** Where the card is registered. */
export const BillingAddressFields = ({ form, ref }: BillingAddressFieldsProps) => {
  const formatMessage = useFormatMessage();
  const { control, formState, setFocus } = form;

  const fillIn = (address: PostcodeAddress) => {
    const values = {
      addressLine1: address.line1 ?? '',
      addressLine2: address.line2 ?? '',
      town: address.town ?? '',
      county: '',
      postCode: address.postCode ?? '',
    };
    fillFields(form, values);
    const isChosen = Object.keys(address).length > 0;
    if (isChosen) {
      setTimeout(() => setFocus('cvv'), CVV_FOCUS_DELAY_MS);
    }
  };

  return (
    <AddressSearch
      ref={ref}
      postcodeLabel={formatMessage('forms.payment.billingPostCode')}
      spokenPostcodeLabel={formatMessage('forms.payment.billingPostCode.sr')}
      addressLabel={formatMessage('customerDetailsForm.selectAddress')}
      hasAddress={Boolean(formState.defaultValues?.addressLine1)}
      onChange={fillIn}
    >
      <FormText
        control={control}
        name="addressLine1"
        label={formatMessage('forms.payment.addressLine1')}
        required
      />
      <FormText
        control={control}
        name="addressLine2"
        label={formatMessage('forms.payment.addressLine2')}
      />
      <FormText
        control={control}
        name="town"
        label={formatMessage('forms.payment.town')}
        required
        textContentType="addressCity"
      />
      <FormText
        control={control}
        name="county"
        label={formatMessage('forms.payment.county')}
        autoComplete="country"
      />
      <FormText
        control={control}
        name="postCode"
        label={formatMessage('forms.payment.postCode')}
        required
      />
    </AddressSearch>
  );
};
