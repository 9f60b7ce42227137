import type { FormatMessage } from '@/i18n/formatMessage';

type Field = {
  accessibilityLabel?: string;
  label?: string;
  required?: boolean;
  value?: string | null;
  isHidden?: boolean;
};

/**
 * What a screen reader says for a text input. It never speaks a hidden text, only whether the field
 * is empty.
 */
export const getInputLabel = (
  formatMessage: FormatMessage,
  { accessibilityLabel, label = '', required, value, isHidden }: Field,
) => {
  const text = value && isHidden ? [] : [value || formatMessage('forms.input.emptyField')];
  if (accessibilityLabel) return [accessibilityLabel, ...text].join(', ');
  return [
    `${formatMessage('forms.input.enter')} ${label}`,
    required ? formatMessage('forms.input.requiredField') : '',
    ...text,
  ].join('; ');
};
