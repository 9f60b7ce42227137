import type { ReactNode } from 'react';
import { FormStep } from '@/components/forms/FormStep';
import { useFormatMessage } from '@/i18n/useFormatMessage';

interface EditStepProps {
  title: string;
  heading?: string;
  isSaving: boolean;
  /** Whether there is nothing to save yet. */
  isIncomplete?: boolean;
  onSave: () => void;
  children: ReactNode;
}

/** The frame of the steps that change an alert. */
export const EditStep = ({ isSaving, onSave, ...step }: EditStepProps) => {
  const formatMessage = useFormatMessage();
  return (
    <FormStep
      {...step}
      isEdit
      buttonLabel={formatMessage('createAlert.preferenceScreen.saveButton.label.sr')}
      isBusy={isSaving}
      onNext={onSave}
    />
  );
};
