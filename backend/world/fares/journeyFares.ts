import type { Station } from '../stations';
import { idOfJourney } from '../timetable/journeyIds';
import { isTransfer, type Journey } from '../timetable/journeys';
import { kilometres } from '../timetable/lines';
import { addMonths, numberFrom } from '../timetable/serviceDay';
import { makeOffer, type Offer, type Period } from './offers';
import type { Promotion } from './promotions';
import { roundPrice } from './railcards';
import { isOffPeak, restrictionOf } from './restrictions';
import { anyRoute, type Route, routeOfOperator } from './routes';
import { type TicketKind, ticketKinds } from './ticketKinds';
import { type Party, sellTickets } from './tickets';

export type Sale = {
  origin: Station;
  destination: Station;
  party: Party;
  promotion?: Promotion;
};

/** Up to this distance day tickets are sold, beyond it period tickets. */
const DAY_KILOMETRES = 80;
const ADVANCE_KILOMETRES = 60;

/** The price of a standard anytime single for an adult, in pence. */
const anytimeSingle = ({ origin, destination }: Pick<Sale, 'origin' | 'destination'>) =>
  roundPrice(250 + 26 * kilometres(origin, destination));

const isFromLondon = ({ latitude, longitude }: Station) =>
  Math.abs(latitude - 51.51) < 0.03 && Math.abs(longitude + 0.12) < 0.07;

/** The ticket types on sale between two stations, except seasons. */
export const kindsSold = ({ origin, destination }: Pick<Sale, 'origin' | 'destination'>) => {
  const away = kilometres(origin, destination);
  const reach = away > DAY_KILOMETRES ? 'period' : 'day';
  return ticketKinds.filter(
    (kind) => kind.reach === reach || (kind.reach === 'any' && away > ADVANCE_KILOMETRES),
  );
};

/** Tickets for one operator's trains only cost a tenth less. */
const OWN_ROUTE = 0.9;

export const priceOfKind = (sale: Sale, kind: TicketKind, route: Route, extraRate = 0) =>
  roundPrice(
    ((anytimeSingle(sale) * (kind.rate + extraRate)) / 100) * (route.operator ? OWN_ROUTE : 1),
  );

const day: Period = { months: 0, days: 1 };

/**
 * A ticket to travel on one day. Without a journey it is valid on every train that its type allows.
 */
export const offerOf = (
  sale: Sale,
  kind: TicketKind,
  route: Route,
  date: string,
  journey?: Journey,
) => {
  const journeyId = journey && kind.isAdvance ? idOfJourney(journey) : undefined;
  // The fuller the train, the dearer its advance tickets.
  const extraRate = journeyId ? (numberFrom(journeyId) % 5) * 5 : 0;
  return makeOffer({
    kind,
    route,
    origin: sale.origin,
    destination: sale.destination,
    from: date,
    until: date,
    returnUntil: kind.isReturn ? (kind.reach === 'period' ? addMonths(date, 1) : date) : undefined,
    period: day,
    tickets: sellTickets(priceOfKind(sale, kind, route, extraRate), sale.party, {
      departure: journey && { date, minute: journey.departure },
      isOffPeak: kind.isOffPeak,
    }),
    promotion: sale.promotion,
    restriction: restrictionOf(kind, isFromLondon(sale.origin)),
    journeyId,
  });
};

const operatorsOf = ({ legs }: Journey) => [
  ...new Set(legs.flatMap((leg) => (isTransfer(leg) ? [] : leg.train.operator.code))),
];

const allows = (kind: TicketKind, route: Route, journey: Journey, from: Station) =>
  (!kind.isOffPeak || isOffPeak(journey.date, journey.departure, isFromLondon(from))) &&
  (!route.operator || operatorsOf(journey).every((operator) => operator === route.operator));

export const offersFor = (sale: Sale, journey: Journey, isAdvanceSold: boolean): Offer[] => {
  const [operator = '', ...others] = operatorsOf(journey);
  const ownRoute = others.length === 0 ? routeOfOperator(operator) : undefined;
  return kindsSold(sale)
    .filter((kind) => allows(kind, anyRoute, journey, sale.origin))
    .filter(({ isAdvance }) => !isAdvance || isAdvanceSold)
    .flatMap((kind) => {
      const isSoldByOperator = ownRoute && kind.isOffPeak && !kind.isFirstClass;
      return (isSoldByOperator ? [anyRoute, ownRoute] : [anyRoute]).map((route) =>
        offerOf(sale, kind, route, journey.date, journey),
      );
    });
};

/** Whether a return ticket for the outward journey is valid on this return journey. */
export const isValidBack = (offer: Offer, journey: Journey) =>
  offer.returnUntil !== undefined &&
  journey.date >= offer.from &&
  journey.date <= offer.returnUntil &&
  allows(offer.kind, offer.route, journey, offer.destination);
