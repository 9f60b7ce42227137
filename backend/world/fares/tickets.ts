import {
  discountedPrice,
  groupSaving,
  type RailcardRule,
  railcardByCode,
  roundPrice,
} from './railcards';

export type Party = {
  adults: number;
  children: number;
  railcards: readonly string[];
  /**
   * Whether `railcards` has one code per ticket, as taken from an earlier purchase, instead of one
   * per card.
   */
  isPerTicket?: boolean;
  isGroupSavingOff?: boolean;
};

export type FareTicket = {
  adults: number;
  children: number;
  /** Pence. */
  price: number;
  /** The price before the railcard's discount. */
  fullPrice: number;
  /** The amount that a discount code saved. */
  promotionalDiscount?: number;
  railcard?: RailcardRule;
};

type Departure = { date: string; minute: number };

/** Those with a railcard come first. */
export const sellTickets = (
  adultPrice: number,
  party: Party,
  { departure, isOffPeak = false }: { departure?: Departure; isOffPeak?: boolean } = {},
): FareTicket[] => {
  const childPrice = roundPrice(adultPrice / 2);
  const left = { adult: party.adults, child: party.children };
  const tickets: FareTicket[] = [];

  const sell = (who: 'adult' | 'child', count: number, railcard?: RailcardRule) => {
    const fullPrice = who === 'adult' ? adultPrice : childPrice;
    const price = railcard ? discountedPrice(fullPrice, railcard, who, departure) : fullPrice;
    // A railcard that saves nothing is not used.
    if (railcard && price === fullPrice) {
      return;
    }
    for (let sold = 0; sold < count && left[who] > 0; sold += 1) {
      left[who] -= 1;
      tickets.push({
        adults: who === 'adult' ? 1 : 0,
        children: who === 'child' ? 1 : 0,
        price,
        fullPrice,
        ...(railcard && { railcard }),
      });
    }
  };

  for (const code of party.railcards) {
    const card = railcardByCode(code);
    if (card && party.isPerTicket) {
      const isAdult = left.adult > 0;
      sell(isAdult ? 'adult' : 'child', 1, card);
    } else if (card && left.adult >= card.minAdults && left.child >= card.minChildren) {
      sell('adult', card.maxAdults, card);
      sell('child', card.maxChildren, card);
    }
  }
  const isGroup = party.adults >= groupSaving.minAdults && tickets.length === 0;
  if (isGroup && isOffPeak && !party.isGroupSavingOff && !party.isPerTicket) {
    sell('adult', groupSaving.maxAdults, groupSaving);
  }
  sell('adult', left.adult);
  sell('child', left.child);
  return tickets;
};
