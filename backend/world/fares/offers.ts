import { toId } from '@/model/build';
import type { Station } from '../stations';
import { endOfDay } from '../timetable/serviceDay';
import type { Promotion } from './promotions';
import { roundPrice } from './railcards';
import type { RestrictionCode } from './restrictions';
import type { Route } from './routes';
import type { TicketKind } from './ticketKinds';
import type { FareTicket } from './tickets';

export type Period = { months: number; days: number };

/** A fare on offer to a party of passengers. */
export type Offer = {
  /** Stays the same in every search. */
  id: string;
  kind: TicketKind;
  route: Route;
  origin: Station;
  destination: Station;
  /** The days on which the outward journey may begin, or on which a season is valid. */
  from: string;
  until: string;
  /** The last day for the return journey. */
  returnUntil?: string;
  period: Period;
  tickets: readonly FareTicket[];
  promotion?: Promotion;
  restriction?: RestrictionCode;
  /** The journey to which an advance ticket is bound. */
  journeyId?: string;
  /** The number of travel days of a season ticket, for its price per day. */
  travelDays?: number;
};

const sum = (numbers: readonly number[]) => numbers.reduce((total, one) => total + one, 0);

export const priceOf = ({ tickets }: Pick<Offer, 'tickets'>) =>
  sum(tickets.map(({ price }) => price));

const fullPriceOf = ({ tickets }: Pick<Offer, 'tickets'>) =>
  sum(tickets.map(({ fullPrice }) => fullPrice));

/** Adds the id and takes the discount code off every ticket, after the railcard. */
export const makeOffer = ({ tickets, ...given }: Omit<Offer, 'id'>): Offer => {
  const promotion = given.kind.isAdvance ? undefined : given.promotion;
  const sold = tickets.map((ticket) => {
    const price = promotion
      ? roundPrice(ticket.price * (1 - promotion.percent / 100))
      : ticket.price;
    return { ...ticket, price, promotionalDiscount: ticket.price - price };
  });
  const id = [
    given.kind.code,
    given.route.code,
    given.origin.nlc,
    given.destination.nlc,
    given.from,
    given.until,
    ...sold.map(({ adults, railcard, price }) =>
      [adults ? 'A' : 'C', railcard?.code ?? '', price].join(''),
    ),
    promotion?.code ?? '',
    given.journeyId ?? '',
  ].join('/');
  return { ...given, id, promotion, tickets: sold };
};

const LONDON = { latitude: 51.5074, longitude: -0.1278 };

/** Where contactless cards and Oyster are accepted. */
export const isInLondonZones = ({ latitude, longitude }: Station) =>
  Math.hypot(latitude - LONDON.latitude, (longitude - LONDON.longitude) * 0.6) < 0.2;

/** The offer in search results. */
export const fareRecord = (offer: Offer) => {
  const { kind, route, promotion, travelDays } = offer;
  const totalPrice = priceOf(offer);
  const withCapping = (station: Station) => ({
    ...station,
    ...(kind.isSeason && { weeklyCapAvailable: isInLondonZones(station) }),
  });
  const { months, days } = offer.period;
  const twoDigits = (number: number) => String(number).padStart(2, '0');
  return {
    id: offer.id,
    category: kind.isSeason ? 'Season' : kind.isAdvance ? 'Advance' : 'WalkUp',
    origin: withCapping(offer.origin),
    destination: withCapping(offer.destination),
    alternateOrigins: [],
    alternateDestinations: [],
    ticketType: {
      code: kind.code,
      name: kind.name,
      description: kind.name,
      isReturn: kind.isReturn,
      isSeason: kind.isSeason,
      isFlexi: kind.isFlexi,
      isAdvance: kind.isAdvance,
      isFirstClass: kind.isFirstClass,
    },
    route: { code: route.code, description: route.description },
    tickets: offer.tickets.map(({ adults, children, price, railcard }) => ({
      adults,
      children,
      price,
      isFirstClass: kind.isFirstClass,
      ...(railcard && { railcard: { code: railcard.code, name: railcard.name } }),
    })),
    outwardValidity: {
      from: offer.from,
      until: offer.until,
      break: kind.isSeason ? null : !kind.isAdvance,
      period: offer.period,
    },
    validityPeriod: twoDigits(months) + twoDigits(days),
    ...(offer.returnUntil && {
      returnValidity: { from: offer.from, until: offer.returnUntil, break: true },
    }),
    validFrom: `${offer.from}T00:00:00`,
    validUntil: endOfDay(offer.returnUntil ?? offer.until),
    price: totalPrice,
    originalTotalPrice: fullPriceOf(offer),
    totalPrice,
    ...(promotion && {
      discountCode: promotion.code,
      discountName: promotion.name,
      discountPercent: promotion.percent,
      discountDescription: promotion.limitationsCopy ?? promotion.name,
      promotionalDiscountId: promotion.id,
    }),
    restriction: offer.restriction,
    ...(kind.isFlexi && { numberOfPasses: 8, priceComparison: { numberOfTickets: 8 } }),
    ...(travelDays && { bestValueInfo: { costPerDay: Math.round(totalPrice / travelDays) } }),
  };
};

export type FareRecord = ReturnType<typeof fareRecord>;

const KEPT_OFFERS = 20_000;

/** Remembers the offers of all searches, so that they can be ordered. */
export class Offers {
  private readonly known = new Map<string, Offer>();

  keep(offer: Offer) {
    this.known.delete(offer.id);
    this.known.set(offer.id, offer);
    if (this.known.size > KEPT_OFFERS) {
      const [oldest] = this.known.keys();
      this.known.delete(oldest ?? '');
    }
    return offer;
  }

  byId(id: string) {
    return this.known.get(toId(id));
  }
}
