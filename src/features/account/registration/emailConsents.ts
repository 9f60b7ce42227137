import { checkMinimumAge } from '@/features/smartcards/application/applicationRules';
import type { LondonClockDate } from '@/model/londonTime';

/** Which e-mails the new customer wants, and what is known of their age: only adults may get offers. */
export interface EmailConsents {
  readonly isAskingForTravelUpdate: boolean;
  readonly isAskingForPromotions: boolean;
  readonly isAskingForNewProducts: boolean;
  /** Whether the smartcard's application has told the age. */
  readonly isAgeKnown: boolean;
  readonly isOver16: boolean;
  readonly birthdate?: LondonClockDate;
  readonly birthdateError?: string;
}

export type ConsentAction =
  | { readonly type: 'SET_BIRTHDATE'; readonly date: LondonClockDate }
  | { readonly type: 'SET_BIRTHDATE_ERROR'; readonly text: string }
  | { readonly type: 'TOGGLE_IS_OVER_16' }
  | { readonly type: 'TOGGLE_TRAVEL_UPDATE' }
  | { readonly type: 'TOGGLE_NEW_PRODUCTS_AND_PROMOTIONS' }
  | { readonly type: 'TOGGLE_PROMOTIONS' }
  | { readonly type: 'TOGGLE_NEW_PRODUCTS' };

const noOffers = { isAskingForPromotions: false, isAskingForNewProducts: false };

export const startConsents = (isAgeKnown: boolean, isOver16: boolean): EmailConsents => ({
  ...noOffers,
  isAskingForTravelUpdate: false,
  isAgeKnown,
  isOver16,
});

export const hasOffers = ({ isAskingForPromotions, isAskingForNewProducts }: EmailConsents) =>
  isAskingForPromotions || isAskingForNewProducts;

const isBornTooLate = ({ birthdate }: EmailConsents) =>
  birthdate !== undefined && !checkMinimumAge(birthdate);

export const isAgeAsked = (consents: EmailConsents) =>
  !consents.isAgeKnown && (hasOffers(consents) || isBornTooLate(consents));

export const areOffersBarred = (consents: EmailConsents) =>
  (consents.isAgeKnown && !consents.isOver16) || isBornTooLate(consents);

export const changeConsents = (consents: EmailConsents, action: ConsentAction): EmailConsents => {
  switch (action.type) {
    case 'SET_BIRTHDATE': {
      const isOver16 = checkMinimumAge(action.date);
      return {
        ...consents,
        ...(!isOver16 && noOffers),
        birthdate: action.date,
        birthdateError: undefined,
        isOver16,
      };
    }
    case 'SET_BIRTHDATE_ERROR':
      return { ...consents, birthdateError: action.text };
    case 'TOGGLE_IS_OVER_16':
      return {
        ...startConsents(false, !consents.isOver16),
        isAskingForTravelUpdate: consents.isAskingForTravelUpdate,
      };
    case 'TOGGLE_TRAVEL_UPDATE':
      return { ...consents, isAskingForTravelUpdate: !consents.isAskingForTravelUpdate };
    case 'TOGGLE_PROMOTIONS':
      return { ...consents, isAskingForPromotions: !consents.isAskingForPromotions };
    case 'TOGGLE_NEW_PRODUCTS':
      return { ...consents, isAskingForNewProducts: !consents.isAskingForNewProducts };
    case 'TOGGLE_NEW_PRODUCTS_AND_PROMOTIONS':
      return consents.isOver16 || !consents.isAgeKnown
        ? {
            ...consents,
            isAskingForPromotions: !consents.isAskingForPromotions,
            isAskingForNewProducts: !consents.isAskingForNewProducts,
          }
        : consents;
    default:
      return action satisfies never;
  }
};
