import { useState } from 'react';
import { FormCheckboxInput } from '@/components/forms/FormCheckboxInput';
import { RadioRow } from '@/components/forms/RadioRow';
import { DayOfWeekType, type DaysOfWeek, WEEKDAYS } from '@/config/dates';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { styled } from '@/theme/styled';
import { getDayKind } from '../alertDays';

const { WEEKDAY, SATURDAY, SUNDAY } = DayOfWeekType;

interface AlertDaysProps {
  value: readonly DaysOfWeek[];
  onChange: (days: readonly DaysOfWeek[]) => void;
  /** Whether the days are those of a journey, with or without alerts. */
  isForJourney?: boolean;
}

/** On which days the alert runs: some weekdays, Saturdays or Sundays, as their timetables differ. */
export const AlertDays = ({ value, onChange, isForJourney = false }: AlertDaysProps) => {
  const formatMessage = useFormatMessage();
  const [kind, setKind] = useState<DayOfWeekType | undefined>(
    isForJourney && value.length > 0 ? getDayKind(value[0]) : undefined,
  );

  const chooseWeekdays = () => {
    if (kind !== WEEKDAY) {
      setKind(WEEKDAY);
      onChange([]);
    }
  };
  const chooseDay = (day: typeof SATURDAY | typeof SUNDAY) => () => {
    setKind(day);
    onChange([day]);
  };
  const toggle = (day: DaysOfWeek) => (isTicked: boolean) => {
    const others = value.filter((other) => other !== day);
    onChange(isTicked ? [...others, day] : others);
  };

  return (
    <>
      <RadioRow
        label={formatMessage('createAlert.daysScreen.weekday')}
        isSelected={kind === WEEKDAY}
        onSelect={chooseWeekdays}
      >
        <Weekdays>
          {WEEKDAYS.map((day) => {
            const label = `createAlert.daysScreen.${getWord(day)}` as const;
            return (
              <FormCheckboxInput
                key={day}
                label={formatMessage(label)}
                accessibilityLabel={isForJourney ? undefined : formatMessage(`${label}.sr`)}
                labelSize={16}
                checkboxSize={24}
                value={value.includes(day)}
                onValueChange={toggle(day)}
              />
            );
          })}
        </Weekdays>
      </RadioRow>
      <RadioRow
        label={formatMessage('createAlert.daysScreen.saturday')}
        isSelected={kind === SATURDAY}
        onSelect={chooseDay(SATURDAY)}
      />
      <RadioRow
        label={formatMessage('createAlert.daysScreen.sunday')}
        isSelected={kind === SUNDAY}
        onSelect={chooseDay(SUNDAY)}
      />
    </>
  );
};

const getWord = (day: DaysOfWeek) => day.toLowerCase() as Lowercase<DaysOfWeek>;

const Weekdays = styled.View(({ theme }) => ({
  gap: theme.margins.md,
  paddingLeft: theme.paddings.xl2,
}));
