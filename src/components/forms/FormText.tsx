import { type Control, Controller, type FieldPath, type FieldValues } from 'react-hook-form';
import { asMessageId } from '@/i18n/formatMessage';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { FormTextInput, type FormTextInputProps } from './FormTextInput';

type FormTextProps<Values extends FieldValues> = Omit<
  FormTextInputProps,
  'value' | 'onChangeText' | 'onBlur' | 'ref'
> & {
  control: Control<Values>;
  name: FieldPath<Values>;
  /** Drops blanks around the text as they are typed. */
  isTrimmed?: boolean;
};

/** A text field of a form, with what is wrong with it. */
export const FormText = <Values extends FieldValues>({
  control,
  name,
  isTrimmed = false,
  ...props
}: FormTextProps<Values>) => {
  const formatMessage = useFormatMessage();
  return (
    <Controller
      control={control}
      name={name}
      render={({ field: { onChange, ...field }, fieldState: { error } }) => (
        <FormTextInput
          {...props}
          {...field}
          onChangeText={isTrimmed ? (text) => onChange(text.trim()) : onChange}
          errorMessage={error?.message && formatMessage(asMessageId(error.message))}
        />
      )}
    />
  );
};
