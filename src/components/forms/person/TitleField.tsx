import { type Control, Controller, type FieldPath, type FieldValues } from 'react-hook-form';
import { SelectModal } from '@/components/select/SelectModal';
import { CustomerTitle } from '@/config/forms';
import { asMessageId } from '@/i18n/formatMessage';
import { useFormatMessage } from '@/i18n/useFormatMessage';

const titles = Object.values(CustomerTitle);

/** The title as the field has it ("Mr"), whatever its case in a profile ("MR", "mr"). */
export const toCustomerTitle = (title?: string | null) =>
  title ? title.charAt(0).toUpperCase() + title.slice(1).toLowerCase() : '';

interface TitleFieldProps<Values extends FieldValues> {
  control: Control<Values>;
  name: FieldPath<Values>;
  label?: string;
  placeholder?: string;
  required?: boolean;
  disabled?: boolean;
  onChosen?: () => void;
}

/** How the person wants to be addressed. */
export const TitleField = <Values extends FieldValues>({
  control,
  name,
  label,
  placeholder,
  required = true,
  disabled,
  onChosen,
}: TitleFieldProps<Values>) => {
  const formatMessage = useFormatMessage();
  return (
    <Controller
      control={control}
      name={name}
      render={({ field: { value, onChange, onBlur }, fieldState: { error } }) => (
        <SelectModal
          fieldLabel={label ?? formatMessage('customerDetailsForm.title')}
          inputTriggerPlaceholder={placeholder}
          required={required}
          disabled={disabled}
          options={titles.map((title) => ({
            label: formatMessage(`customerDetailsForm.titles.${title}`),
            value: title as string,
          }))}
          value={value}
          onSelect={(title) => {
            onChange(title);
            onChosen?.();
          }}
          onClose={onBlur}
          errorMessage={error?.message && formatMessage(asMessageId(error.message))}
        />
      )}
    />
  );
};
