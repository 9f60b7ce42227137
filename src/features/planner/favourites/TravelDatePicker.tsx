import { type Ref, useState } from 'react';
import { DateTimePicker, type DateTimePickerHandle } from '@/components/forms/DateTimePicker';
import { getNowDate } from '@/model/londonTime';
import type { DateChoice } from '../plannerChoices';
import { WEEKS_AHEAD } from '../tabs/journeyTimes';

type TravelDatePickerProps = {
  ref: Ref<DateTimePickerHandle>;
  title?: string;
  onConfirm: (date: DateChoice) => void;
};

/** Asks for the travel date of a ticket bought again. It opens through its `ref`. */
export const TravelDatePicker = ({ ref, title, onConfirm }: TravelDatePickerProps) => {
  const [selectedDate, setSelectedDate] = useState(getNowDate);
  return (
    <DateTimePicker
      ref={ref}
      mode="date"
      title={title}
      value={{ selectedDate }}
      minimumDate={selectedDate}
      maximumWeeks={WEEKS_AHEAD}
      onDateTimePickerOpen={() => setSelectedDate(getNowDate())}
      onConfirm={(chosen) =>
        onConfirm({ selectedDate: chosen.selectedDate, isArriveBy: chosen.dateToggled })
      }
    />
  );
};
