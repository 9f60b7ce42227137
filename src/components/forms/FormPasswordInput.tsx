import { FormTextInput, type FormTextInputProps } from './FormTextInput';

/** The text field for a password the customer has; for a new one pass `autoComplete="new-password"`. */
export const FormPasswordInput = (props: FormTextInputProps) => (
  <FormTextInput
    autoCapitalize="none"
    autoComplete="current-password"
    autoCorrect={false}
    secureTextEntry
    showPasswordEnabled
    {...props}
  />
);
