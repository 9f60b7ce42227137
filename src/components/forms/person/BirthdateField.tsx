import { type Control, Controller, type FieldPath, type FieldValues } from 'react-hook-form';
import { asMessageId } from '@/i18n/formatMessage';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { getNowDate } from '@/model/londonTime';
import { FormDatePicker, type FormDatePickerProps } from '../FormDatePicker';

type BirthdateFieldProps<Values extends FieldValues> = Partial<
  Omit<FormDatePickerProps, 'value' | 'onConfirm'>
> & {
  control: Control<Values>;
  name: FieldPath<Values>;
};

/** A date of birth, as a `LondonClockDate`. */
export const BirthdateField = <Values extends FieldValues>({
  control,
  name,
  ...props
}: BirthdateFieldProps<Values>) => {
  const formatMessage = useFormatMessage();
  return (
    <Controller
      control={control}
      name={name}
      render={({ field: { value, onChange }, fieldState: { error } }) => (
        <FormDatePicker
          label={formatMessage('screens.register2.dateOfBirth')}
          required
          placeholder={formatMessage('photocardForm.enterBirthdatePlaceholder')}
          accessibilityValue="photocardForm.dobSelected"
          emptyAccessibilityTextKey="photocardForm.dobEmpty"
          maximumDate={getNowDate()}
          errorMessage={error?.message && formatMessage(asMessageId(error.message))}
          {...props}
          value={value}
          onConfirm={onChange}
        />
      )}
    />
  );
};
