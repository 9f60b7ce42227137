import { toPicture } from '@/theme/pictures/toPicture';

/** Where a card's security code is printed. */
export const CVV = toPicture(require('@/theme/pictures/light/cvv.png'));
