import { TransparentButton } from '@/components/buttons/TransparentButton';
import { FormTextInput } from '@/components/forms/FormTextInput';
import { BodyText, SecondaryText } from '@/components/text/presets';
import { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { FaultFormScreen } from '../FaultFormScreen';
import type { FaultStepProps } from '../reportFaultParameters';
import { useAnswer, useFaultStep } from '../useFaultStep';

const isNumber = (text: string) =>
  text.trim() !== '' && !Number.isNaN(Number(text.replace(/\s/g, '')));

/** Asks in which coach the fault is, so that staff find it. */
export const Coach = (props: FaultStepProps) => {
  const formatMessage = useFormatMessage();
  const { report, isEdit, frame, backToReview, goOn } = useFaultStep(props);
  const [coachNumber, setCoachNumber] = useAnswer(report, 'coachNumber');

  return (
    <FaultFormScreen
      {...frame}
      title={formatMessage('faultCoachScreen.screenTitle')}
      buttonLabel={isEdit ? formatMessage('faultCoachScreen.saveButton.label.sr') : undefined}
      onGoBack={backToReview}
      onNext={() => goOn(Routes.REPORT_FAULT_DESCRIPTION, { coachNumber })}
    >
      <SecondaryText>{formatMessage('faultCoachScreen.optional')}</SecondaryText>
      <BodyText>{formatMessage('faultCoachScreen.instruction')}</BodyText>
      <FormTextInput
        label={formatMessage('faultCoachScreen.input.label')}
        keyboardType="numeric"
        autoCorrect={false}
        maxLength={5}
        value={coachNumber}
        onChangeText={(text) => {
          if (!text || isNumber(text)) {
            setCoachNumber(text);
          }
        }}
      />
      <TransparentButton
        accessibilityLabel={formatMessage('faultCoachScreen.helpButton.label.sr')}
        onPress={() => props.navigation.navigate(Routes.REPORT_FAULT_COACH_HELP)}
      >
        {formatMessage('faultCoachScreen.helpButton.label')}
      </TransparentButton>
    </FaultFormScreen>
  );
};
