import { Controller, type UseFormReturn } from 'react-hook-form';
import { FormCheckboxInput } from '@/components/forms/FormCheckboxInput';
import { FormText } from '@/components/forms/FormText';
import { AddressFields } from '@/components/forms/person/AddressFields';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { useSession } from '@/services/session/useSession';
import type { PhotocardDraft } from './photocardRules';

interface HolderAddressProps {
  form: UseFormReturn<PhotocardDraft>;
  isQorb: boolean;
}

/** Where the holder lives, and whether the photocard is saved for the next season ticket. */
export const HolderAddress = ({ form, isQorb }: HolderAddressProps) => {
  const formatMessage = useFormatMessage();
  const { isAuthenticated } = useSession();
  const { control, watch } = form;

  const optional = (label: string) => formatMessage('delivery.holder.optional', { label });

  return (
    <>
      <AddressFields
        form={form}
        fields={['addressLine1', 'addressLine2', 'addressLine3', 'town', 'county', 'postCode']}
        fieldProps={{
          addressLine1: { maxLength: 100 },
          addressLine2: {
            label: optional(formatMessage('customerDetailsForm.secondAddressLine')),
            maxLength: 100,
          },
          addressLine3: {
            label: optional(formatMessage('customerDetailsForm.thirdAddressLine')),
            maxLength: 100,
          },
          town: { maxLength: 50 },
          county: { label: optional(formatMessage('customerDetailsForm.county')), maxLength: 20 },
          postCode: { maxLength: 10 },
        }}
        postcodeLabel={formatMessage('photocardForm.photocardPostcode', { isQorb })}
        spokenPostcodeLabel={formatMessage('photocardForm.photocardPostcode.sr')}
      />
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
