import type { UseFormReturn } from 'react-hook-form';
import { AddressFields } from '@/components/forms/person/AddressFields';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { CardFormValues } from './cardFormValues';

const CVV_FOCUS_DELAY_MS = 1000;

/** Where the card is registered. */
export const BillingAddressFields = ({ form }: { form: UseFormReturn<CardFormValues> }) => {
  const formatMessage = useFormatMessage();
  return (
    <AddressFields
      form={form}
      fields={['addressLine1', 'addressLine2', 'town', 'county', 'postCode']}
      fieldProps={{
        addressLine1: { label: formatMessage('forms.payment.addressLine1') },
        addressLine2: { label: formatMessage('forms.payment.addressLine2') },
        town: { label: formatMessage('forms.payment.town'), textContentType: 'addressCity' },
        county: { label: formatMessage('forms.payment.county'), autoComplete: 'country' },
        postCode: { label: formatMessage('forms.payment.postCode') },
      }}
      postcodeLabel={formatMessage('forms.payment.billingPostCode')}
      spokenPostcodeLabel={formatMessage('forms.payment.billingPostCode.sr')}
      onChosen={() => setTimeout(() => form.setFocus('cvv'), CVV_FOCUS_DELAY_MS)}
    />
  );
};
