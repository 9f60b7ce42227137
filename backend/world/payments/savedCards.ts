import { addMonths, format } from 'date-fns';
import type { Clock } from '../clock';

/** A card that the provider keeps for a customer. */
export type SavedCard = {
  id: string;
  pan: string;
  nickname: string;
  cardToken: string;
  cardType: string;
  holderName: string;
  /** MM/yyyy */
  expiryDate: string;
  isVexoGoCard: boolean;
  address?: object;
  customerReference?: string;
};

export class SavedCards {
  private readonly byCustomer: Map<number, SavedCard[]>;

  constructor(
    clock: Clock,
    private readonly newId: () => number,
  ) {
    const expiry = (months: number) => format(addMonths(clock.now(), months), 'MM/yyyy');
    const card = (id: string, pan: string, nickname: string, cardType: string, months: number) => ({
      id,
      pan,
      nickname,
      cardToken: `saved-${id}`,
      cardType,
      holderName: 'Tom Tickner',
      expiryDate: expiry(months),
      isVexoGoCard: false,
      address: {
        line1: '14 Station Road',
        line2: '',
        town: 'Ashford',
        postCode: 'TN23 1PP',
        country: 'GB',
      },
    });
    this.byCustomer = new Map([
      [
        100002,
        [
          card('6001', '0606', 'Everyday card', 'VISA_DEBIT', 20),
          { ...card('6002', '0101', 'Work', 'MC_CREDIT', 9), isVexoGoCard: true },
          card('6003', '1005', 'Old card', 'AMEX', -1),
        ],
      ],
    ]);
  }

  of(customerId: number) {
    return this.byCustomer.get(customerId) ?? [];
  }

  byToken(cardToken: string) {
    return [...this.byCustomer.values()].flat().find((card) => card.cardToken === cardToken);
  }

  add(customerId: number, card: Omit<SavedCard, 'id'>) {
    const saved = { ...card, id: String(this.newId()) };
    this.byCustomer.set(customerId, [...this.of(customerId), saved]);
  }

  remove(customerId: number, cardToken: string) {
    const others = this.of(customerId).filter((card) => card.cardToken !== cardToken);
    this.byCustomer.set(customerId, others);
  }
}
