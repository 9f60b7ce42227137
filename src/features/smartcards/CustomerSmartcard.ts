import { type SmartcardPassengerType, SmartcardStatus } from '@/config/smartcards';

/** The customer's smartcard, or their application for one. */
export interface CustomerSmartcard {
  /** The 18 digits on the card; missing until there is a card. */
  readonly isrn?: string;
  readonly cardStatus: SmartcardStatus;
  readonly replacementInProgress: boolean;
  /** A date, with or without a time. */
  readonly expiryDate?: string;
  readonly passengerType: SmartcardPassengerType;
  readonly cardHolderDateOfBirth?: string | null;
  /** How many more tickets fit on the card. */
  readonly productAvailability: number;
  readonly availableForMoreProducts: boolean;
}

/** Whether the customer waits for a first or another card. */
export const isCardOnItsWay = ({ cardStatus, replacementInProgress }: CustomerSmartcard) =>
  replacementInProgress || cardStatus !== SmartcardStatus.ACTIVE;
