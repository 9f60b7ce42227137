import { FormTextInput, type FormTextInputProps } from './FormTextInput';

/**
 * For an existing password; pass `autoComplete="new-password"` where the customer chooses a new
 * one.
 */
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
