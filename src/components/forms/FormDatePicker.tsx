import { format, isSameDay } from 'date-fns';
import { type Ref, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { MessageId } from '@/i18n/dictionary';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { getNowDate, type LondonClockDate } from '@/model/londonTime';
import { styled } from '@/theme/styled';
import { DateTimePicker, type DateTimePickerHandle } from './DateTimePicker';
import { PickedText } from './PickedText';

export type FormDatePickerProps = {
  ref?: Ref<DateTimePickerHandle>;
  value?: LondonClockDate | null;
  onConfirm?: (date: LondonClockDate) => void;
  label?: string;
  required?: boolean;
  valueFormat?: string;
  placeholder?: string;
  minimumDate?: LondonClockDate;
  maximumDate?: LondonClockDate;
  errorMessage?: string;
  disabled?: boolean;
  onChangeText?: (text: string) => void;
  style?: StyleProp<ViewStyle>;
  /** Speaks the date in full where the picker would name the time as well. */
  shouldUseCustomAccessibilityLabel?: boolean;
  emptyAccessibilityTextKey?: MessageId;
  accessibilityValue?: MessageId;
};

/** A field whose date is picked on a sheet. */
export const FormDatePicker = ({
  ref,
  value,
  onConfirm,
  label = '',
  required = false,
  valueFormat = 'dd/MM/yyyy',
  placeholder = '',
  minimumDate,
  maximumDate,
  errorMessage,
  disabled = false,
  onChangeText,
  style,
  shouldUseCustomAccessibilityLabel = false,
  emptyAccessibilityTextKey = 'dateTimePicker.sr.defaultHeaderEmpty',
  accessibilityValue = 'dateTimePicker.sr.defaultHeader',
}: FormDatePickerProps) => {
  const formatMessage = useFormatMessage();
  const [today, setToday] = useState(getNowDate);
  const keepToday = () => {
    const now = getNowDate();
    // A change moves the wheel, which otherwise stands where the customer has left it.
    if (!isSameDay(now, today)) setToday(now);
  };
  const spokenDate = value
    ? formatMessage('forms.datepicker.sr.value', { date: format(value, 'do MMMM yyyy') })
    : formatMessage('forms.datepicker.sr.placeholder', { fieldLabel: label, required });

  return (
    <Block style={style}>
      <DateTimePicker
        ref={ref}
        mode="date"
        title={formatMessage('forms.datepicker.header')}
        value={{ dateToggled: false, selectedDate: value ?? today }}
        onDateTimePickerOpen={keepToday}
        onConfirm={(picked) => onConfirm?.(picked.selectedDate)}
        minimumDate={minimumDate}
        maximumDate={maximumDate}
        disabled={disabled}
        accessibilityLabel={value && shouldUseCustomAccessibilityLabel ? spokenDate : undefined}
        accessibilityLabelKey={value ? accessibilityValue : emptyAccessibilityTextKey}
      >
        <PickedText
          label={label}
          required={required}
          value={value ? format(value, valueFormat) : placeholder}
          errorMessage={errorMessage}
          disabled={disabled}
          onChangeText={onChangeText}
          inputContainerA11yLabel={spokenDate}
        />
      </DateTimePicker>
    </Block>
  );
};

const Block = styled.View({ width: '100%' });
