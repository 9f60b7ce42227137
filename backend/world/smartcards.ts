import { addYears } from 'date-fns';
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

/** The customers' cards, and their applications for one. */
export class Smartcards {
  private readonly byCustomer: Map<number, Smartcard>;

  constructor(clock: Clock) {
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
    return this.byCustomer.get(customerId);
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
  }
}
