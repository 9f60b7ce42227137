import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { YesOrNo } from '../profile/AccessibilityProfile';

/** An answer that can be taken back. */
export type Answer = YesOrNo | '';

/** For the fields that choose between options. */
export const useYesOrNo = () => {
  const formatMessage = useFormatMessage();
  return [
    { value: 'yes', label: formatMessage('forms.yes') },
    { value: 'no', label: formatMessage('forms.no') },
  ] as const;
};
