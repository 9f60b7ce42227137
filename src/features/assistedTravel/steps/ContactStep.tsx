import { useRef, useState } from 'react';
import type { ScrollView } from 'react-native';
import { FormStep } from '@/components/forms/FormStep';
import type { YesOrNo } from '../profile/AccessibilityProfile';
import { ContactPreferencesForm } from './ContactPreferencesForm';
import type { StepFrame } from './PointsStep';
import type { Answer } from './yesOrNo';

export interface ContactAnswers {
  readonly participateSurvey: YesOrNo;
  readonly participateImprovementSurvey: YesOrNo;
  readonly remindLater: Answer;
}

type ContactStepProps = StepFrame & {
  answers: { readonly [Question in keyof ContactAnswers]?: Answer };
  /** Whether the customer is asked about reminders, and has to answer. */
  reminder?: 'required' | 'optional' | 'none';
  onAnswered: (answers: ContactAnswers) => void;
};

/** Asks how the passenger may be contacted. */
export const ContactStep = ({
  answers,
  reminder = 'required',
  onAnswered,
  ...frame
}: ContactStepProps) => {
  const scrollView = useRef<ScrollView>(null);
  const [remindLater, setRemindLater] = useState(answers.remindLater ?? '');
  const [participateImprovementSurvey, setParticipateImprovementSurvey] = useState(
    answers.participateImprovementSurvey,
  );
  const [participateSurvey, setParticipateSurvey] = useState(answers.participateSurvey);

  return (
    <FormStep
      {...frame}
      scrollRef={scrollView}
      isIncomplete={
        !participateSurvey ||
        !participateImprovementSurvey ||
        (reminder === 'required' && !remindLater)
      }
      onNext={() =>
        participateSurvey &&
        participateImprovementSurvey &&
        onAnswered({ participateSurvey, participateImprovementSurvey, remindLater })
      }
    >
      <ContactPreferencesForm
        remindLater={remindLater}
        setRemindLater={reminder === 'none' ? undefined : setRemindLater}
        participateImprovementSurvey={participateImprovementSurvey}
        setParticipateImprovementSurvey={setParticipateImprovementSurvey}
        participateSurvey={participateSurvey}
        setParticipateSurvey={setParticipateSurvey}
        scrollViewRef={reminder === 'none' ? undefined : scrollView}
      />
    </FormStep>
  );
};
