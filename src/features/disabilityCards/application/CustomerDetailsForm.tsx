import { zodResolver } from '@hookform/resolvers/zod';
import { useForm } from 'react-hook-form';
import { CaretButton } from '@/components/buttons/CaretButton';
import { AddressFields } from '@/components/forms/person/AddressFields';
import {
  ContactNumberField,
  EmailField,
  FirstNamesField,
  SurnameField,
} from '@/components/forms/person/PersonFields';
import { useInvalidFieldsAlert } from '@/components/forms/useInvalidFieldsAlert';
import { CaretButtonVariants } from '@/config/appearance';
import { JamCardTypes } from '@/config/disabilityCards';
import { FormTitles } from '@/config/forms';
import type { MessageId } from '@/i18n/dictionary';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import {
  type DetailsValues,
  getDetailsRules,
  type SchemeCustomerDetails,
  toDetailsValues,
} from './SchemeCustomerDetails';
import { SelectField } from './SelectField';

interface CustomerDetailsFormProps {
  /** Replace what was entered whenever they change. */
  initialValues?: SchemeCustomerDetails;
  /** Asks which card it shall be, too. */
  isJAMCard?: boolean;
  confirmButtonContent: string;
  onConfirm: (values: DetailsValues) => void;
}

type NameOf<Id> = Id extends `disabilityCardSchemesScreen.customerDetails.${infer Name}`
  ? Name
  : never;

const jamCardTypes = Object.keys(JamCardTypes) as (keyof typeof JamCardTypes)[];

/** Who applies for a card, and where it is sent to. */
export const CustomerDetailsForm = ({
  initialValues,
  isJAMCard = false,
  confirmButtonContent,
  onConfirm,
}: CustomerDetailsFormProps) => {
  const formatMessage = useFormatMessage();
  const form = useForm<DetailsValues>({
    defaultValues: toDetailsValues(),
    values: initialValues && toDetailsValues(initialValues),
    resolver: zodResolver(getDetailsRules(isJAMCard)),
    mode: 'onTouched',
    shouldFocusError: false,
  });
  const { control } = form;
  const confirm = form.handleSubmit(onConfirm, useInvalidFieldsAlert(form));
  const getLabel = (name: NameOf<MessageId>) =>
    formatMessage(`disabilityCardSchemesScreen.customerDetails.${name}`);

  return (
    <>
      <SelectField
        control={control}
        name="title"
        label={getLabel('title')}
        options={FormTitles.map((value) => ({
          value,
          label: formatMessage(`disabilityCardSchemesScreen.titles.${value}`),
        }))}
      />
      <FirstNamesField control={control} name="firstNames" label={getLabel('firstName')} />
      <SurnameField control={control} name="surname" label={getLabel('surname')} />
      <EmailField control={control} name="email" label={getLabel('email')} />
      <ContactNumberField control={control} name="contactNumber" label={getLabel('phoneNumber')} />
      <AddressFields
        form={form}
        required
        keepsAddress
        fields={['addressLine1', 'addressLine2', 'town', 'county', 'postCode']}
        fieldProps={{
          addressLine1: { label: getLabel('addressLine.1') },
          addressLine2: { label: getLabel('addressLine.2') },
          town: { label: getLabel('town') },
          county: { label: getLabel('county') },
          postCode: { label: getLabel('postcode') },
        }}
        postcodeLabel={getLabel('postcode')}
        addressLabel={getLabel('address')}
        addressPlaceholder={getLabel('selectAddress')}
        manualLabel={getLabel('sr.changeAddressEditModeToManual')}
      />
      {isJAMCard && (
        <SelectField
          control={control}
          name="jamCardType"
          label={formatMessage('jamCardScreen.customerDetails.jamCardType')}
          placeholder={formatMessage('jamCardType.pleaseSelect')}
          options={jamCardTypes.map((value) => ({
            value,
            label: formatMessage(`jamCardType.${value}`),
          }))}
        />
      )}
      <CaretButton
        variant={CaretButtonVariants.PRIMARY}
        isCentered
        label={confirmButtonContent}
        onPress={() => confirm()}
      />
    </>
  );
};
