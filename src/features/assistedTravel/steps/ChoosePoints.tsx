import { useFormatMessage } from '@/i18n/useFormatMessage';
import { PointsStep } from './PointsStep';
import { type AssistStepProps, useAssistStep } from './useAssistStep';

export const ChoosePoints = (props: AssistStepProps) => {
  const formatMessage = useFormatMessage();
  const { profile, answersKey, frame, goOn } = useAssistStep(props);
  return (
    <PointsStep
      key={answersKey}
      {...frame}
      title={formatMessage('choosePointsScreen.heading')}
      answers={profile}
      onAnswered={(assistanceLocation, otherAssistanceLocation) =>
        goOn('reason', { assistanceLocation, otherAssistanceLocation })
      }
    />
  );
};
