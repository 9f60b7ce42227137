import { z } from 'zod';
import type { MessageId } from '@/i18n/dictionary';
import { createEmailRule, requiredText } from '../formRules';

/** Says a little more than `requiredText`. */
export const requiredField = z.string().min(1, 'forms.error.requiredLong' satisfies MessageId);

/**
 * What a form may ask about a person, with the names that the back end, texts and alerts know. A form takes
 * the rules it needs, in the order in which an alert shall name what is wrong:
 *
 *   const { title, firstNames, surname } = createPersonRules();
 *   const rules = z.object({ title, firstNames, surname, ...createAddressRules() });
 */
export const createPersonRules = (required = requiredText) => ({
  title: required,
  firstNames: required,
  surname: required,
  email: createEmailRule(required),
  contactNumber: required,
});

export const createAddressRules = (required = requiredText) => ({
  addressLine1: required,
  addressLine2: z.string(),
  town: required,
  postCode: required,
});
