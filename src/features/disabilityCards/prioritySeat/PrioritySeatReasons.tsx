import { useState } from 'react';
import { FormCheckboxInput } from '@/components/forms/FormCheckboxInput';
import { useFormDraft } from '@/components/forms/useFormDraft';
import { PrioritySeatCardReasons } from '@/config/disabilityCards';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { type PrioritySeatStepProps, prioritySeatFlow } from '../disabilityCardsParameters';
import { getPriorityCardNextRoute } from './getPriorityCardNextRoute';
import { PrioritySeatStep } from './PrioritySeatStep';
import { reasonTexts } from './reasonTexts';

const reasons = Object.values(PrioritySeatCardReasons);

export const PrioritySeatReasons = (props: PrioritySeatStepProps) => {
  const formatMessage = useFormatMessage();
  const { draft, goOn } = useFormDraft(props, prioritySeatFlow);
  const [ticked, setTicked] = useState(draft?.reasons ?? []);

  return (
    <PrioritySeatStep
      title={formatMessage('prioritySeatCardScreen.reasons.heading')}
      heading={formatMessage('prioritySeatCardScreen.reasons.subheading')}
      progress={2 / 6}
      nextLabel={formatMessage('prioritySeatCardScreen.reasons.next')}
      isIncomplete={ticked.length === 0}
      onNext={() => goOn(getPriorityCardNextRoute(props.route.name, ticked), { reasons: ticked })}
    >
      {reasons.map((reason) => {
        const { label, subLabel } = reasonTexts[reason];
        const others = ticked.filter((one) => one !== reason);
        return (
          <FormCheckboxInput
            key={reason}
            label={formatMessage(label)}
            subLabel={subLabel && formatMessage(subLabel)}
            value={ticked.includes(reason)}
            onValueChange={(isTicked) => setTicked(isTicked ? [...others, reason] : others)}
          />
        );
      })}
    </PrioritySeatStep>
  );
};
