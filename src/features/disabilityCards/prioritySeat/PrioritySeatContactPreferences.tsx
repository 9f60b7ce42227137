import { useState } from 'react';
import { FormChooseBetween } from '@/components/forms/FormChooseBetween';
import { useFormDraft } from '@/components/forms/useFormDraft';
import { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { type PrioritySeatStepProps, prioritySeatFlow } from '../disabilityCardsParameters';
import type { YesOrNo } from './PrioritySeatApplication';
import { PrioritySeatStep } from './PrioritySeatStep';

export const PrioritySeatContactPreferences = (props: PrioritySeatStepProps) => {
  const formatMessage = useFormatMessage();
  const { draft, goOn } = useFormDraft(props, prioritySeatFlow);
  const [forDisabled, setForDisabled] = useState<YesOrNo | ''>(draft?.consentUpdatesDisabled ?? '');
  const [forOther, setForOther] = useState<YesOrNo | ''>(draft?.consentUpdatesOther ?? '');
  const options = (['yes', 'no'] as const).map((value) => ({
    value,
    label: formatMessage(`prioritySeatCardScreen.contactPreferences.${value}`),
  }));

  return (
    <PrioritySeatStep
      title={formatMessage('prioritySeatCardScreen.contactPreferences.heading')}
      progress={5 / 6}
      nextLabel={formatMessage('prioritySeatCardScreen.contactPreferences.next')}
      isIncomplete={!forDisabled || !forOther}
      onNext={() =>
        goOn(Routes.PRIORITY_SEAT_CONFIRMATION, {
          consentUpdatesDisabled: forDisabled || undefined,
          consentUpdatesOther: forOther || undefined,
        })
      }
    >
      <FormChooseBetween
        label={formatMessage('prioritySeatCardScreen.contactPreferences.question.1')}
        options={options}
        selected={forDisabled}
        setSelected={setForDisabled}
      />
      <FormChooseBetween
        label={formatMessage('prioritySeatCardScreen.contactPreferences.question.2')}
        options={options}
        selected={forOther}
        setSelected={setForOther}
      />
    </PrioritySeatStep>
  );
};
