import type { ReactNode } from 'react';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { AlertFormScreen } from '../form/AlertFormScreen';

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
export const EditStep = ({ isSaving, isIncomplete, onSave, ...page }: EditStepProps) => {
  const formatMessage = useFormatMessage();
  return (
    <AlertFormScreen
      {...page}
      isEditMode
      buttonA11yLabel={formatMessage('createAlert.preferenceScreen.saveButton.label.sr')}
      buttonLoading={isSaving}
      buttonDisabled={isIncomplete}
      onButtonPress={onSave}
    />
  );
};
