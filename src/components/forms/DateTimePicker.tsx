import { addWeeks, format } from 'date-fns';
import { type ReactNode, type Ref, useImperativeHandle, useState } from 'react';
import { Pressable } from 'react-native';
import { useAccessibilityFocus } from '@/components/accessibility/useAccessibilityFocus';
import type { MessageId } from '@/i18n/dictionary';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { getNowDate, type LondonClockDate } from '@/model/londonTime';
import type { DateWheelProps } from '@/platform/dateWheel/dateWheel';
import { type DateWheelLimits, fitDate } from '@/platform/dateWheel/dateWheelColumns';
import { DateTimePickerSheet } from './DateTimePickerSheet';

export type DateTimePickerValue = {
  /** Whether the journey is to arrive by the time; else it departs after it. */
  dateToggled?: boolean;
  selectedDate?: LondonClockDate;
};

export type DateTimePickerHandle = {
  open: () => void;
  /** Moves the focus to what opens the picker. */
  focus: () => void;
};

type WheelProps = Omit<DateWheelProps, 'value' | 'onChange' | keyof DateWheelLimits> &
  DateWheelLimits<LondonClockDate>;

type DateTimePickerProps = Partial<WheelProps> & {
  ref?: Ref<DateTimePickerHandle>;
  value: DateTimePickerValue;
  onConfirm: (value: { dateToggled: boolean; selectedDate: LondonClockDate }) => void;
  /** What is pressed to open the picker; without it only the reference opens it. */
  children?: ReactNode;
  title?: string;
  /** How far ahead the wheel goes without a `maximumDate`. */
  maximumWeeks?: number;
  showDatesToggle?: boolean;
  isDepartNowPresent?: boolean;
  onOpenReturn?: () => void;
  onDateTimePickerOpen?: () => void;
  onDateTimePickerClose?: () => void;
  disabled?: boolean;
  accessibilityLabel?: string;
  accessibilityLabelKey?: MessageId;
};

const WEEKS_AHEAD = 52;

/** Asks for a date, a time or both, on a sheet with a wheel. */
export const DateTimePicker = ({
  ref,
  value,
  onConfirm,
  children,
  mode = 'datetime',
  title,
  minimumDate,
  maximumDate,
  minuteInterval,
  maximumWeeks,
  showDatesToggle = false,
  isDepartNowPresent = false,
  onOpenReturn,
  onDateTimePickerOpen,
  onDateTimePickerClose,
  disabled = false,
  accessibilityLabel,
  accessibilityLabelKey = 'dateTimePicker.sr.defaultHeader',
  ...wheelProps
}: DateTimePickerProps) => {
  const formatMessage = useFormatMessage();
  const trigger = useAccessibilityFocus();
  const [isVisible, setIsVisible] = useState(false);
  const [isToggled, setIsToggled] = useState(value.dateToggled ?? false);

  const { selectedDate } = value;
  const [wheel, setWheel] = useState({ callersTime: selectedDate?.getTime(), date: selectedDate });
  // What the customer turned to holds until the caller's date changes.
  if (!Object.is(wheel.callersTime, selectedDate?.getTime())) {
    setWheel({ callersTime: selectedDate?.getTime(), date: selectedDate });
  }

  const limits = {
    minimumDate,
    maximumDate: maximumDate ?? addWeeks(getNowDate(), maximumWeeks || WEEKS_AHEAD),
    minuteInterval,
  };
  const shownDate = fitDate(wheel.date ?? getNowDate(), limits);

  const open = () => {
    onDateTimePickerOpen?.();
    setIsVisible(true);
  };
  const hide = () => {
    setIsVisible(false);
    trigger.setFocus();
  };
  const confirm = (date: LondonClockDate) => {
    onDateTimePickerClose?.();
    onConfirm({ dateToggled: isToggled, selectedDate: date });
    hide();
  };
  const cancel = () => {
    onDateTimePickerClose?.();
    setIsToggled(value.dateToggled ?? false);
    hide();
  };
  const openReturn = () => {
    onOpenReturn?.();
    hide();
  };

  useImperativeHandle(ref, () => ({ open, focus: () => trigger.ref.current?.focus() }));

  return (
    <>
      {children ? (
        <Pressable
          ref={trigger.ref}
          accessible
          role="link"
          aria-label={
            accessibilityLabel ||
            formatMessage(accessibilityLabelKey, {
              hasSelectedDate: Boolean(selectedDate),
              selectedDate: selectedDate && format(selectedDate, 'eee dd MMM, HH:mm'),
            })
          }
          disabled={disabled}
          onPress={open}
          style={({ pressed }) => ({ opacity: pressed ? 0.7 : 1 })}
        >
          {children}
        </Pressable>
      ) : null}
      <DateTimePickerSheet
        isVisible={isVisible}
        title={title ?? formatMessage('dateTimePicker.defaultHeader')}
        isToggled={isToggled}
        onToggle={showDatesToggle ? setIsToggled : undefined}
        onConfirm={() => confirm(shownDate)}
        onDepartNow={isDepartNowPresent ? () => confirm(getNowDate()) : undefined}
        onOpenReturn={onOpenReturn && openReturn}
        onCancel={cancel}
        wheel={{
          mode,
          value: shownDate,
          onChange: (date) => setWheel({ ...wheel, date: date as LondonClockDate }),
          ...limits,
          ...wheelProps,
        }}
      />
    </>
  );
};
