import { FormStep, type FormStepProps } from '@/components/forms/FormStep';
import { Routes } from '@/config/routes';
import { openInMenu } from '@/services/openInMenu';

export const closeFaultReport = openInMenu(Routes.FAULT_REPORTING);

/** The frame of every step of a report. */
export const FaultFormScreen = (props: FormStepProps) => (
  <FormStep {...props} onClose={closeFaultReport} />
);
