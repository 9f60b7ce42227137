import { z } from 'zod';
import { emailAddress, requiredText } from '@/components/forms/formRules';
import type { MessageId } from '@/i18n/dictionary';
import { newPassword } from '../passwordRules';

const message = (id: MessageId) => id;

const name = requiredText
  .min(2, message('forms.error.atLeastTwoCharacters'))
  .max(24, message('forms.error.max24Characters'));

/** In the order in which an alert names what is wrong. */
export const identityRules = z.object({
  title: requiredText,
  firstName: name,
  surname: name,
  email: emailAddress,
  password: requiredText.pipe(newPassword),
});
