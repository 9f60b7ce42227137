import { z } from 'zod';
import { requiredText } from '@/components/forms/formRules';
import { createAddressRules, createPersonRules } from '@/components/forms/person/personRules';

/** In the order in which an alert names what is wrong. */
const rules = z.object({
  ...createPersonRules(),
  ...createAddressRules(),
  county: z.string(),
  jamCardType: z.string(),
});
const jamCardRules = rules.extend({ jamCardType: requiredText });

export const getDetailsRules = (isJAMCard: boolean) => (isJAMCard ? jamCardRules : rules);

export type DetailsValues = z.infer<typeof rules>;

/** Who applies for a card, and where it is sent to. The title is in lower case, such as "mr". */
export type SchemeCustomerDetails = Partial<DetailsValues>;

export const toDetailsValues = (details: SchemeCustomerDetails = {}): DetailsValues => ({
  title: '',
  firstNames: '',
  surname: '',
  email: '',
  contactNumber: '',
  addressLine1: '',
  addressLine2: '',
  town: '',
  county: '',
  postCode: '',
  jamCardType: '',
  ...details,
});

/** On one line; empty if what the post needs is missing. */
export const getFormattedAddress = (
  line1?: string,
  line2?: string,
  town?: string,
  postCode?: string,
) =>
  line1 && town && postCode
    ? [[line1, line2].filter(Boolean).join(' '), town, postCode].join(', ')
    : '';
