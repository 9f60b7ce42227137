import { zodResolver } from '@hookform/resolvers/zod';
import { Controller, useForm } from 'react-hook-form';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { FormChooseBetween } from '@/components/forms/FormChooseBetween';
import { AddressFields } from '@/components/forms/person/AddressFields';
import {
  ContactNumberField,
  EmailField,
  FirstNamesField,
  SurnameField,
} from '@/components/forms/person/PersonFields';
import { TitleField } from '@/components/forms/person/TitleField';
import { useInvalidFieldsAlert } from '@/components/forms/useInvalidFieldsAlert';
import { SelectModal } from '@/components/select/SelectModal';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import {
  accountDetailsRules,
  type CustomerDetailsValues,
  detailsRules,
  toDetailsValues,
} from './customerDetails';

/** The list of addresses takes the focus with it until it has closed. */
const SHEET_CLOSES_MS = 1000;

interface CustomerDetailsFormProps {
  /** Replace what was entered whenever they change. */
  initialValues?: CustomerDetailsValues;
  hideEmail?: boolean;
  confirmButtonContent: string;
  confirmButtonA11yLabel?: string;
  confirmLoading?: boolean;
  onConfirm: (values: CustomerDetailsValues) => void;
}

/** Who needs help, and how to reach them. */
export const CustomerDetailsForm = ({
  initialValues = toDetailsValues(),
  hideEmail = false,
  confirmButtonContent,
  confirmButtonA11yLabel,
  confirmLoading = false,
  onConfirm,
}: CustomerDetailsFormProps) => {
  const formatMessage = useFormatMessage();
  const form = useForm<CustomerDetailsValues>({
    values: initialValues,
    resolver: zodResolver(hideEmail ? accountDetailsRules : detailsRules),
    mode: 'onTouched',
    shouldFocusError: false,
  });
  const { control } = form;
  const confirm = form.handleSubmit(onConfirm, useInvalidFieldsAlert(form));

  const goToMissingEmail = () => {
    if (!hideEmail && !form.getValues('email')) {
      setTimeout(() => form.setFocus('email'), SHEET_CLOSES_MS);
    }
  };

  return (
    <>
      <TitleField control={control} name="title" />
      <FirstNamesField control={control} name="firstNames" />
      <SurnameField control={control} name="surname" />
      {!hideEmail && <EmailField control={control} name="email" />}
      <ContactNumberField control={control} name="contactNumber" />
      <AddressFields form={form} required onChosen={goToMissingEmail}>
        <SelectModal
          fieldLabel={formatMessage('customerDetailsForm.county')}
          options={[{ label: formatMessage('screens.register2.UnitedKingdom'), value: 'UK' }]}
          value="UK"
          disabled
        />
      </AddressFields>
      <Controller
        control={control}
        name="contactMethod"
        render={({ field: { value, onChange }, fieldState: { error } }) => (
          <FormChooseBetween
            label={formatMessage('customerDetailsForm.contactMethod')}
            required
            options={[
              { value: 'email', label: formatMessage('forms.contactMethod.email') },
              { value: 'phone', label: formatMessage('forms.contactMethod.phone') },
            ]}
            selected={value}
            setSelected={onChange}
            error={error && 'required'}
          />
        )}
      />
      <PrimaryButton
        accessibilityLabel={confirmButtonA11yLabel}
        disabled={confirmLoading}
        loading={confirmLoading}
        onPress={() => confirm()}
      >
        {confirmButtonContent}
      </PrimaryButton>
    </>
  );
};
