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
  /** Of what is not chosen. */
  secondaryTextColor: string;
  /** Behind the chosen row. */
  selectionColor: string;
  colorScheme: 'light' | 'dark';
  /** What a screen reader calls the columns. */
  names: Record<DateWheelPart, string>;
};

/** What the locale has, where the device's own setting is not known. */
const isLocale12Hours = () =>
  new Intl.DateTimeFormat(undefined, { hour: 'numeric' }).resolvedOptions().hour12;

/**
 * A date and time to turn. Browsers' own date fields hold to neither limits nor minute steps, and
 * Android has its wheels in dialogs of their own, so both get this one.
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
