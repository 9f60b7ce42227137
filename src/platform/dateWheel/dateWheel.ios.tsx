import RNDateTimePicker from '@react-native-community/datetimepicker';
import type { ComponentProps } from 'react';
import type { DateWheelProps } from './dateWheel';

type MinuteInterval = ComponentProps<typeof RNDateTimePicker>['minuteInterval'];

export const DateWheel = ({
  mode,
  value,
  onChange,
  minimumDate,
  maximumDate,
  minuteInterval,
  textColor,
  colorScheme,
}: DateWheelProps) => (
  <RNDateTimePicker
    display="spinner"
    mode={mode}
    value={value}
    onValueChange={(_event, date) => onChange(date)}
    minimumDate={minimumDate}
    maximumDate={maximumDate}
    minuteInterval={minuteInterval as MinuteInterval}
    textColor={textColor}
    themeVariant={colorScheme}
  />
);
