import { useState } from 'react';
import { FormStep } from '@/components/forms/FormStep';
import type { AssistanceReason } from '@/config/assistedTravel';
import { clearWheelchairReason, type WheelchairReason } from '../conversions';
import type { StepFrame } from './PointsStep';
import { WheelchairDetailsForm } from './WheelchairDetailsForm';

type WheelchairStepProps = StepFrame & {
  heading?: string;
  reasons: readonly AssistanceReason[];
  /** Chosen at first. */
  chosen?: WheelchairReason;
  onAnswered: (reasons: AssistanceReason[]) => void;
};

/** Asks how the passenger uses a wheelchair. */
export const WheelchairStep = ({ reasons, chosen, onAnswered, ...frame }: WheelchairStepProps) => {
  const [selected, setSelected] = useState(chosen);
  return (
    <FormStep
      {...frame}
      isIncomplete={!selected}
      onNext={() => selected && onAnswered([...clearWheelchairReason(reasons), selected])}
    >
      <WheelchairDetailsForm label={frame.title} selected={selected} setSelected={setSelected} />
    </FormStep>
  );
};
