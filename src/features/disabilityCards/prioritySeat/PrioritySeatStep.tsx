import type { ReactNode } from 'react';
import { CaretButton } from '@/components/buttons/CaretButton';
import { FormStep } from '@/components/forms/FormStep';
import { CaretButtonVariants } from '@/config/appearance';
import { Routes } from '@/config/routes';
import { openInMenu } from '@/services/openInMenu';

export const closeApplication = openInMenu(Routes.PRIORITY_SEAT_WELCOME);

interface PrioritySeatStepProps {
  title: string;
  heading?: string;
  progress: number;
  nextLabel: string;
  isIncomplete: boolean;
  onNext: () => void;
  children: ReactNode;
}

/** The frame of the application's questions. */
export const PrioritySeatStep = ({
  nextLabel,
  isIncomplete,
  onNext,
  ...step
}: PrioritySeatStepProps) => (
  <FormStep
    {...step}
    closeQuestion="leave"
    onClose={closeApplication}
    button={
      <CaretButton
        variant={CaretButtonVariants.PRIMARY}
        isCentered
        label={nextLabel}
        disabled={isIncomplete}
        onPress={onNext}
      />
    }
  />
);
