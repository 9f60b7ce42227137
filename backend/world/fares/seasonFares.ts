import { addDays, addMonths, minutesAt } from '../timetable/serviceDay';
import { priceOfKind, type Sale } from './journeyFares';
import { isInLondonZones, makeOffer, type Offer, type Period } from './offers';
import { railcardByCode, roundPrice } from './railcards';
import { anyRoute } from './routes';
import { requireTicketKind, type TicketKind } from './ticketKinds';
import type { FareTicket } from './tickets';

export type SeasonSale = Pick<Sale, 'origin' | 'destination' | 'promotion'> & {
  start: string;
  isAdult: boolean;
  railcard?: string;
  daysPerWeek: number;
};

/** The price of a monthly or annual season, in weekly ones. */
const WEEKS_PER_MONTH = 3.84;
const WEEKS_PER_YEAR = 40;
/** Each further day costs a thirtieth of a month. */
const DAYS_PER_MONTH = 30;
const DAYS_PER_WEEK = 7;
/** The price of a weekly season, or of a flexi season with eight passes, in day returns. */
export const RETURNS_PER_WEEK = 3.6;
export const RETURNS_PER_FLEXI = 6.8;
const FLEXI_PASSES = 8;

const flexi: Period = { months: 0, days: 28 };

/** Reads a duration such as "P2M3D"; returns undefined if it is not valid. */
const readPeriod = (duration: string): Period | undefined => {
  const parts = /^P(?:(\d+)Y)?(?:(\d+)M)?(?:(\d+)D)?$/.exec(duration);
  if (!parts) {
    return undefined;
  }
  const [, years = 0, months = 0, days = 0] = parts.map((part) => Number(part ?? 0));
  return years + months + days > 0 ? { months: years * 12 + months, days } : undefined;
};

export const returnsFor = ({ months, days }: Period) => {
  if (months === 0 && days <= DAYS_PER_WEEK) {
    return RETURNS_PER_WEEK;
  }
  const weeks = (months + days / DAYS_PER_MONTH) * WEEKS_PER_MONTH;
  return RETURNS_PER_WEEK * Math.min(weeks, WEEKS_PER_YEAR);
};

const lastDay = (start: string, { months, days }: Period) =>
  addDays(addMonths(start, months), days - 1);

const makeSeason = (sale: SeasonSale, kind: TicketKind, period: Period): Offer => {
  const dayReturn = priceOfKind(
    { ...sale, party: { adults: 1, children: 0, railcards: [] } },
    requireTicketKind('SDR'),
    anyRoute,
  );
  const returns = kind.isFlexi ? RETURNS_PER_FLEXI : returnsFor(period);
  const adultPrice = (dayReturn * returns * kind.rate) / 100;
  const fullPrice = roundPrice(sale.isAdult ? adultPrice : adultPrice / 2);
  const card = sale.isAdult ? railcardByCode(sale.railcard ?? '') : undefined;
  const railcard = card?.seasonDiscount ? card : undefined;
  const ticket: FareTicket = {
    adults: sale.isAdult ? 1 : 0,
    children: sale.isAdult ? 0 : 1,
    price: roundPrice(fullPrice * (1 - (railcard?.seasonDiscount ?? 0) / 100)),
    fullPrice,
    railcard,
  };
  const until = lastDay(sale.start, period);
  const weeks = (minutesAt(sale.start, until) / (24 * 60) + 1) / DAYS_PER_WEEK;
  return makeOffer({
    kind,
    route: anyRoute,
    origin: sale.origin,
    destination: sale.destination,
    from: sale.start,
    until,
    period,
    tickets: [ticket],
    promotion: sale.promotion,
    travelDays: kind.isFlexi ? FLEXI_PASSES : Math.max(1, weeks * sale.daysPerWeek),
  });
};

/** Not sold to children or within the London zones. */
const isFlexiSold = ({ origin, destination, isAdult }: SeasonSale) =>
  isAdult && !(isInLondonZones(origin) && isInLondonZones(destination));

/**
 * The standard and the first-class season of this duration, or the flexi season, which has no first
 * class.
 */
export const seasonOffers = (sale: SeasonSale, duration: string): Offer[] => {
  if (duration === 'FLEXI') {
    return isFlexiSold(sale) ? [makeSeason(sale, requireTicketKind('FL1'), flexi)] : [];
  }
  const period = readPeriod(duration);
  if (!period) {
    return [];
  }
  const isWeekly = period.months === 0 && period.days === DAYS_PER_WEEK;
  return (isWeekly ? ['7DS', '7DF'] : ['PSS', 'PSF']).map((code) =>
    makeSeason(sale, requireTicketKind(code), period),
  );
};
