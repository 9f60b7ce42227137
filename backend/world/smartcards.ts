import { addYears, differenceInDays } from 'date-fns';
import { type Clock, dateText } from './clock';

export type Smartcard = {
  /** Missing until the card has been made. */
  isrn?: string;
  cardStatus: string;
  replacementInProgress: boolean;
  expiryDate?: string;
  passengerType: 'ADULT' | 'CHILD';
  cardHolderDateOfBirth: string | null;
  productAvailability: number;
  availableForMoreProducts: boolean;
};

/** Days after which an ordered card has been checked, and has reached the customer. */
const CHECKED = 1;
const ARRIVED = 3;

/** The customers' cards, and their applications for one. */
export class Smartcards {
  private readonly byCustomer: Map<number, Smartcard>;
  /** When a card was ordered that has not arrived yet. */
  private readonly ordered = new Map<number, Date>();

  constructor(private readonly clock: Clock) {
    const card: Smartcard = {
      isrn: '633597012345678901',
      cardStatus: 'ACTIVE',
      replacementInProgress: false,
      expiryDate: dateText(addYears(clock.now(), 3)),
      passengerType: 'ADULT',
      cardHolderDateOfBirth: '1988-04-17',
      productAvailability: 4,
      availableForMoreProducts: true,
    };
    this.byCustomer = new Map([[100002, card]]);
  }

  of(customerId: number) {
    const card = this.byCustomer.get(customerId);
    const ordered = this.ordered.get(customerId);
    if (card && ordered) {
      this.process(customerId, card, differenceInDays(this.clock.now(), ordered));
    }
    return card;
  }

  /** The customer whose card has this number and works. */
  holderOf(isrn: string) {
    return [...this.byCustomer].find(
      ([, card]) => card.isrn === isrn && card.cardStatus === 'ACTIVE',
    )?.[0];
  }

  /** Orders a new card; children's cards carry their date of birth. */
  apply(customerId: number, childBorn?: string) {
    this.byCustomer.set(customerId, {
      cardStatus: 'ACKNOWLEDGED',
      replacementInProgress: false,
      passengerType: childBorn ? 'CHILD' : 'ADULT',
      cardHolderDateOfBirth: childBorn ?? null,
      productAvailability: 5,
      availableForMoreProducts: true,
    });
    this.ordered.set(customerId, this.clock.now());
  }

  /** Ends the customer's card and orders a new one. */
  replace(card: Smartcard, customerId: number) {
    Object.assign(card, { cardStatus: 'ACKNOWLEDGED', replacementInProgress: true });
    this.ordered.set(customerId, this.clock.now());
  }

  private process(customerId: number, card: Smartcard, days: number) {
    if (days >= CHECKED) {
      card.cardStatus = 'ACCEPTED';
    }
    if (days >= ARRIVED) {
      this.ordered.delete(customerId);
      const former = card.isrn ?? `6335970${customerId}00000`;
      Object.assign(card, {
        cardStatus: 'ACTIVE',
        replacementInProgress: false,
        isrn: String(BigInt(former) + 1n),
        expiryDate: dateText(addYears(this.clock.now(), 3)),
      });
    }
  }
}
