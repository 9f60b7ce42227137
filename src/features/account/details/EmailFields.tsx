/*
 * Shows the e-mail address locked until the customer chooses to edit it, and then adds a second
 * field to repeat it. The caller holds the edited state, and the form behind the control holds
 * both values.
 */
import type { Control } from 'react-hook-form';
import { FormText } from '@/components/forms/FormText';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { ProfileDraft } from './profileForm';

interface EmailFieldsProps {
  control: Control<ProfileDraft>;
  isEdited: boolean;
  onEdit: () => void;
}

/**
 * Shared by both fields, so that neither corrects or capitalises an address and makes the two
 * differ.
 */
const email = {
  keyboardType: 'email-address',
  autoComplete: 'email',
  autoCapitalize: 'none',
  autoCorrect: false,
} as const;

export const EmailFields = ({ control, isEdited, onEdit }: EmailFieldsProps) => {
  const formatMessage = useFormatMessage();
  const confirmLabel = formatMessage('forms.input.confirmedEmail.title');
  return (
    <>
      <FormText
        {...email}
        control={control}
        name="email"
        label={formatMessage('forms.input.email.title')}
        editable={isEdited}
        isEditable={!isEdited}
        onEditPress={onEdit}
      />
      {isEdited && (
        <FormText
          {...email}
          control={control}
          name="confirmedEmail"
          label={confirmLabel}
          accessibilityLabel={confirmLabel}
        />
      )}
    </>
  );
};
