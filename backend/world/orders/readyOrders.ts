import { QorbStatus } from '@/config/qorbs';
import { type Clock, dateText } from '../clock';
import { isValidBack, offersFor } from '../fares/journeyFares';
import type { Offer, Offers } from '../fares/offers';
import { promotionByCode } from '../fares/promotions';
import { seasonOffers } from '../fares/seasonFares';
import type { Party } from '../fares/tickets';
import { isReservable } from '../plans/journeyRecord';
import { completeRefund, planRefund } from '../refunds/refund';
import { isRefundedByTime } from '../refunds/refundState';
import { requireStation } from '../stations';
import { findJourneys, isTransfer, type Journey } from '../timetable/journeys';
import { addDays, timeAt } from '../timetable/serviceDay';
import { type DeliveryName, deliveries } from './deliveries';
import { faresOf, type Order, type PostedJourney, type Ticket, ticketsOf } from './order';
import type { Orders } from './orders';
import { qorbTicketsOf } from './qorbTickets';

type ReadyOrder = {
  customerId: number;
  /** In days from today: when it was bought, and when it is first used. */
  bought: number;
  travels: number;
  from: string;
  to: string;
  /** The code of a ticket type, or the duration of a season. */
  ticket: string;
  delivery: DeliveryName;
  party?: Partial<Party>;
  promoCode?: string;
  /** The part that was paid with eVouchers, in pence. */
  vouchers?: number;
  isRefunded?: boolean;
  /** Whether the ticket was for an earlier train at first. */
  isAmended?: boolean;
  /** What has happened to the tickets since. */
  tickets?: Partial<Pick<Ticket, 'isUsed'>>;
  qorb?: { status?: QorbStatus; deviceId?: string; usedPasses?: number };
};

const tickets = 100002;
const claims = 100003;

/** The purchases of the ready customers. The dates are relative to today. */
// biome-ignore format: a table
const readyOrders: readonly ReadyOrder[] = [
  { customerId: tickets, bought: -70, travels: -62, from: 'LON', to: 'YRK', ticket: 'AVS', delivery: 'station' },
  { customerId: tickets, bought: -45, travels: -44, from: 'AFK', to: 'BTN', ticket: 'SDS', delivery: 'eTicket', promoCode: 'WELCOME15' },
  { customerId: tickets, bought: -21, travels: -20, from: 'AFK', to: 'CBW', ticket: 'CDR', delivery: 'eTicket', tickets: { isUsed: true }, party: { adults: 2, children: 2, railcards: ['FAM'] } },
  { customerId: tickets, bought: -12, travels: -10, from: 'AFK', to: 'LON', ticket: 'P1M', delivery: 'smartcard' },
  { customerId: tickets, bought: -6, travels: -5, from: 'AFK', to: 'TON', ticket: 'FLEXI', delivery: 'qorb' },
  { customerId: tickets, bought: -3, travels: -2, from: 'TON', to: 'LON', ticket: 'SDS', delivery: 'eTicket', party: { railcards: ['NEW'] } },
  { customerId: tickets, bought: -1, travels: 3, from: 'AFK', to: 'LON', ticket: 'SDR', delivery: 'eTicket' },
  { customerId: tickets, bought: -23, travels: 2, from: 'AFK', to: 'YRK', ticket: 'SOS', delivery: 'station', party: { adults: 2 } },
  { customerId: tickets, bought: -24, travels: 2, from: 'TON', to: 'LON', ticket: 'SDS', delivery: 'eTicket', isRefunded: true },
  { customerId: tickets, bought: -25, travels: -3, from: 'AFK', to: 'LON', ticket: 'FLEXI', delivery: 'smartcard' },
  { customerId: tickets, bought: -26, travels: -1, from: 'AFK', to: 'LON', ticket: 'P1M', delivery: 'qorb' },
  { customerId: tickets, bought: -27, travels: -5, from: 'AFK', to: 'LON', ticket: 'P7D', delivery: 'qorb', qorb: { deviceId: 'another-phone' } },
  { customerId: tickets, bought: -28, travels: 4, from: 'TON', to: 'LON', ticket: 'P7D', delivery: 'qorb' },
  { customerId: tickets, bought: -29, travels: -9, from: 'AFK', to: 'TON', ticket: 'FLEXI', delivery: 'qorb', qorb: { usedPasses: 8 } },
  { customerId: tickets, bought: -30, travels: -12, from: 'TON', to: 'HGS', ticket: 'P1M', delivery: 'qorb', qorb: { status: QorbStatus.SUSPENDED } },
  { customerId: tickets, bought: -31, travels: -12, from: 'HGS', to: 'LON', ticket: 'P1M', delivery: 'qorb', qorb: { status: QorbStatus.BLOCKED } },
  { customerId: tickets, bought: -32, travels: -12, from: 'TON', to: 'AFK', ticket: 'P1M', delivery: 'qorb', qorb: { status: QorbStatus.CHANGED_OVER } },
  { customerId: tickets, bought: -33, travels: -12, from: 'AFK', to: 'HGS', ticket: 'P1M', delivery: 'qorb', isRefunded: true },
  { customerId: tickets, bought: -34, travels: -15, from: 'AFK', to: 'LON', ticket: 'P7D', delivery: 'qorb' },
  { customerId: claims, bought: -16, travels: -15, from: 'TON', to: 'HGS', ticket: 'SDR', delivery: 'eTicket' },
  { customerId: claims, bought: -9, travels: -8, from: 'TON', to: 'LON', ticket: 'SDS', delivery: 'eTicket' },
  { customerId: claims, bought: -4, travels: -3, from: 'LON', to: 'EDB', ticket: 'SOS', delivery: 'station' },
  { customerId: claims, bought: -2, travels: 6, from: 'TON', to: 'LON', ticket: 'SDR', delivery: 'eTicket', party: { adults: 2 }, vouchers: 3000 },
  { customerId: claims, bought: -3, travels: 8, from: 'LON', to: 'YRK', ticket: 'AVS', delivery: 'station', isAmended: true },
  { customerId: claims, bought: -3, travels: -2, from: 'TON', to: 'LON', ticket: 'P1M', delivery: 'qorb' },
  { customerId: claims, bought: -3, travels: 2, from: 'TON', to: 'LON', ticket: 'SDR', delivery: 'eTicket', vouchers: 1000, isRefunded: true },
];

