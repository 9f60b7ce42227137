import { useFormatMessage } from '@/i18n/useFormatMessage';
import { ReasonStep } from './ReasonStep';
import { type AssistStepProps, useAssistStep } from './useAssistStep';

export const Reason = (props: AssistStepProps) => {
  const formatMessage = useFormatMessage();
  const { profile, answersKey, frame, goOn, goToFollowUp } = useAssistStep(props);
  return (
    <ReasonStep
      key={answersKey}
      {...frame}
      title={formatMessage('reasonScreen.heading')}
      heading={formatMessage('reasonScreen.subheading')}
      answers={profile}
      onAnswered={(answers) => {
        if (answers.isWheelchairUser) {
          goToFollowUp('wheelchair', answers);
        } else if (answers.isMobilityImpaired) {
          goToFollowUp('ramp', answers);
        } else {
          goOn('afterReasons', answers);
        }
      }}
    />
  );
};
