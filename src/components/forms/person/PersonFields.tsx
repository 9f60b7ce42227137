import type { Control, FieldPath, FieldValues } from 'react-hook-form';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { FormText } from '../FormText';
import type { FormTextInputProps } from '../FormTextInput';

/** Everything but the name has a usual value, which the caller can replace. */
type PersonFieldProps<Values extends FieldValues> = Partial<
  Omit<FormTextInputProps, 'value' | 'onChangeText' | 'onBlur' | 'ref'>
> & {
  control: Control<Values>;
  /** `firstNames`, unless the form asks for several people. */
  name: FieldPath<Values>;
};

export const FirstNamesField = <Values extends FieldValues>(props: PersonFieldProps<Values>) => (
  <FormText
    label={useFormatMessage()('customerDetailsForm.firstName')}
    required
    autoComplete="given-name"
    autoCorrect={false}
    {...props}
  />
);

export const SurnameField = <Values extends FieldValues>(props: PersonFieldProps<Values>) => (
  <FormText
    label={useFormatMessage()('customerDetailsForm.surname')}
    required
    autoComplete="family-name"
    autoCorrect={false}
    {...props}
  />
);

export const EmailField = <Values extends FieldValues>(props: PersonFieldProps<Values>) => (
  <FormText
    label={useFormatMessage()('customerDetailsForm.email')}
    required
    keyboardType="email-address"
    autoComplete="email"
    autoCapitalize="none"
    autoCorrect={false}
    {...props}
  />
);

export const ContactNumberField = <Values extends FieldValues>(props: PersonFieldProps<Values>) => (
  <FormText
    label={useFormatMessage()('customerDetailsForm.phone')}
    required
    keyboardType="phone-pad"
    autoComplete="tel"
    autoCorrect={false}
    {...props}
  />
);
