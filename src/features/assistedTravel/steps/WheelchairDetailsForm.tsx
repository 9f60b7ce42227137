import { RadioRow } from '@/components/forms/RadioRow';
import { AssistanceReason } from '@/config/assistedTravel';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { styled } from '@/theme/styled';
import type { WheelchairReason } from '../conversions';

const choices = [
  [AssistanceReason.OWN_WHEELCHAIR_USER, 'wheelchairDetailsForm.ownWheelchairUser'],
  [AssistanceReason.STATION_WHEELCHAIR_USER, 'wheelchairDetailsForm.stationWheelchairUser'],
  [AssistanceReason.PERMANENT_WHEELCHAIR_USER, 'wheelchairDetailsForm.permanentWheelchairUser'],
] as const;

interface WheelchairDetailsFormProps {
  /** The question, for screen readers. */
  label: string;
  selected?: WheelchairReason;
  setSelected: (reason: WheelchairReason) => void;
}

export const WheelchairDetailsForm = ({
  label,
  selected,
  setSelected,
}: WheelchairDetailsFormProps) => {
  const formatMessage = useFormatMessage();
  return (
    <Choices role="radiogroup" aria-label={label}>
      {choices.map(([reason, text]) => (
        <RadioRow
          key={reason}
          label={formatMessage(text)}
          srLabel={formatMessage(`${text}.sr`)}
          isSelected={reason === selected}
          onSelect={() => setSelected(reason)}
        />
      ))}
    </Choices>
  );
};

const Choices = styled.View(({ theme }) => ({ gap: theme.margins.md }));
