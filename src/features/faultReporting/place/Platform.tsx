import { FormTextInput } from '@/components/forms/FormTextInput';
import { SecondaryText } from '@/components/text/presets';
import { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { FaultFormScreen } from '../FaultFormScreen';
import type { FaultStepProps } from '../reportFaultParameters';
import { useAnswer, useFaultStep } from '../useFaultStep';

export const Platform = (props: FaultStepProps) => {
  const formatMessage = useFormatMessage();
  const { report, isEdit, frame, goOn } = useFaultStep(props);
  const [platformNumber, setPlatformNumber] = useAnswer(report, 'platformNumber');
  const title = formatMessage('faultPlatformScreen.screenTitle');

  return (
    <FaultFormScreen
      {...frame}
      title={title}
      buttonLabel={isEdit ? formatMessage('faultPlatformScreen.saveButton.label.sr') : undefined}
      onNext={() => goOn(Routes.REPORT_FAULT_DESCRIPTION, { platformNumber })}
    >
      <SecondaryText>{formatMessage('faultPlatformScreen.optional')}</SecondaryText>
      <FormTextInput
        accessibilityLabel={title}
        autoCorrect={false}
        maxLength={2}
        value={platformNumber}
        onChangeText={setPlatformNumber}
      />
    </FaultFormScreen>
  );
};
