import { useFormatMessage } from '@/i18n/useFormatMessage';
import { useAccessibilityProfile } from '../profile/useAccessibilityProfile';
import { ContactStep } from './ContactStep';
import { type AssistStepProps, useAssistStep } from './useAssistStep';

const toAnswer = (isYes: boolean) => (isYes ? 'yes' : 'no');

export const ContactPreferences = (props: AssistStepProps) => {
  const formatMessage = useFormatMessage();
  const { profile: saved } = useAccessibilityProfile();
  const { profile, answersKey, isReviewed, isForProfile, frame, goOn } = useAssistStep(props);
  const { isEdit } = frame;
  const isAnswered = isEdit || isReviewed;
  const hasReminder = (isAnswered ? profile : (saved ?? profile)).pushNotify === true;

  return (
    <ContactStep
      key={answersKey}
      {...frame}
      title={formatMessage('contactPreferencesScreen.screenTitle')}
      answers={{
        participateSurvey: isAnswered ? profile.participateSurvey : undefined,
        participateImprovementSurvey:
          saved && !isAnswered && !isForProfile
            ? toAnswer(saved.participateImprovementSurvey === 'yes')
            : profile.participateImprovementSurvey,
        remindLater: hasReminder || isAnswered || saved ? toAnswer(hasReminder) : undefined,
      }}
      reminder={isEdit ? 'optional' : 'required'}
      onAnswered={({ remindLater, ...answers }) =>
        // Only who certainly has no profile is offered one.
        goOn(saved === null ? 'afterContact' : 'review', {
          ...answers,
          pushNotify: remindLater === 'yes',
        })
      }
    />
  );
};
