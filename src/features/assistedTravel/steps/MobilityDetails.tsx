import { useFormatMessage } from '@/i18n/useFormatMessage';
import { isMobilityReason } from '../conversions';
import { RampStep } from './RampStep';
import { type AssistStepProps, useAssistStep } from './useAssistStep';

export const MobilityDetails = (props: AssistStepProps) => {
  const formatMessage = useFormatMessage();
  const { profile, answersKey, frame, goOn } = useAssistStep(props);
  const { reasonForAssistance = [] } = profile;
  return (
    <RampStep
      key={answersKey}
      {...frame}
      title={formatMessage('mobilityDetailsScreen.heading')}
      reasons={reasonForAssistance}
      chosen={reasonForAssistance.filter(isMobilityReason).at(-1)}
      onAnswered={(reasons) => goOn('afterReasons', { reasonForAssistance: reasons })}
    />
  );
};
