import { type Control, Controller, type FieldPath, type FieldValues } from 'react-hook-form';
import { SelectModal } from '@/components/select/SelectModal';
import { asMessageId } from '@/i18n/formatMessage';
import { useFormatMessage } from '@/i18n/useFormatMessage';

interface SelectFieldProps<Values extends FieldValues> {
  control: Control<Values>;
  name: FieldPath<Values>;
  label: string;
  placeholder?: string;
  options: readonly { readonly value: string; readonly label: string }[];
}

/** A field of a form that has to be chosen from a list. */
export const SelectField = <Values extends FieldValues>({
  control,
  name,
  label,
  placeholder,
  options,
}: SelectFieldProps<Values>) => {
  const formatMessage = useFormatMessage();
  return (
    <Controller
      control={control}
      name={name}
      render={({ field: { value, onChange }, fieldState: { error } }) => (
        <SelectModal
          fieldLabel={label}
          inputTriggerPlaceholder={placeholder}
          required
          options={options}
          value={value}
          onSelect={onChange}
          errorMessage={error?.message && formatMessage(asMessageId(error.message))}
        />
      )}
    />
  );
};
