/*
 * Shows a masked placeholder for the password until the customer chooses to edit it, then a field
 * for the new one, its repetition and the rules it has to meet. The caller holds the edited state;
 * the values live in the form behind the control.
 */
import { type Control, Controller, useWatch } from 'react-hook-form';
import { FormPasswordInput } from '@/components/forms/FormPasswordInput';
import { FormText } from '@/components/forms/FormText';
import { PasswordInfo } from '@/components/forms/PasswordInfo';
import { asMessageId } from '@/i18n/formatMessage';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { checkPassword } from '../passwordRules';
import type { ProfileDraft } from './profileForm';

/** Stands for the present password, which the app does not know. */
const HIDDEN = '**********';

interface PasswordFieldsProps {
  control: Control<ProfileDraft>;
  isEdited: boolean;
  onEdit: () => void;
}

export const PasswordFields = ({ control, isEdited, onEdit }: PasswordFieldsProps) => {
  const formatMessage = useFormatMessage();
  // Watched so that the rules and the button that reveals the repetition follow each keystroke.
  const [password, confirmed] = useWatch({ control, name: ['password', 'confirmedPassword'] });
  // The same field changes its meaning: locked it stands for the present password, opened it takes
  // a new one. The mask is only displayed and does not enter the form's values, so it cannot be
  // saved as a password.
  const label = formatMessage(
    isEdited ? 'forms.input.password.newPassword.title' : 'forms.input.password.password.title',
  );
  const confirmLabel = formatMessage('forms.input.password.confirmedPassword.title');

  return (
    <>
      <Controller
        control={control}
        name="password"
        render={({ field: { value, onChange, ...field }, fieldState: { error } }) => (
          <FormPasswordInput
            {...field}
            value={isEdited ? value : HIDDEN}
            onChangeText={onChange}
            editable={isEdited}
            isEditable={!isEdited}
            onEditPress={onEdit}
            showPasswordEnabled={isEdited && value !== ''}
            label={label}
            placeholder={label}
            accessibilityLabel={label}
            autoComplete="new-password"
            errorMessage={error?.message && formatMessage(asMessageId(error.message))}
          />
        )}
      />
      {isEdited && (
        <>
          <FormText
            control={control}
            name="confirmedPassword"
            label={confirmLabel}
            placeholder={confirmLabel}
            accessibilityLabel={confirmLabel}
            secureTextEntry
            showPasswordEnabled={confirmed !== ''}
            autoComplete="new-password"
            autoCapitalize="none"
            autoCorrect={false}
          />
          <PasswordInfo passwordValidation={checkPassword(password)} />
        </>
      )}
    </>
  );
};
