import type { Routes } from '@/config/routes';
import type { CardDetails } from '../application/requests';
import type { SchemeCustomerDetails } from '../application/SchemeCustomerDetails';

/** A card for which an address is enough: its texts, its three screens, and what its request says. */
export interface CardFlow {
  readonly texts: 'jamCardScreen' | 'sunflowerCardScreen';
  readonly isJAMCard?: boolean;
  readonly details:
    | typeof Routes.JAM_CARD_CUSTOMER_DETAILS
    | typeof Routes.SUNFLOWER_CARD_CUSTOMER_DETAILS;
  readonly confirmation:
    | typeof Routes.JAM_CARD_CONFIRMATION
    | typeof Routes.SUNFLOWER_CARD_CONFIRMATION;
  readonly result: typeof Routes.JAM_CARD_RESULT | typeof Routes.SUNFLOWER_CARD_RESULT;
  readonly getCardDetails: (details: SchemeCustomerDetails) => CardDetails;
}
