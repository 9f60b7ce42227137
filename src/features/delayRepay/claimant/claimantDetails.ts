import { z } from 'zod';
import {
  createAddressRules,
  createPersonRules,
  requiredField,
} from '@/components/forms/person/personRules';
import { Validation } from '@/config/forms';
import type { MessageId } from '@/i18n/dictionary';

const { firstNames, title, surname, email } = createPersonRules(requiredField);
const numberLength = 'forms.error.phoneNumberFormat' satisfies MessageId;

/** In the order in which an alert names what is wrong. */
export const claimantRules = z.object({
  firstNames,
  title,
  surname,
  email,
  contactNumber: requiredField.min(9, numberLength).max(20, numberLength),
  photocardNumber: z
    .string()
    .trim()
    .refine((number) => !number || Validation.photoCardNumber.test(number), {
      error: 'forms.error.photocard_numbers_or_letters' satisfies MessageId,
    }),
  ...createAddressRules(requiredField),
});

/** Who claims, as typed by a customer who is not signed in. */
export type ClaimantDetails = Readonly<z.infer<typeof claimantRules>>;

export const noDetails: ClaimantDetails = {
  firstNames: '',
  title: '',
  surname: '',
  email: '',
  contactNumber: '',
  photocardNumber: '',
  addressLine1: '',
  addressLine2: '',
  town: '',
  postCode: '',
};
