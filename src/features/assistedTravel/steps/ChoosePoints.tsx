import { useFormatMessage } from '@/i18n/useFormatMessage';
import { PointsStep } from './PointsStep';
import { type AssistStepProps, useAssistStep } from './useAssistStep';

export const ChoosePoints = (props: AssistStepProps) => {
  const formatMessage = useFormatMessage();
  const { profile, frame, goOn } = useAssistStep(props);
  return (
    <PointsStep
      {...frame}
      title={formatMessage('choosePointsScreen.heading')}
      answers={profile}
      onAnswered={(assistanceLocation, otherAssistanceLocation) =>
        goOn('reason', { assistanceLocation, otherAssistanceLocation })
      }
    />
  );
};
