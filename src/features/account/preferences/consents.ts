import { confirmChange } from '@/services/gateway/confirmChange';
import { hasFields } from '@/services/gateway/hasFields';
import type { CustomerProfile } from '@/services/session/customerProfile';
import { getProfile } from '@/services/session/requests';
import type { NewCustomer } from '../requests';
import { type Preferences, postPreferences } from './requests';

export type Consent = 'over16' | 'travelUpdates' | 'offers';

const noOffers = { emailProducts: false, emailPromotions: false };

/** The fields that a switch changes; none for offers to somebody who is not known to be over 16. */
export const getConsentFields = (
  consent: Consent,
  isOn: boolean,
  { isOver16 }: Pick<CustomerProfile, 'isOver16'>,
): Preferences | undefined => {
  switch (consent) {
    case 'over16':
      return { isOver16: isOn, ...(!isOn && noOffers) };
    case 'travelUpdates':
      return { emailServiceUpdates: isOn };
    case 'offers':
      return isOn && !isOver16 ? undefined : { emailProducts: isOn, emailPromotions: isOn };
    default:
      return consent satisfies never;
  }
};

/**
 * The back end takes the whole record only, so the change is made to what it holds at that moment. Resolves
 * with the changed profile.
 */
const storeFields = async (
  customerId: number,
  getFields: (profile: CustomerProfile) => Preferences | undefined,
) => {
  const profile = await getProfile(customerId);
  // Null says that nothing was chosen yet; without the field the other choices are not known.
  if (profile.preferences === undefined) {
    throw new Error('The preferences could not be read, and would be lost.');
  }
  const fields = getFields(profile);
  if (!fields) {
    return profile;
  }
  const preferences = { ...profile.preferences, ...fields };
  await confirmChange(() => postPreferences(customerId, preferences), {
    read: () => getProfile(customerId),
    isDone: ({ isOver16, preferences: stored }) => hasFields(fields)({ ...stored, isOver16 }),
    key: ['storeConsent', customerId, fields],
  });
  return { ...profile, isOver16: fields.isOver16 ?? profile.isOver16, preferences };
};

export const storeConsent = (customerId: number, consent: Consent, isOn: boolean) =>
  storeFields(customerId, (profile) => getConsentFields(consent, isOn, profile));

/** For a registration that has found its account: what was agreed to with it holds, and nothing else changes. */
export const storeEmailWishes = (
  customerId: number,
  { emailServiceUpdates, emailPromotions, emailProducts }: NewCustomer['preferences'],
) => storeFields(customerId, () => ({ emailServiceUpdates, emailPromotions, emailProducts }));
