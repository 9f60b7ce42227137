import { z } from 'zod';
import { requiredText } from '@/components/forms/formRules';
import { createAddressRules, createPersonRules } from '@/components/forms/person/personRules';
import type { AccessibilityProfile } from '../profile/AccessibilityProfile';

/** In the order in which an alert names what is wrong. */
export const detailsRules = z.object({
  ...createPersonRules(),
  ...createAddressRules(),
  county: z.string(),
  contactMethod: requiredText,
});

/** For an account, whose e-mail address is known. */
export const accountDetailsRules = detailsRules.extend({ email: z.string() });

export type CustomerDetailsValues = z.infer<typeof detailsRules>;

export const toDetailsValues = (profile: AccessibilityProfile = {}): CustomerDetailsValues => ({
  title: profile.title ?? '',
  firstNames: profile.firstNames ?? '',
  surname: profile.surname ?? '',
  email: profile.email ?? '',
  contactNumber: profile.contactNumber ?? '',
  addressLine1: profile.addressLine1 ?? '',
  addressLine2: profile.addressLine2 ?? '',
  town: profile.town ?? '',
  county: profile.county || 'UK',
  postCode: profile.postCode ?? '',
  contactMethod: profile.contactMethod ?? '',
});

export const toProfilePart = (values: CustomerDetailsValues): AccessibilityProfile => ({
  ...values,
  contactMethod: values.contactMethod === 'phone' ? 'phone' : 'email',
});
