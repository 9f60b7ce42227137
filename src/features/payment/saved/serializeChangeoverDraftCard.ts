import { COUNTRY_CODES } from '@/config/payments';
import { StoredPaymentCard } from './StoredPaymentCard';

/** The fields of the card form that are saved with a card: neither its number nor its code. */
export interface DraftCardForm {
  readonly nickname: string;
  readonly cardholderName: string;
  /** MM/YY */
  readonly expiry: string;
  readonly addressLine1: string;
  readonly addressLine2?: string;
  readonly postCode: string;
  readonly town: string;
}

/** The card that is saved once the payment with it has succeeded. */
export const serializeChangeoverDraftCard = ({
  nickname,
  cardholderName,
  expiry,
  addressLine1,
  addressLine2,
  postCode,
  town,
}: DraftCardForm) =>
  new StoredPaymentCard({
    nickname,
    holderName: cardholderName,
    expiryDate: expiry,
    isVexoGoCard: false,
    address: {
      name: 'Pay360 saved card',
      line1: addressLine1,
      line2: addressLine2,
      postCode,
      town,
      country: COUNTRY_CODES.GB,
      default: false,
      isSmartcard: false,
    },
  });
