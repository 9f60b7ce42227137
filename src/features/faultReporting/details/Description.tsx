import { FormTextInput } from '@/components/forms/FormTextInput';
import { SecondaryText } from '@/components/text/presets';
import { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { FaultFormScreen } from '../FaultFormScreen';
import type { FaultStepProps } from '../reportFaultParameters';
import { useAnswer, useFaultStep } from '../useFaultStep';

const [min, max] = [20, 8000];

/** Asks what is wrong. */
export const Description = (props: FaultStepProps) => {
  const formatMessage = useFormatMessage();
  const { report, isEdit, frame, backToReview, goOn } = useFaultStep(props);
  const [faultDescription, setDescription] = useAnswer(report, 'faultDescription');
  const { length } = faultDescription;
  const isIncomplete = length < min || length > max;
  const title = formatMessage('faultDescriptionScreen.screenTitle');

  const getButtonLabel = () => {
    if (isEdit) {
      return formatMessage('faultDescriptionScreen.saveButton.label.sr');
    }
    return isIncomplete
      ? formatMessage('faultDescriptionScreen.nextButton.label.disabled.sr', { min })
      : undefined;
  };

  return (
    <FaultFormScreen
      {...frame}
      title={title}
      isIncomplete={isIncomplete}
      buttonLabel={getButtonLabel()}
      onGoBack={backToReview}
      onNext={() => goOn(Routes.REPORT_FAULT_PHOTO, { faultDescription })}
    >
      <FormTextInput
        accessibilityLabel={title}
        placeholder={formatMessage('faultDescriptionScreen.input.placeholder')}
        multiline
        numberOfLines={10}
        textAlignVertical="top"
        autoCorrect={false}
        style={{ height: 200 }}
        value={faultDescription}
        onChangeText={setDescription}
      />
      {length > 0 && length < min && (
        <SecondaryText>
          {formatMessage('faultDescriptionScreen.info.length', { min })}
        </SecondaryText>
      )}
    </FaultFormScreen>
  );
};