const post = (journey: Journey | undefined): PostedJourney => ({
  reserve: journey !== undefined,
  reservationPreferences: journey && ['NONE', 'NONE', 'NONE'],
  legs: (journey?.legs ?? []).flatMap((leg) => {
    if (isTransfer(leg)) {
      return [];
    }
    const { train, board, alight } = leg;
    return [
      {
        origin: board.station.id,
        destination: alight.station.id,
        departure: timeAt(train.date, board.departure ?? 0),
        arrival: timeAt(train.date, alight.arrival ?? 0),
        mode: 'Train',
        toc: train.operator.code,
        reservable: isReservable(leg) ? 'Possible' : 'No',
        rsid: `${train.operator.code}${train.uid.slice(1)}`,
        tuid: train.uid,
      },
    ];
  }),
});

const findFirst = (from: string, to: string, date: string, hour: string) =>
  findJourneys({
    origin: requireStation(from),
    destination: requireStation(to),
    start: `${date}T${hour}:00:00`,
    end: `${date}T${hour}:59:00`,
  })[0];

type Choice = { offer?: Offer; outward?: Journey; inward?: Journey };

const choose = (
  { from, to, ticket, party, promoCode }: ReadyOrder,
  date: string,
  hour = '10',
): Choice => {
  const sale = {
    origin: requireStation(from),
    destination: requireStation(to),
    party: { adults: 1, children: 0, railcards: [], ...party },
    promotion: promotionByCode(promoCode ?? ''),
  };
  if (ticket.startsWith('P') || ticket === 'FLEXI') {
    const season = { ...sale, start: date, isAdult: true, daysPerWeek: 5 };
    return { offer: seasonOffers(season, ticket)[0] };
  }
  const outward = findFirst(from, to, date, hour);
  const offer = outward && offersFor(sale, outward, true).find(({ kind }) => kind.code === ticket);
  const inward = offer?.kind.isReturn ? findFirst(to, from, date, '19') : undefined;
  return {
    offer,
    outward,
    inward: inward && offer && isValidBack(offer, inward) ? inward : undefined,
  };
};

/** Adds the trip that the order had before its ticket was changed. */
const addFormerTrip = (
  order: Order,
  { offer, outward }: Choice,
  orders: Orders,
  offers: Offers,
) => {
  if (!offer) {
    return;
  }
  offers.keep(offer);
  orders.addTrip(order, {
    fares: { outwardSingle: offer.id },
    outwardJourney: post(outward),
    returnJourney: post(undefined),
  });
  const [trip, formerTrip] = order.trips;
  if (trip && formerTrip) {
    order.trips = [trip];
    order.formerTrip = formerTrip;
  }
};

const payWithVouchers = (order: Order, amount: number) => {
  const [card] = order.payments.hostedCards ?? [];
  if (card && amount > 0) {
    card.amount -= amount;
    order.payments.warrants = [{ id: `${card.id}1`, amount }];
  }
};

/** Refunds the whole order for the reason "unused", on the day after it was bought. */
const refund = (order: Order, date: string, id: number) => {
  const time = `${date}T12:00:00`;
  const plan = planRefund(
    order,
    {
      ticketIds: ticketsOf(order).map((ticket) => ticket.id),
      reasonCode: 6,
      surrenderDate: time,
      isByTime: faresOf(order).some((fare) => isRefundedByTime(order, fare)),
    },
    date,
  );
  completeRefund(order, plan, id, time);
};

export const addReadyOrders = (orders: Orders, offers: Offers, clock: Clock) => {
  const today = dateText(clock.now());
  for (const ready of readyOrders) {
    const { offer, outward, inward } = choose(ready, addDays(today, ready.travels));
    if (!offer) {
      continue;
    }
    offers.keep(offer);
    const role = offer.kind.isSeason ? 'season' : offer.kind.isReturn ? 'return' : 'outwardSingle';
    const order = orders.create(
      { fares: { [role]: offer.id }, outwardJourney: post(outward), returnJourney: post(inward) },
      { customerId: ready.customerId, email: null, tenant: 'kelvora' },
    );
    order.delivery = {
      ...deliveries[ready.delivery],
      ...(ready.delivery === 'station' && { collectionLocation: requireStation(ready.from) }),
    };
    if (ready.isAmended) {
      addFormerTrip(order, choose(ready, addDays(today, ready.travels), '08'), orders, offers);
    }
    orders.pay(order.id);
    order.purchased = `${addDays(today, ready.bought)}T12:00:00`;
    for (const ticket of ticketsOf(order)) {
      Object.assign(ticket, ready.tickets);
    }
    payWithVouchers(order, ready.vouchers ?? 0);
    if (ready.isRefunded) {
      refund(order, addDays(today, ready.bought + 1), order.id);
    }
    const { usedPasses = 0, ...use } = ready.qorb ?? {};
    const passes = Array.from(
      { length: usedPasses },
      (_, day) => `${addDays(offer.from, day)}T08:00:00`,
    );
    for (const qorb of qorbTicketsOf([order])) {
      Object.assign(qorb.use, use, { passes });
    }
  }
};
