import { randomUUID } from 'node:crypto';
import { API_ERROR_CODES } from '@/config/apiErrors';
import { BASKET_EXPIRY_MIN } from '@/config/orders';
import { type Clock, timeText } from '../clock';
import type { Offers } from '../fares/offers';
import { promotionByCode } from '../fares/promotions';
import { idOfJourney } from '../timetable/journeyIds';
import type { Journey } from '../timetable/journeys';
import { makeTrip, type PostedTrip } from './makeTrip';
import { faresOf, isPaid, type Order, promotionOf, type Trip, totalOf } from './order';

/** Thrown when an order or trip is refused; the app receives its message and code. */
export class OrderProblem extends Error {
  constructor(
    message: string,
    readonly code = 400,
  ) {
    super(message);
  }
}

const MAX_TRIPS = 9;
/** The number of advance tickets on sale for one journey. */
const ADVANCE_TICKETS = 12;

type NewOrder = Pick<Order, 'customerId' | 'email' | 'tenant'>;

export class Orders {
  private readonly all = new Map<number, Order>();

  constructor(
    private readonly clock: Clock,
    private readonly newId: () => number,
    private readonly offers: Offers,
    /**
     * Adds the purchases of the ready customers. Called when an order is first looked up, to keep
     * the start fast.
     */
    private addReadyOrders?: (orders: Orders) => void,
  ) {}

  private get known() {
    const add = this.addReadyOrders;
    this.addReadyOrders = undefined;
    add?.(this);
    return this.all;
  }

  byId(id: number | string) {
    return this.all.get(Number(id)) ?? this.known.get(Number(id));
  }

  /** The customer's purchases, newest first. */
  boughtBy(customerId: number) {
    return [...this.known.values()]
      .filter((order) => order.customerId === customerId && isPaid(order))
      .sort((one, other) => ((one.purchased ?? '') < (other.purchased ?? '') ? 1 : -1));
  }

  isOpen(order: Order) {
    return order.state === 'Incomplete' && order.expiry >= timeText(this.clock.now());
  }

  create(posted: PostedTrip, owner: NewOrder) {
    const order: Order = {
      ...owner,
      id: this.newId(),
      deviceToken: randomUUID(),
      state: 'Incomplete',
      expiry: timeText(+this.clock.now() + BASKET_EXPIRY_MIN * 60_000),
      trips: [],
      payments: {},
    };
    order.trips.push(this.makeTrip(posted, order));
    this.all.set(order.id, order);
    return order;
  }

  addTrip(order: Order, posted: PostedTrip) {
    if (!this.isOpen(order)) {
      throw new OrderProblem('The order can no longer be changed.');
    }
    if (order.trips.length >= MAX_TRIPS) {
      const message = `An order holds at most ${MAX_TRIPS} trips.`;
      throw new OrderProblem(message, Number(API_ERROR_CODES.tripsLimit));
    }
    order.trips.push(this.makeTrip(posted, order));
  }

  /** Removes one trip from a basket, or all of them; the order itself stays. */
  removeTrips(order: Order, tripId?: number) {
    if (order.state !== 'Incomplete') {
      throw new OrderProblem('The order is paid.');
    }
    order.trips = order.trips.filter(({ id }) => tripId !== undefined && id !== tripId);
  }

  /** Whether a journey has this many advance tickets left. */
  hasAdvance(journey: Pick<Journey, 'legs'>, count = 1) {
    return this.advanceSold(idOfJourney(journey)) + count <= ADVANCE_TICKETS;
  }

  /** Pays the order by card, whatever its price, and issues its tickets. */
  pay(id: number | string) {
    const order = this.byId(id);
    if (order?.state !== 'Incomplete') {
      throw new OrderProblem(`There is no open order "${id}".`);
    }
    const paymentId = String(this.newId());
    const card = { transactionId: `T${paymentId}`, cardType: 'VISA_DEBIT', cardPan: '0006' };
    this.complete(order, { hostedCards: [{ id: paymentId, amount: totalOf(order), ...card }] });
    return order;
  }

  /** Records the payments and issues the tickets. */
  complete(order: Order, payments: Order['payments']) {
    order.payments = payments;
    order.state = 'Complete';
    order.purchased = timeText(this.clock.now());
    if (order.delivery?.internalName === 'collect-from-station') {
      order.collectionReference = String(this.newId()).padStart(8, 'C');
    }
  }

  private makeTrip(posted: PostedTrip, order: Order): Trip {
    const trip = makeTrip(posted, this.offers, this.newId);
    if (!trip) {
      throw new OrderProblem('The trip names no fare, or one that is not on offer.');
    }
    for (const { offer, tickets } of trip.fares) {
      const { journeyId, promotion } = offer;
      if (journeyId && this.advanceSold(journeyId) + tickets.length > ADVANCE_TICKETS) {
        const message = 'No tickets are left at this price.';
        throw new OrderProblem(message, Number(API_ERROR_CODES.noAvailability));
      }
      if (promotion?.isOnce && this.isUsed(promotion.code, order.customerId, order)) {
        const message = 'This discount code is already in use in another order.';
        throw new OrderProblem(message, Number(API_ERROR_CODES.promoAlreadyInUse));
      }
    }
    return trip;
  }

  /** The discount for a code; without a customer, the one for guests. */
  promotionFor(promoCode: string | null | undefined, customerId: number | null | undefined) {
    const promotion = promotionByCode(promoCode ?? '');
    const isOver =
      promotion?.hasEnded ||
      (promotion?.isOnce && this.isUsed(promotion.code, customerId ?? undefined));
    return isOver ? undefined : promotion;
  }

  /** Whether the customer has used the code in an order that is paid or still open. */
  isUsed(promoCode: string, customerId: number | undefined, butFor?: Order) {
    return (
      customerId !== undefined &&
      [...this.known.values()].some(
        (order) =>
          order !== butFor &&
          order.customerId === customerId &&
          (isPaid(order) || this.isOpen(order)) &&
          promotionOf(order)?.code === promoCode,
      )
    );
  }

  private advanceSold(journeyId: string) {
    return [...this.all.values()]
      .filter((order) => isPaid(order) || this.isOpen(order))
      .flatMap(faresOf)
      .filter(({ offer }) => offer.journeyId === journeyId)
      .reduce((total, { tickets }) => total + tickets.length, 0);
  }
}
