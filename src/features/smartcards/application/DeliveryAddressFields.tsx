import type { UseFormReturn } from 'react-hook-form';
import { AddressFields } from '@/components/forms/person/AddressFields';
import { SelectModal } from '@/components/select/SelectModal';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { DeliveryAddress } from './applicationRules';

/** Where the new smartcard is sent. */
export const DeliveryAddressFields = ({ form }: { form: UseFormReturn<DeliveryAddress> }) => {
  const formatMessage = useFormatMessage();
  return (
    <AddressFields
      form={form}
      fields={['addressLine1', 'addressLine2', 'addressLine3', 'town', 'postCode']}
      fieldProps={{
        addressLine1: { autoComplete: 'street-address' },
        town: { label: formatMessage('screens.register2.addressCity.accessibilityLabel') },
      }}
      spokenPostcodeLabel={formatMessage('screens.register2.postcode.accessibilityLabel')}
      addressLabel={formatMessage('screens.register2.addressLabel')}
      required
    >
      <SelectModal
        fieldLabel={formatMessage('screens.register2.addressCountry')}
        options={[{ label: formatMessage('screens.register2.UnitedKingdom'), value: 'UK' }]}
        value="UK"
        disabled
      />
    </AddressFields>
  );
};
