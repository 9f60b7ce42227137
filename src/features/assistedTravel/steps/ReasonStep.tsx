import { useState } from 'react';
import { FormStep } from '@/components/forms/FormStep';
import { AssistanceReason } from '@/config/assistedTravel';
import {
  clearMobilityReason,
  clearWheelchairReason,
  isMobilityReason,
  isWheelchairReason,
} from '../conversions';
import type { AccessibilityProfile } from '../profile/AccessibilityProfile';
import { AssistanceReasonForm } from './AssistanceReasonForm';
import type { StepFrame } from './PointsStep';

type Answers = Pick<
  AccessibilityProfile,
  'reasonForAssistance' | 'otherAssistanceType' | 'isWheelchairUser' | 'isMobilityImpaired'
>;

type ReasonStepProps = StepFrame & {
  heading?: string;
  answers: Answers;
  /** What a screen reader says for the button while another question follows. */
  followUpLabel?: string;
  onAnswered: (answers: Required<Answers>) => void;
};

/** Asks why help is needed. */
export const ReasonStep = ({
  answers,
  followUpLabel,
  buttonLabel,
  isEdit,
  onAnswered,
  ...frame
}: ReasonStepProps) => {
  const [reasons, setReasons] = useState(answers.reasonForAssistance ?? []);
  const [otherType, setOtherType] = useState(answers.otherAssistanceType ?? '');
  // A saved profile has the reasons alone.
  const [isWheelchairUser, setIsWheelchairUser] = useState(
    answers.isWheelchairUser ?? reasons.some(isWheelchairReason),
  );
  const [isMobilityImpaired, setIsMobilityImpaired] = useState(
    answers.isMobilityImpaired ?? reasons.some(isMobilityReason),
  );

  const hasFollowUp = isWheelchairUser || isMobilityImpaired;
  const withoutWheelchair = isWheelchairUser ? reasons : clearWheelchairReason(reasons);
  const remaining = isMobilityImpaired ? withoutWheelchair : clearMobilityReason(withoutWheelchair);

  return (
    <FormStep
      {...frame}
      isEdit={isEdit && !hasFollowUp}
      buttonLabel={hasFollowUp ? followUpLabel : buttonLabel}
      isIncomplete={
        (remaining.length === 0 && !hasFollowUp) ||
        (reasons.includes(AssistanceReason.OTHER) && !otherType)
      }
      onNext={() =>
        onAnswered({
          reasonForAssistance: remaining,
          otherAssistanceType: otherType,
          isWheelchairUser,
          isMobilityImpaired,
        })
      }
    >
      <AssistanceReasonForm
        reasons={reasons}
        handleReasonsChange={(isTicked, reason) => {
          const others = reasons.filter((one) => one !== reason);
          setReasons(isTicked ? [...others, reason] : others);
        }}
        isWheelchairUser={isWheelchairUser}
        setIsWheelchairUser={setIsWheelchairUser}
        isMobilityImpaired={isMobilityImpaired}
        setIsMobilityImpaired={setIsMobilityImpaired}
        otherAssistanceType={otherType}
        setOtherAssistanceType={setOtherType}
      />
    </FormStep>
  );
};
