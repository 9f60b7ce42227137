import { useState } from 'react';
import { FormChooseBetween } from '@/components/forms/FormChooseBetween';
import { useFormDraft } from '@/components/forms/useFormDraft';
import { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { type PrioritySeatStepProps, prioritySeatFlow } from '../disabilityCardsParameters';
import { getPriorityCardNextRoute } from './getPriorityCardNextRoute';
import type { PrioritySeatApplication } from './PrioritySeatApplication';
import { PrioritySeatStep } from './PrioritySeatStep';

type Condition = NonNullable<PrioritySeatApplication['medicalCondition']>;

export const PrioritySeatMedicalCondition = (props: PrioritySeatStepProps) => {
  const formatMessage = useFormatMessage();
  const { draft, goOn } = useFormDraft(props, prioritySeatFlow);
  const [condition, setCondition] = useState<Condition | ''>(draft?.medicalCondition ?? '');

  const proceed = () => {
    if (condition) {
      const next =
        condition === 'temporary'
          ? Routes.PRIORITY_SEAT_MEDICAL_TEMPORARY
          : getPriorityCardNextRoute(props.route.name, draft?.reasons);
      goOn(next, { medicalCondition: condition });
    }
  };

  return (
    <PrioritySeatStep
      title={formatMessage('prioritySeatCardScreen.medialCondition.heading')}
      progress={3 / 6}
      nextLabel={formatMessage('prioritySeatCardScreen.medialCondition.next')}
      isIncomplete={!condition}
      onNext={proceed}
    >
      <FormChooseBetween
        label={formatMessage('prioritySeatCardScreen.medialCondition.subHeading')}
        options={(['temporary', 'permanent'] as const).map((value) => ({
          value,
          label: formatMessage(`prioritySeatCardScreen.medialCondition.${value}`),
        }))}
        selected={condition}
        setSelected={setCondition}
      />
    </PrioritySeatStep>
  );
};
