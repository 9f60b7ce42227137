import { useState } from 'react';
import { FormDatePicker } from '@/components/forms/FormDatePicker';
import { useFormDraft } from '@/components/forms/useFormDraft';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { addMonthsToDate, getNowDate, type LondonClockDate } from '@/model/londonTime';
import { type PrioritySeatStepProps, prioritySeatFlow } from '../disabilityCardsParameters';
import { getPriorityCardNextRoute } from './getPriorityCardNextRoute';
import { PrioritySeatStep } from './PrioritySeatStep';

interface DateStepProps {
  /** The part of the question's message ids. */
  texts: 'medicalTemporary' | 'overAge' | 'pregnancy' | 'infant';
  field: 'dateOfRecovery' | 'birthDate' | 'dueDate' | 'infantBirthDate';
  heading?: string;
  minimumDate?: LondonClockDate;
  maximumDate?: LondonClockDate;
}

/** Asks for the date that belongs to a reason. */
const DateStep = ({
  texts,
  field,
  heading,
  minimumDate,
  maximumDate,
  ...props
}: PrioritySeatStepProps & DateStepProps) => {
  const formatMessage = useFormatMessage();
  const { draft, goOn } = useFormDraft(props, prioritySeatFlow);
  const [date, setDate] = useState(draft?.[field]);
  return (
    <PrioritySeatStep
      title={formatMessage(`prioritySeatCardScreen.${texts}.heading`)}
      heading={heading}
      progress={3 / 6}
      nextLabel={formatMessage(`prioritySeatCardScreen.${texts}.next`)}
      isIncomplete={!date}
      onNext={() =>
        goOn(getPriorityCardNextRoute(props.route.name, draft?.reasons), { [field]: date })
      }
    >
      <FormDatePicker
        label={formatMessage(`prioritySeatCardScreen.${texts}.label`)}
        required
        value={date}
        onConfirm={setDate}
        minimumDate={minimumDate}
        maximumDate={maximumDate}
      />
    </PrioritySeatStep>
  );
};

const inYears = (years: number) => addMonthsToDate(getNowDate(), years * 12);

export const PrioritySeatMedicalTemporary = (props: PrioritySeatStepProps) => (
  <DateStep
    {...props}
    texts="medicalTemporary"
    field="dateOfRecovery"
    heading={useFormatMessage()('prioritySeatCardScreen.medicalTemporary.subHeading')}
    minimumDate={getNowDate()}
  />
);

export const PrioritySeatOverAge = (props: PrioritySeatStepProps) => (
  <DateStep {...props} texts="overAge" field="birthDate" maximumDate={inYears(-65)} />
);

export const PrioritySeatPregnancy = (props: PrioritySeatStepProps) => (
  <DateStep
    {...props}
    texts="pregnancy"
    field="dueDate"
    minimumDate={getNowDate()}
    maximumDate={addMonthsToDate(getNowDate(), 9)}
  />
);

export const PrioritySeatCardTravellingWithInfant = (props: PrioritySeatStepProps) => (
  <DateStep
    {...props}
    texts="infant"
    field="infantBirthDate"
    minimumDate={inYears(-3)}
    maximumDate={getNowDate()}
  />
);
