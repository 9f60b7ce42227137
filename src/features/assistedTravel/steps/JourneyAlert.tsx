import { useFormatMessage } from '@/i18n/useFormatMessage';
import { useAccessibilityProfile } from '../profile/useAccessibilityProfile';
import { ContactStep } from './ContactStep';
import { type AssistStepProps, useAssistStep } from './useAssistStep';

/** The questions about contact without the one about reminders. */
export const JourneyAlert = (props: AssistStepProps) => {
  const formatMessage = useFormatMessage();
  const { profile: saved } = useAccessibilityProfile();
  const { profile, isForProfile, frame, goOn } = useAssistStep(props);
  const { isEdit } = frame;
  const { participateImprovementSurvey } = saved && !isEdit && !isForProfile ? saved : profile;

  return (
    <ContactStep
      {...frame}
      title={formatMessage('passengerAssist.journeyAlertScreen.screenTitle')}
      answers={{
        participateSurvey: isEdit ? profile.participateSurvey : undefined,
        participateImprovementSurvey,
      }}
      reminder="none"
      onAnswered={({ remindLater, ...answers }) =>
        goOn(saved === null ? 'afterContact' : 'review', answers)
      }
    />
  );
};
