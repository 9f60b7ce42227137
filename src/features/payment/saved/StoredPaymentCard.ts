import { produce } from 'immer';
import { construct, fields, Model, resolveWith } from '@/model/build';
import { Address } from '@/model/order/Address';
import { ServiceTime } from '@/model/ServiceTime';

/** What the card payment provider reports about a card that it has kept. */
export interface KeptCardDetails {
  readonly cardToken?: string;
  readonly cardType?: string;
  readonly lastFour?: string;
  readonly expiryDate?: string;
  readonly customerReference?: string;
}

/** A card that the customer pays with again. It never holds the whole card number. */
export class StoredPaymentCard extends Model {
  readonly id?: string;
  /** The last four digits. */
  readonly pan?: string;
  readonly nickname?: string;
  readonly cardToken?: string;
  /** As `getPay360CardType` makes it, such as "VISA_DEBIT". */
  readonly cardType?: string;
  readonly holderName?: string;
  /** MM/YYYY; as typed, MM/YY, while the card is not saved yet. */
  readonly expiryDate?: string;
  readonly isVexoGoCard?: boolean;
  readonly address?: Address;
  readonly customerReference?: string;

  constructor(record?: object) {
    super();
    construct<StoredPaymentCard>(this, record, {
      id: fields.string,
      pan: fields.string,
      nickname: fields.string,
      cardToken: fields.string,
      cardType: fields.string,
      holderName: fields.string,
      expiryDate: fields.string,
      isVexoGoCard: fields.boolean,
      address: resolveWith(Address),
      customerReference: fields.string,
    });
  }

  convertIntoDigits(month?: string, year?: string): readonly [number, number] {
    return [Number.parseInt(month ?? '', 10), Number.parseInt(year ?? '', 10)];
  }

  /** A card is valid to the end of its last month. */
  isExpired() {
    const [month, year] = this.readExpiry();
    const now = new Date();
    return year < now.getFullYear() || (year === now.getFullYear() && month < now.getMonth() + 1);
  }

  /** The months, with their fraction, that the card is still valid; negative once it has expired. */
  getExpirationMonthDiff() {
    const [month, year] = this.readExpiry();
    const end = ServiceTime.fromTimestamp(Date.UTC(year, month, 1));
    return end.isValid ? end.diff(ServiceTime.now(), 'months').months : 0;
  }

  updateCardDetails({
    cardToken,
    cardType,
    lastFour,
    expiryDate,
    customerReference,
  }: KeptCardDetails) {
    return produce<StoredPaymentCard>(this, (card) => {
      card.cardToken = cardToken;
      card.cardType = cardType;
      card.pan = lastFour;
      card.expiryDate = expiryDate || card.expiryDate;
      card.customerReference = customerReference || card.customerReference;
    });
  }

  private readExpiry() {
    const [month, year] = (this.expiryDate ?? '').split('/');
    return this.convertIntoDigits(month, year);
  }
}
