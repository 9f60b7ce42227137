import { format } from 'date-fns';
import { FormDatePicker } from '@/components/forms/FormDatePicker';
import { RadioRow } from '@/components/forms/RadioRow';
import { JourneyAlertDuration } from '@/config/journeyAlerts';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { getLondonDateTime } from '@/model/live/railTime';
import { getNowDate } from '@/model/londonTime';

const { HALF_YEAR, SINGLE_JOURNEY, CUSTOM } = JourneyAlertDuration;

const options = [
  [HALF_YEAR, 'createAlert.durationScreen.halfYear'],
  [SINGLE_JOURNEY, 'createAlert.durationScreen.singleJourney'],
  [CUSTOM, 'createAlert.durationScreen.custom'],
] as const;

interface AlertDurationProps {
  duration?: JourneyAlertDuration;
  onDurationChange: (duration: JourneyAlertDuration) => void;
  /** "yyyy-MM-dd" */
  customEndDate?: string;
  onCustomEndDateChange: (date: string) => void;
}

/** How long the alert runs. */
export const AlertDuration = ({
  duration,
  onDurationChange,
  customEndDate,
  onCustomEndDateChange,
}: AlertDurationProps) => {
  const formatMessage = useFormatMessage();
  return options.map(([option, texts]) => (
    <RadioRow
      key={option}
      label={formatMessage(`${texts}.heading`)}
      srLabel={formatMessage(`${texts}.sr`)}
      description={formatMessage(`${texts}.description`)}
      isSelected={duration === option}
      onSelect={() => onDurationChange(option)}
    >
      {option === CUSTOM && (
        <FormDatePicker
          required
          label={formatMessage('createAlert.durationScreen.endDate')}
          value={customEndDate ? getLondonDateTime(`${customEndDate}T00:00:00`) : undefined}
          minimumDate={getNowDate()}
          onConfirm={(date) => onCustomEndDateChange(format(date, 'yyyy-MM-dd'))}
        />
      )}
    </RadioRow>
  ));
};
