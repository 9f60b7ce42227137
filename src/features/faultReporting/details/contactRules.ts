import { z } from 'zod';
import { emailAddress, requiredText } from '@/components/forms/formRules';
import type { MessageId } from '@/i18n/dictionary';
import type { FaultContactDetails } from '../FaultReportForm';

const name = requiredText.min(2, 'forms.error.atLeastTwoCharacters' satisfies MessageId);

export const contactRules = z.object({
  title: requiredText,
  firstName: name,
  surname: name,
  email: emailAddress,
  contactNumber: z.string(),
});

export type ContactValues = z.infer<typeof contactRules>;

export const toContactValues = ({
  title,
  firstName,
  lastName,
  email,
  contactNumber,
}: FaultContactDetails): ContactValues => ({
  title,
  firstName,
  surname: lastName,
  email,
  contactNumber,
});
