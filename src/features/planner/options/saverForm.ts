import { z } from 'zod';
import { MAX_RAILCARD_NUMBER_LENGTH, MIN_RAILCARD_NUMBER_LENGTH } from '@/config/railcards';
import type { MessageId } from '@/i18n/dictionary';
import type { LondonClockDate } from '@/model/londonTime';

/** The forms translate an error's message id. */
const message = (id: MessageId) => id;

const required = message('forms.error.required');
const wrongLength = message('forms.error.railcardNumberError');
const requiredText = z.string().min(1, required);

export const saverRules = z.object({
  firstNames: requiredText,
  surname: requiredText,
  railcardNumber: requiredText
    .min(MIN_RAILCARD_NUMBER_LENGTH, wrongLength)
    .max(MAX_RAILCARD_NUMBER_LENGTH, wrongLength),
  expiryDate: z.custom<LondonClockDate | undefined>((date) => date instanceof Date, required),
});

/** The details of a 16-17 Saver while they are being typed. */
export type SaverDraft = z.infer<typeof saverRules>;

export const emptySaver: SaverDraft = {
  firstNames: '',
  surname: '',
  railcardNumber: '',
  expiryDate: undefined,
};

/** Turns "expiryDate" into "Expiry date". */
export const nameOfField = (field: string) => {
  const words = field.replace(/[A-Z]/g, (letter) => ` ${letter}`);
  return words.charAt(0).toUpperCase() + words.slice(1).toLowerCase();
};
