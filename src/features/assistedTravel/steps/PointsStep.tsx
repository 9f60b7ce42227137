import { useState } from 'react';
import { FormStep, type FormStepProps } from '@/components/forms/FormStep';
import { AssistanceLocation } from '@/config/assistedTravel';
import type { AccessibilityProfile } from '../profile/AccessibilityProfile';
import { AssistanceLocationForm } from './AssistanceLocationForm';

/** What a question gets from the form in which it stands. */
export type StepFrame = Pick<
  FormStepProps,
  'progress' | 'onClose' | 'isEdit' | 'isBusy' | 'isIncomplete' | 'buttonLabel'
> & { title: string };

type PointsStepProps = StepFrame & {
  answers?: Pick<AccessibilityProfile, 'assistanceLocation' | 'otherAssistanceLocation'>;
  onAnswered: (location: AssistanceLocation, otherLocation: string) => void;
};

/** Asks where help is needed. */
export const PointsStep = ({ answers = {}, onAnswered, ...frame }: PointsStepProps) => {
  const [location, setLocation] = useState(answers.assistanceLocation);
  const [otherLocation, setOtherLocation] = useState(answers.otherAssistanceLocation ?? '');
  return (
    <FormStep
      isIncomplete={!location || (location === AssistanceLocation.OTHER && !otherLocation)}
      {...frame}
      onNext={() => location && onAnswered(location, otherLocation)}
    >
      <AssistanceLocationForm
        label={frame.title}
        assistanceLocation={location}
        setAssistanceLocation={setLocation}
        otherAssistanceLocation={otherLocation}
        setOtherAssistanceLocation={setOtherLocation}
      />
    </FormStep>
  );
};
