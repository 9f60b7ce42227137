import cardValidator from 'card-validator';
import { z } from 'zod';
import { Validation } from '@/config/forms';
import type { MessageId } from '@/i18n/dictionary';
import type { CardFormValues } from './cardFormValues';

const message = (id: MessageId) => id;

const present = (id: MessageId) => z.string().min(1, id);

/** Numbers of a card scheme that the validator does not know. */
const isOfOwnScheme = (cardNumber: string) => cardNumber.startsWith('990');

const isCardNumber = (text: string) => isOfOwnScheme(text) || cardValidator.number(text).isValid;

/** How many digits the security code of a card has. */
export const getCvvLength = (cardNumber: string) => (/^(34|37|9905)/.test(cardNumber) ? 4 : 3);

const guestContact = {
  email: z
    .string()
    .trim()
    .min(1, message('forms.error.required.email'))
    .regex(z.regexes.rfc5322Email, message('forms.error.invalidEmail')),
  phone: z.string().refine(({ length }) => length === 0 || (length >= 7 && length <= 24), {
    error: message('forms.error.phoneLength'),
  }),
};

/** A customer's are known, so what a guest had entered before signing in does not count. */
const customerContact = { email: z.string(), phone: z.string() };

export const createCardRules = (isGuest: boolean): z.ZodType<CardFormValues, CardFormValues> =>
  z
    .object({
      cardholderName: present('forms.error.required.cardHolderName').regex(
        Validation.cardHolderName,
        message('forms.error.invalidCardHolderName'),
      ),
      cardNumber: present('forms.error.required.cardNumber').refine(isCardNumber, {
        error: message('forms.error.invalid.cardNumber'),
      }),
      expiry: present('forms.error.required.cardExpiry').refine(
        (text) => cardValidator.expirationDate(text).isValid,
        { error: message('forms.error.invalid.cardExpiry') },
      ),
      cvv: present('forms.error.required.cardCVV'),
      addressLine1: present('forms.error.required.addressLine'),
      addressLine2: z.string(),
      town: present('forms.error.required.town'),
      county: z.string(),
      postCode: present('forms.error.required.postcode'),
      saveCard: z.boolean(),
      nickname: z.string(),
      ...(isGuest ? guestContact : customerContact),
    })
    .superRefine(({ cardNumber, cvv, saveCard, nickname }, context) => {
      const refuse = (field: keyof CardFormValues, id: MessageId) =>
        context.addIssue({ code: 'custom', path: [field], message: id });
      const cvvLength = getCvvLength(cardNumber);
      if (cvv && cvv.length !== cvvLength) {
        refuse('cvv', cvvLength === 4 ? 'forms.error.cvv.four' : 'forms.error.cvv.three');
      }
      if (saveCard && !nickname) {
        refuse('nickname', 'forms.error.required.nickname');
      }
    });
