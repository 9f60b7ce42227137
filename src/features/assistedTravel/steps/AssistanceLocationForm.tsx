import { FormTextInput } from '@/components/forms/FormTextInput';
import { RadioRow } from '@/components/forms/RadioRow';
import { AssistanceLocation } from '@/config/assistedTravel';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { styled } from '@/theme/styled';

const choices = [
  [AssistanceLocation.ALL_POINTS, 'assistanceLocationForm.allPoints'],
  [AssistanceLocation.ARRIVAL_STATION, 'assistanceLocationForm.arrivalStation'],
  [AssistanceLocation.DEPARTURE_STATION, 'assistanceLocationForm.departureStation'],
  [AssistanceLocation.OTHER, 'assistanceLocationForm.other.checkbox'],
] as const;

interface AssistanceLocationFormProps {
  /** The question, for screen readers. */
  label: string;
  assistanceLocation?: AssistanceLocation;
  setAssistanceLocation: (location: AssistanceLocation) => void;
  otherAssistanceLocation: string;
  setOtherAssistanceLocation: (text: string) => void;
}

/** Where help is needed: at one of the usual places, or in the passenger's own words. */
export const AssistanceLocationForm = ({
  label,
  assistanceLocation,
  setAssistanceLocation,
  otherAssistanceLocation,
  setOtherAssistanceLocation,
}: AssistanceLocationFormProps) => {
  const formatMessage = useFormatMessage();
  return (
    <>
      <Choices role="radiogroup" aria-label={label}>
        {choices.map(([location, text]) => (
          <RadioRow
            key={location}
            label={formatMessage(text)}
            srLabel={formatMessage(`${text}.sr`)}
            isSelected={location === assistanceLocation}
            onSelect={() => setAssistanceLocation(location)}
          />
        ))}
      </Choices>
      {assistanceLocation === AssistanceLocation.OTHER && (
        <FormTextInput
          placeholder={formatMessage('assistanceLocationForm.other.textfield.placeholder')}
          accessibilityLabel={formatMessage('assistanceLocationForm.other.textfield.sr')}
          value={otherAssistanceLocation}
          onChangeText={setOtherAssistanceLocation}
        />
      )}
    </>
  );
};

const Choices = styled.View(({ theme }) => ({ gap: theme.margins.md }));
