import type { LastStepParameters } from '../authParameters';
import type { NewCustomer } from '../requests';
import type { EmailConsents } from './emailConsents';

/** Puts together what the three steps have collected. A date given for the consents is not passed on. */
export const getNewCustomer = (
  { identityForm, smartcardForm }: LastStepParameters,
  consents: EmailConsents,
): NewCustomer => {
  const { title, firstName, surname, email, password } = identityForm;
  const isForChild = smartcardForm && !consents.isOver16;
  return {
    title,
    firstNames: firstName,
    surname,
    email,
    password,
    telephoneNumber: null,
    dateOfBirth: (isForChild && smartcardForm.birthdate) || null,
    preferences: {
      autoDelayRepay: false,
      emailServiceUpdates: consents.isAskingForTravelUpdate,
      emailPromotions: consents.isAskingForPromotions,
      emailProducts: consents.isAskingForNewProducts,
      smsServiceUpdates: false,
      smsPromotions: false,
      smsProducts: false,
      isOver16: consents.isOver16,
    },
    isRequestingSmartcard: Boolean(smartcardForm),
    address: smartcardForm?.address ?? null,
    ...(isForChild && { photo: smartcardForm.photo }),
  };
};
