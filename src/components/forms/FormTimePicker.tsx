import { format } from 'date-fns';
import { type Ref, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { getNowDate, type LondonClockDate } from '@/model/londonTime';
import { styled } from '@/theme/styled';
import { DateTimePicker, type DateTimePickerHandle } from './DateTimePicker';
import { PickedText } from './PickedText';

type FormTimePickerProps = {
  ref?: Ref<DateTimePickerHandle>;
  value?: LondonClockDate | null;
  onConfirm?: (time: LondonClockDate) => void;
  label?: string;
  required?: boolean;
  valueFormat?: string;
  datePickerTitle?: string;
  accessibilityLabel?: string;
  errorMessage?: string;
  handlePickerVisibility?: (isVisible: boolean) => void;
  style?: StyleProp<ViewStyle>;
};

/** A field whose time is picked on a sheet. */
export const FormTimePicker = ({
  ref,
  value,
  onConfirm,
  label,
  required = false,
  valueFormat = 'HH:mm',
  datePickerTitle,
  accessibilityLabel,
  errorMessage,
  handlePickerVisibility,
  style,
}: FormTimePickerProps) => {
  const formatMessage = useFormatMessage();
  const [now, setNow] = useState(getNowDate);
  const spokenTime = value
    ? formatMessage('forms.timepicker.sr.value', { time: format(value, 'p') })
    : formatMessage('forms.timepicker.sr.placeholder');

  return (
    <Block style={style}>
      <DateTimePicker
        ref={ref}
        mode="time"
        title={datePickerTitle}
        value={{ dateToggled: false, selectedDate: value ?? now }}
        onConfirm={(picked) => onConfirm?.(picked.selectedDate)}
        onDateTimePickerOpen={() => {
          setNow(getNowDate());
          handlePickerVisibility?.(true);
        }}
        onDateTimePickerClose={() => handlePickerVisibility?.(false)}
        accessibilityLabel={accessibilityLabel || spokenTime}
      >
        <PickedText
          label={label}
          required={required}
          value={value ? format(value, valueFormat) : ''}
          inputContainerA11yLabel={accessibilityLabel || spokenTime}
          errorMessage={errorMessage}
        />
      </DateTimePicker>
    </Block>
  );
};

const Block = styled.View({ width: '100%' });
