import { toPicture } from '@/theme/pictures/toPicture';

export const CardVisaCredit = toPicture(require('@/theme/pictures/light/card-visa-credit.png'));
export const CardAmex = toPicture(require('@/theme/pictures/light/card-amex.png'));
export const CardMCCredit = toPicture(require('@/theme/pictures/light/card-mc-credit.png'));
export const CardDefault = toPicture(require('@/theme/pictures/light/card-default.png'));

const pictures = [
  ['visa', CardVisaCredit],
  ['amex', CardAmex],
  ['mc', CardMCCredit],
] as const;

interface CardInfo {
  /** As a saved card has it, such as "VISA_DEBIT". */
  readonly cardType?: string;
  readonly lastFour?: string;
}

/** How a saved card is shown: its scheme's picture, and its number but for the last digits hidden. */
export const useCardInfo = ({ cardType = '', lastFour = '' }: CardInfo) => {
  const type = cardType.toLowerCase();
  const [, CardTypeImage] = pictures.find(([scheme]) => type.includes(scheme)) ?? ['', CardDefault];
  return { CardTypeImage, hiddenPan: `**** **** **** ${lastFour}` };
};
