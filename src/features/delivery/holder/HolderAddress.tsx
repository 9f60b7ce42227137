import type { Ref } from 'react';
import { Controller, type UseFormReturn } from 'react-hook-form';
import { AddressSearch, type AddressSearchHandle } from '@/components/forms/AddressSearch';
import { FormCheckboxInput } from '@/components/forms/FormCheckboxInput';
import { FormText } from '@/components/forms/FormText';
import { fillFields } from '@/components/forms/fillFields';
import type { PostcodeAddress } from '@/components/select/postcodeLookup';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { useSession } from '@/services/session/useSession';
import type { PhotocardDraft } from './photocardRules';

interface HolderAddressProps {
  form: UseFormReturn<PhotocardDraft>;
  isQorb: boolean;
  ref?: Ref<AddressSearchHandle>;
}

/** Where the holder lives, and whether the photocard is saved for the next season ticket. */
export const HolderAddress = ({ form, isQorb, ref }: HolderAddressProps) => {
  const formatMessage = useFormatMessage();
  const { isAuthenticated } = useSession();
  const { control, watch, formState } = form;

  const fillIn = ({ line1, line2, line3, town, postCode }: PostcodeAddress) => {
    const values = {
      addressLine1: line1 ?? '',
      addressLine2: line2 ?? '',
      addressLine3: line3 ?? '',
      town: town ?? '',
      county: '',
      postCode: postCode?.trim() ?? '',
    };
    fillFields(form, values);
  };

  const optional = (label: string) => formatMessage('delivery.holder.optional', { label });

  return (
    <>
      <AddressSearch
        ref={ref}
        postcodeLabel={formatMessage('photocardForm.photocardPostcode', { isQorb })}
        spokenPostcodeLabel={formatMessage('photocardForm.photocardPostcode.sr')}
        addressLabel={formatMessage('customerDetailsForm.selectAddress')}
        hasAddress={Boolean(formState.defaultValues?.addressLine1)}
        onChange={fillIn}
      >
        <FormText
          control={control}
          name="addressLine1"
          label={formatMessage('customerDetailsForm.firstAddressLine')}
          required
          maxLength={100}
        />
        <FormText
          control={control}
          name="addressLine2"
          label={optional(formatMessage('customerDetailsForm.secondAddressLine'))}
          maxLength={100}
        />
        <FormText
          control={control}
          name="addressLine3"
          label={optional(formatMessage('customerDetailsForm.thirdAddressLine'))}
          maxLength={100}
        />
        <FormText
          control={control}
          name="town"
          label={formatMessage('customerDetailsForm.town')}
          required
          maxLength={50}
        />
        <FormText
          control={control}
          name="county"
          label={optional(formatMessage('customerDetailsForm.county'))}
          maxLength={20}
        />
        <FormText
          control={control}
          name="postCode"
          label={formatMessage('customerDetailsForm.postcode')}
          required
          maxLength={10}
        />
      </AddressSearch>
      {isAuthenticated && !isQorb && (
        <>
          <Controller
            control={control}
            name="savePhotocard"
            render={({ field: { value, onChange } }) => (
              <FormCheckboxInput
                label={formatMessage('delivery.holder.savePhotocard')}
                value={value}
                onValueChange={onChange}
              />
            )}
          />
          {watch('savePhotocard') && (
            <FormText
              control={control}
              name="nickName"
              label={formatMessage('customerDetailsForm.nickName')}
              required
              maxLength={45}
            />
          )}
        </>
      )}
    </>
  );
};
