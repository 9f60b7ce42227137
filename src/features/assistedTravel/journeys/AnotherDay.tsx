import { DateTimePicker } from '@/components/forms/DateTimePicker';
import { Card } from '@/components/layout/Card';
import { BoldText, SecondaryText } from '@/components/text/presets';
import { PASSENGER_ASSIST_MAX_WEEKS_AHEAD } from '@/config/assistedTravel';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { addDaysToDate, getNowDate } from '@/model/londonTime';
import { ServiceTime } from '@/model/ServiceTime';

/** Opens a calendar for the days beyond the next week. */
export const AnotherDay = ({ onPick }: { onPick: (date: ServiceTime) => void }) => {
  const formatMessage = useFormatMessage();
  const title = formatMessage('assistedTravel.dateSelection.anotherDay.title');
  const limit = formatMessage('assistedTravel.dateSelection.anotherDay.subtitle', {
    weeks: PASSENGER_ASSIST_MAX_WEEKS_AHEAD,
  });
  const first = addDaysToDate(getNowDate(), 7);
  return (
    <DateTimePicker
      mode="date"
      title={formatMessage('assistedTravel.dateSelection.anotherDay.picker.title')}
      accessibilityLabel={`${title}. ${limit}`}
      value={{ selectedDate: first }}
      minimumDate={first}
      maximumDate={addDaysToDate(getNowDate(), 7 * PASSENGER_ASSIST_MAX_WEEKS_AHEAD)}
      onConfirm={({ selectedDate }) => onPick(ServiceTime.fromDate(selectedDate, true))}
    >
      <Card>
        <BoldText>{title}</BoldText>
        <SecondaryText>{limit}</SecondaryText>
      </Card>
    </DateTimePicker>
  );
};
