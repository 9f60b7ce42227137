export type PhotocardHolder = {
  title: string;
  firstName: string;
  lastName: string;
  dob: string | null;
  isOver16: boolean;
  address: {
    line1: string;
    line2?: string | null;
    line3?: string | null;
    town: string;
    postCode: string;
    country: string;
  };
};

export type Photocard = {
  id: number;
  nickname: string | null;
  number: string;
  cardHolder: PhotocardHolder;
};

/** Begins the numbers of the photocards that the back end makes for mobile tickets. */
const MOBILE = 'QUAV';

const tickner: PhotocardHolder = {
  title: 'Mr',
  firstName: 'Tom',
  lastName: 'Tickner',
  dob: null,
  isOver16: true,
  address: {
    line1: '14 Station Road',
    line2: null,
    line3: null,
    town: 'Ashford',
    postCode: 'TN23 1PP',
    country: 'GBR',
  },
};

/** The photocards that season tickets are bought with, by customer. */
export class Photocards {
  private readonly byCustomer: Map<number, Photocard[]>;

  constructor(private readonly newId: () => number) {
    this.byCustomer = new Map([
      [
        100002,
        [
          { id: 4001, nickname: 'Mine', number: 'AB1234', cardHolder: tickner },
          { id: 4002, nickname: null, number: `${MOBILE}KV100002`, cardHolder: tickner },
        ],
      ],
    ]);
  }

  private of(customerId: number) {
    return this.byCustomer.get(customerId) ?? [];
  }

  /** Those that the customer can choose from. */
  listFor(customerId: number) {
    return this.of(customerId).filter(({ number }) => !number.startsWith(MOBILE));
  }

  byNumber(number: string) {
    return [...this.byCustomer.values()].flat().find((card) => card.number === number);
  }

  /** Adds a card that was bought elsewhere to the account of its holder. */
  link(customerId: number, number: string) {
    const card = this.byNumber(number);
    if (card && !this.find(customerId, number)) {
      this.save(customerId, card);
    }
  }

  find(customerId: number, number: string) {
    return this.of(customerId).find((card) => card.number === number);
  }

  /** Saves a new photocard, or the new holder of one that is known. */
  save(customerId: number, card: Omit<Photocard, 'id'>) {
    const known = this.find(customerId, card.number);
    if (known) {
      return Object.assign(known, card);
    }
    const saved = { ...card, id: this.newId() };
    this.byCustomer.set(customerId, [...this.of(customerId), saved]);
    return saved;
  }
}
