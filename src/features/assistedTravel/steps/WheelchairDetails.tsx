import { useFormatMessage } from '@/i18n/useFormatMessage';
import { isWheelchairReason } from '../conversions';
import { type AssistStepProps, useAssistStep } from './useAssistStep';
import { WheelchairStep } from './WheelchairStep';

export const WheelchairDetails = (props: AssistStepProps) => {
  const formatMessage = useFormatMessage();
  const { profile, answersKey, frame, goOn, goToFollowUp } = useAssistStep(props);
  const { reasonForAssistance = [], isMobilityImpaired = false } = profile;
  return (
    <WheelchairStep
      key={answersKey}
      {...frame}
      isEdit={frame.isEdit && !isMobilityImpaired}
      title={formatMessage('wheelchairDetailsScreen.heading')}
      heading={formatMessage('wheelchairDetailsScreen.subheading')}
      reasons={reasonForAssistance}
      chosen={reasonForAssistance.filter(isWheelchairReason).at(-1)}
      onAnswered={(reasons) => {
        const answers = { reasonForAssistance: reasons };
        if (isMobilityImpaired) {
          goToFollowUp('ramp', answers);
        } else {
          goOn('afterReasons', answers);
        }
      }}
    />
  );
};
