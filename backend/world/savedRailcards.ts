import { RailcardCodes, RailcardTypes } from '@/config/railcards';

export type SaverDetails = {
  firstName: string;
  lastName: string;
  railcardNumber: string;
  expiryDate: string;
};

export type SavedRailcard = {
  state: 'ACTIVE' | 'DELETED';
  isSeason: boolean;
  railcardCode: { code: string; name: string };
  saver?: SaverDetails;
};

const saved = (member: keyof typeof RailcardCodes, saver?: SaverDetails): SavedRailcard => ({
  state: 'ACTIVE',
  isSeason: saver !== undefined,
  railcardCode: { code: RailcardCodes[member], name: RailcardTypes[member] },
  saver,
});

/**
 * Whether a card exists and has not expired. Numbers that end in 0 do not exist, so
 * `123456789012345` is valid and `123456789012340` is not.
 */
export const isValidSaver = ({ railcardNumber, expiryDate }: SaverDetails, today: string) =>
  /^[A-Za-z0-9]{14,15}[A-Za-z1-9]$/.test(railcardNumber) && expiryDate >= today;

export class SavedRailcards {
  private readonly byCustomer = new Map<number, SavedRailcard[]>([
    [
      100002,
      [
        saved('NETWORK'),
        saved('SIXTEEN_SEVENTEEN', {
          firstName: 'Tim',
          lastName: 'Tickner',
          railcardNumber: '633597001234561',
          expiryDate: '2099-12-31',
        }),
      ],
    ],
  ]);

  of(customerId: number) {
    return this.byCustomer.get(customerId) ?? [];
  }

  /** Saves the same number only once. */
  addSaver(customerId: number, details: SaverDetails) {
    const known = this.of(customerId);
    if (known.some(({ saver }) => saver?.railcardNumber === details.railcardNumber)) {
      return false;
    }
    this.byCustomer.set(customerId, [...known, saved('SIXTEEN_SEVENTEEN', details)]);
    return true;
  }
}
