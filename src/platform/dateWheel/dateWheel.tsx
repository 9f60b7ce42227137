import { getCalendars } from 'expo-localization';
import { StyleSheet, View } from 'react-native';
import { DateWheelColumn } from './dateWheelColumn';
import {
  type DateWheelLimits,
  type DateWheelMode,
  type DateWheelPart,
  toColumns,
} from './dateWheelColumns';

export type DateWheelProps = DateWheelLimits & {
  mode: DateWheelMode;
  value: Date;
  onChange: (date: Date) => void;
  textColor: string;
  /** The text colour of rows that are not selected. */
  secondaryTextColor: string;
  /** The background colour of the selected row. */
  selectionColor: string;
  colorScheme: 'light' | 'dark';
  /** The accessibility labels of the columns. */
  names: Record<DateWheelPart, string>;
};

/** The locale's default, as browsers do not tell the device's setting. */
const isLocale12Hours = () =>
  new Intl.DateTimeFormat(undefined, { hour: 'numeric' }).resolvedOptions().hour12;

/**
 * A wheel for date and time. Android only has wheels in its own dialogs, and date fields in
 * browsers ignore limits and minute steps, so both use this one.
 */
export const DateWheel = ({
  mode,
  value,
  onChange,
  names,
  minimumDate,
  maximumDate,
  minuteInterval,
  ...colors
}: DateWheelProps) => {
  const has24Hours = getCalendars()[0]?.uses24hourClock ?? !isLocale12Hours();
  const limits = { minimumDate, maximumDate, minuteInterval };
  return (
    <View style={styles.wheel}>
      {toColumns(mode, value, limits, has24Hours).map(({ part, labels, dates, selected }) => (
        <DateWheelColumn
          key={part}
          name={names[part]}
          labels={labels}
          selected={selected}
          onSelect={(index) => {
            const date = dates[index];
            if (date) onChange(date);
          }}
          isWide={mode === 'datetime' ? part === 'day' : part === 'month'}
          {...colors}
        />
      ))}
    </View>
  );
};

const styles = StyleSheet.create({ wheel: { flexDirection: 'row', justifyContent: 'center' } });
