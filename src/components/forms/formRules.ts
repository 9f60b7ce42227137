import { z } from 'zod';
import type { MessageId } from '@/i18n/dictionary';

/** Makes the compiler check that the text is a message id. */
const message = (id: MessageId) => id;

export const requiredText = z.string().min(1, message('forms.error.required'));

/**
 * Accepts everything that mail systems accept: nobody may be locked out by an unusual address, or
 * by the space that a phone's keyboard adds after a completed word.
 */
export const createEmailRule = (required = requiredText) =>
  z
    .string()
    .trim()
    .pipe(required)
    .pipe(z.email({ pattern: z.regexes.rfc5322Email, error: message('forms.error.invalidEmail') }));

export const emailAddress = createEmailRule();
