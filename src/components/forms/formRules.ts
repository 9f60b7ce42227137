import { z } from 'zod';
import type { MessageId } from '@/i18n/dictionary';

/** A rule that is broken names its message. */
const message = (id: MessageId) => id;

export const requiredText = z.string().min(1, message('forms.error.required'));

/**
 * As generous as the mail system itself: nobody may be locked out by an unusual address, or by the blank that
 * a phone's keyboard adds to a word it completes.
 */
export const emailAddress = z
  .string()
  .trim()
  .pipe(requiredText)
  .pipe(z.email({ pattern: z.regexes.rfc5322Email, error: message('forms.error.invalidEmail') }));
