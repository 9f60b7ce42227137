import { z } from 'zod';
import { requiredText } from '@/components/forms/formRules';
import { Validation } from '@/config/forms';
import type { MessageId } from '@/i18n/dictionary';
import type { LondonClockDate } from '@/model/londonTime';

const message = (id: MessageId) => id;

const required = message('forms.error.required');

/** The values stand in the order in which an alert names those that are wrong. */
export const photocardRules = z
  .object({
    title: requiredText,
    firstNames: requiredText,
    surname: requiredText,
    /** Missing for mobile tickets, whose number the app knows. */
    photocardNumber: z.string().min(3, message('forms.error.atLeastThreeCharacters')).optional(),
    isOver16: z.boolean(),
    birthdate: z.custom<LondonClockDate>((date) => date instanceof Date).nullable(),
    addressLine1: requiredText,
    addressLine2: z.string(),
    addressLine3: z.string(),
    town: requiredText.min(2, message('forms.error.atLeastTwoCharacters')),
    county: z.string(),
    postCode: z
      .string()
      .trim()
      .regex(Validation.postcode, message('forms.error.required.postcode')),
    savePhotocard: z.boolean().optional(),
    nickName: z.string().optional(),
  })
  .superRefine(({ isOver16, birthdate, savePhotocard, nickName }, context) => {
    const require = (name: string) =>
      context.addIssue({ code: 'custom', path: [name], message: required });
    if (!isOver16 && !birthdate) {
      require('birthdate');
    }
    if (savePhotocard && !nickName) {
      require('nickName');
    }
  });

export type PhotocardDraft = z.infer<typeof photocardRules>;
