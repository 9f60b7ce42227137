import { useState } from 'react';
import { FormChooseBetween } from '@/components/forms/FormChooseBetween';
import { FormStep } from '@/components/forms/FormStep';
import { LoadingIndicator } from '@/components/status/LoadingIndicator';
import { AssistanceReason } from '@/config/assistedTravel';
import { clearMobilityReason, type MobilityReason } from '../conversions';
import type { StepFrame } from './PointsStep';
import { useYesOrNo } from './yesOrNo';

const { MOBILITY_IMPAIRED_NO_RAMP, MOBILITY_IMPAIRED_WITH_RAMP } = AssistanceReason;

type RampStepProps = StepFrame & {
  reasons: readonly AssistanceReason[];
  /** Chosen at first. */
  chosen?: MobilityReason;
  onAnswered: (reasons: AssistanceReason[]) => void;
};

/** Asks whether a ramp is needed. The answer itself goes on. */
export const RampStep = ({ reasons, chosen, isBusy, onAnswered, ...frame }: RampStepProps) => {
  const options = useYesOrNo();
  const [reason, setReason] = useState(chosen);
  return (
    <FormStep {...frame}>
      {isBusy ? (
        <LoadingIndicator />
      ) : (
        <FormChooseBetween
          aria-label={frame.title}
          options={options}
          selected={reason && (reason === MOBILITY_IMPAIRED_WITH_RAMP ? 'yes' : 'no')}
          deselecting={false}
          onOptionPress={(answer) => {
            const next = answer === 'yes' ? MOBILITY_IMPAIRED_WITH_RAMP : MOBILITY_IMPAIRED_NO_RAMP;
            setReason(next);
            onAnswered([...clearMobilityReason(reasons), next]);
          }}
        />
      )}
    </FormStep>
  );
};
