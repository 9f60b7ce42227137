import { type Control, Controller, type FieldPath, type FieldValues } from 'react-hook-form';
import { SelectModal } from '@/components/select/SelectModal';
import { CustomerTitle, FormTitles } from '@/config/forms';
import { asMessageId } from '@/i18n/formatMessage';
import { useFormatMessage } from '@/i18n/useFormatMessage';

const titles = Object.values(CustomerTitle);

interface TitleFieldProps<Values extends FieldValues> {
  control: Control<Values>;
  name: FieldPath<Values>;
  onChosen?: () => void;
}

/** How the customer wants to be addressed. */
export const TitleField = <Values extends FieldValues>({
  control,
  name,
  onChosen,
}: TitleFieldProps<Values>) => {
  const formatMessage = useFormatMessage();
  return (
    <Controller
      control={control}
      name={name}
      render={({ field: { value, onChange, onBlur }, fieldState: { error } }) => (
        <SelectModal
          fieldLabel={formatMessage('screens.register.title.label')}
          required
          options={FormTitles.map((title, index) => ({
            label: formatMessage(`screens.register.titlePicker.value.${title}`),
            value: titles[index] as string,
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
