import { PrioritySeatCardReasons } from '@/config/disabilityCards';
import type { MessageId } from '@/i18n/dictionary';

interface ReasonTexts {
  readonly label: MessageId;
  readonly subLabel?: MessageId;
}

export const reasonTexts: Readonly<Record<PrioritySeatCardReasons, ReasonTexts>> = {
  [PrioritySeatCardReasons.MEDICAL_CONDITION]: {
    label: 'prioritySeatCardScreen.reasons.medical.label',
  },
  [PrioritySeatCardReasons.OVER_AGE]: {
    label: 'prioritySeatCardScreen.reasons.overAge.label',
  },
  [PrioritySeatCardReasons.PREGNANCY]: {
    label: 'prioritySeatCardScreen.reasons.pregnancy.label',
    subLabel: 'prioritySeatCardScreen.reasons.pregnancy.subLabel',
  },
  [PrioritySeatCardReasons.TRAVELLING_WITH_INFANT]: {
    label: 'prioritySeatCardScreen.reasons.infant.label',
    subLabel: 'prioritySeatCardScreen.reasons.infant.subLabel',
  },
};
