import { z } from 'zod';
import type { PasswordValidation } from '@/components/forms/PasswordInfo';
import { PasswordConstraints } from '@/config/forms';
import type { MessageId } from '@/i18n/dictionary';

const rules = {
  oneDigit: { pattern: /[0-9]/, error: 'forms.error.passwordOneDigit' },
  oneLowercase: { pattern: /[a-z]/, error: 'forms.error.passwordOneLowercase' },
  oneUppercase: { pattern: /[A-Z]/, error: 'forms.error.passwordOneUppercase' },
  minSize: {
    pattern: RegExp(`.{${PasswordConstraints.MIN_CHARACTERS}}`, 's'),
    error: 'forms.error.passwordMinSize',
  },
} as const satisfies Record<keyof PasswordValidation, { pattern: RegExp; error: MessageId }>;

/** For a password that the customer chooses; an empty one breaks every rule. */
export const newPassword = Object.values(rules).reduce(
  (text, { pattern, error }) => text.regex(pattern, error),
  z.string(),
);

export const checkPassword = (password: string): PasswordValidation => ({
  oneDigit: rules.oneDigit.pattern.test(password),
  oneLowercase: rules.oneLowercase.pattern.test(password),
  oneUppercase: rules.oneUppercase.pattern.test(password),
  minSize: rules.minSize.pattern.test(password),
});
