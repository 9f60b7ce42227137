import { useState } from 'react';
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
  // The step draws itself anew each minute, and another date would turn the wheel back.
  const [today, setToday] = useState(getNowDate);
  const first = addDaysToDate(today, 7);
  return (
    <DateTimePicker
      mode="date"
      title={formatMessage('assistedTravel.dateSelection.anotherDay.picker.title')}
      accessibilityLabel={`${title}. ${limit}`}
      value={{ selectedDate: first }}
      minimumDate={first}
      maximumDate={addDaysToDate(today, 7 * PASSENGER_ASSIST_MAX_WEEKS_AHEAD)}
      onDateTimePickerOpen={() => setToday(getNowDate())}
      onConfirm={({ selectedDate }) => onPick(ServiceTime.fromDate(selectedDate, true))}
    >
      <Card>
        <BoldText>{title}</BoldText>
        <SecondaryText>{limit}</SecondaryText>
      </Card>
    </DateTimePicker>
  );
};
