import { useRoute } from '@react-navigation/native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { FormStep, type FormStepProps } from '@/components/forms/FormStep';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { closeOneClickForm } from './openOneClickHome';

/** The page of every step. One that the home page has opened stands alone, and stores its answer at once. */
export const OneClickStep = (props: FormStepProps) => {
  const { isEdit = false, isIncomplete = false, isBusy = false, onNext } = props;
  const confirm = useFormatMessage()('oneClickDR.setup.confirm');
  const { params } = useRoute();
  const step = (params as { step?: number } | undefined)?.step;
  const confirmButton = isEdit && onNext && (
    <PrimaryButton disabled={isIncomplete || isBusy} loading={isBusy} onPress={onNext}>
      {confirm}
    </PrimaryButton>
  );
  return (
    <FormStep
      progress={isEdit ? undefined : step}
      closeQuestion="leave"
      onClose={closeOneClickForm}
      {...(confirmButton && { button: confirmButton })}
      {...props}
    />
  );
};
