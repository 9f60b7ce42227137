import { CardSchemes } from '@/config/payments';

/** The type under which a card is saved, such as "VISA_DEBIT". */
export const getPay360CardType = (cardScheme = '', cardType = '') => {
  // The provider writes "AMEX,".
  if (cardScheme.replace(',', '') === CardSchemes.AMEX) {
    return CardSchemes.AMEX;
  }
  switch (cardScheme) {
    case CardSchemes.MASTERCARD:
      return `MC_${cardType}`;
    case CardSchemes.VISA:
      return `VISA_${cardType}`;
    default:
      return cardScheme;
  }
};
