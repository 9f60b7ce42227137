import type { Ref } from 'react';
import type { UseFormReturn } from 'react-hook-form';
import { AddressSearch, type AddressSearchHandle } from '@/components/forms/AddressSearch';
import { FormText } from '@/components/forms/FormText';
import { fillFields } from '@/components/forms/fillFields';
import type { PostcodeAddress } from '@/components/select/postcodeLookup';
import { SelectModal } from '@/components/select/SelectModal';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { DeliveryAddress } from './applicationRules';

interface DeliveryAddressFieldsProps {
  form: UseFormReturn<DeliveryAddress>;
  ref?: Ref<AddressSearchHandle>;
}

/** Where the new smartcard is sent. */
export const DeliveryAddressFields = ({ form, ref }: DeliveryAddressFieldsProps) => {
  const formatMessage = useFormatMessage();
  const { control } = form;

  const fillIn = ({ line1, line2, line3, town, postCode }: PostcodeAddress) => {
    const values: DeliveryAddress = {
      addressLine1: line1 ?? '',
      addressLine2: line2 ?? '',
      addressLine3: line3 ?? '',
      addressCity: town ?? '',
      addressPostcode: postCode ?? '',
    };
    fillFields(form, values);
  };

  return (
    <AddressSearch
      ref={ref}
      postcodeLabel={formatMessage('screens.register2.postcode.label')}
      spokenPostcodeLabel={formatMessage('screens.register2.postcode.accessibilityLabel')}
      addressLabel={formatMessage('screens.register2.addressLabel')}
      required
      onChange={fillIn}
    >
      <FormText
        control={control}
        name="addressLine1"
        label={formatMessage('screens.register2.addressLine1')}
        autoComplete="street-address"
        required
      />
      <FormText
        control={control}
        name="addressLine2"
        label={formatMessage('screens.register2.addressLine2')}
      />
      <FormText
        control={control}
        name="addressLine3"
        label={formatMessage('screens.register2.addressLine3')}
      />
      <FormText
        control={control}
        name="addressCity"
        label={formatMessage('screens.register2.addressCity.accessibilityLabel')}
        required
      />
      <FormText
        control={control}
        name="addressPostcode"
        label={formatMessage('screens.register2.addressPostcode')}
        required
      />
      <SelectModal
        fieldLabel={formatMessage('screens.register2.addressCountry')}
        options={[{ label: formatMessage('screens.register2.UnitedKingdom'), value: 'UK' }]}
        value="UK"
        disabled
      />
    </AddressSearch>
  );
};
