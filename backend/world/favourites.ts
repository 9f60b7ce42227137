const MAX_FAVOURITES = 10;

/** A ticket that the customer wants to buy again, stored as the app sent it. */
export type Favourite = Record<string, unknown> & { id: number };

/** Oldest first. */
export class Favourites {
  private readonly byCustomer = new Map<number, Favourite[]>();

  constructor(private readonly newId: () => number) {}

  of(customerId: number) {
    return this.byCustomer.get(customerId) ?? [];
  }

  /** Beyond the limit nothing is added. */
  add(customerId: number, given: Record<string, unknown>) {
    const known = this.of(customerId);
    if (known.length >= MAX_FAVOURITES) {
      return undefined;
    }
    const favourite = { ...given, id: this.newId() };
    this.byCustomer.set(customerId, [...known, favourite]);
    return favourite;
  }

  remove(customerId: number, id: number) {
    const left = this.of(customerId).filter((favourite) => favourite.id !== id);
    const isKnown = left.length < this.of(customerId).length;
    this.byCustomer.set(customerId, left);
    return isKnown;
  }
}
