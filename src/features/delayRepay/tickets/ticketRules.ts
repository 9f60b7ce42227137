import { z } from 'zod';
import { requiredText } from '@/components/forms/formRules';
import { requiredField } from '@/components/forms/person/personRules';
import { Validation } from '@/config/forms';
import type { MessageId } from '@/i18n/dictionary';
import { readPounds } from '@/model/price';
import type { StationRecord } from '@/model/Station';

const message = (id: MessageId) => id;

const isPrice = (text: string) => {
  const pounds = readPounds(text);
  return pounds > 0 && pounds < Number.POSITIVE_INFINITY;
};

export const createCostRule = (required = requiredText) =>
  required.refine(isPrice, message('forms.error.priceNumber'));

const createLettersRule = (required = requiredText) =>
  required.regex(Validation.photoCardNumber, message('forms.error.numbers_or_letters'));

export const photocardNumber = createLettersRule(requiredField).max(
  20,
  message('forms.error.photocard'),
);

/** Of e-tickets and Qorbs. */
export const longNumberRules = z.object({
  ticketNumber: createLettersRule().length(11, message('forms.error.tickenNumLength11')),
  ticketCost: createCostRule(),
});

/** Of paper tickets. */
export const shortNumber = requiredField.length(5, message('forms.error.ticketNumberLength'));

const station = z.custom<StationRecord>().optional();

/** Where and when a paper ticket was valid. */
export const ticketJourneyFields = {
  ticketOrigin: z.string(),
  ticketDestination: z.string(),
  ticketIssueDate: z.string(),
  ticketOriginStation: station,
  ticketDestinationStation: station,
};

export const noTicketJourney = { ticketOrigin: '', ticketDestination: '', ticketIssueDate: '' };

type JourneyField = keyof typeof noTicketJourney;

/** The journey's fields are required where the form asks for them. */
export const requireJourney =
  <Details extends Record<JourneyField, string>>(isAsked: (details: Details) => boolean) =>
  (details: Details, context: z.RefinementCtx) => {
    for (const name of Object.keys(noTicketJourney) as JourneyField[]) {
      if (isAsked(details) && !details[name]) {
        const missing = message('forms.error.requiredLong');
        context.addIssue({ code: 'custom', path: [name], message: missing });
      }
    }
  };
