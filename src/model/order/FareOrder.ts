/*
 * Builds a fare from a record and answers questions about it through its parts. The ticket type
 * decides what kind of fare it is, the tickets give counts, prices and groups, and the journeys
 * give times and validity. Without a ticket type the kind tests answer false, and without journeys
 * the times are undefined.
 */
import { construct, fields, Model, resolveAllWith, resolveWith } from '../build';
import { Station } from '../Station';
import { JourneyOrder } from './JourneyOrder';
import { Railcard } from './Railcard';
import { Route } from './Route';
import { TicketOrder } from './TicketOrder';
import { TicketType } from './TicketType';
import { groupRailcards, groupTickets, sumOf } from './ticketGroups';

/** A fare that was bought or is in the basket. */
export class FareOrder extends Model {
  readonly id?: string;
  readonly fareId?: number;
  readonly origin?: Station;
  readonly destination?: Station;
  readonly via?: Station;
  readonly avoid?: Station;
  readonly routeCode?: Route;
  readonly ticketTypeCode?: TicketType;
  readonly smartTicketTypeCode?: string;
  readonly assistedTrip?: boolean;
  readonly crossLondon?: boolean;
  readonly restrictionCode?: string;
  readonly outwardJourney?: JourneyOrder;
  readonly returnJourney?: JourneyOrder;
  /**
   * The defaults are set after super() returns and before construct runs, so the record's lists
   * replace them and not the other way round.
   */
  readonly tickets: readonly TicketOrder[] = [];
  readonly railcards: readonly Railcard[] = [];

  constructor(record?: object) {
    super();
    construct<FareOrder>(this, record, {
      id: fields.string,
      fareId: fields.number,
      origin: resolveWith(Station),
      destination: resolveWith(Station),
      via: resolveWith(Station),
      avoid: resolveWith(Station),
      routeCode: resolveWith(Route),
      ticketTypeCode: resolveWith(TicketType),
      smartTicketTypeCode: fields.string,
      assistedTrip: fields.boolean,
      crossLondon: fields.boolean,
      restrictionCode: fields.string,
      outwardJourney: resolveWith(JourneyOrder),
      returnJourney: resolveWith(JourneyOrder),
      tickets: resolveAllWith(TicketOrder),
      railcards: resolveAllWith(Railcard),
    });
  }

  isSeason() {
    // Season, flexi, return, advance and first class are read as plain values of the ticket type.
    // The tests from isDayPass on are methods there and need the call, as a bare method reference
    // would be truthy.
    return this.ticketTypeCode?.isSeason ?? false;
  }

  isFlexi() {
    return this.ticketTypeCode?.isFlexi ?? false;
  }

  isReturn() {
    return this.ticketTypeCode?.isReturn ?? false;
  }

  isAdvance() {
    return this.ticketTypeCode?.isAdvance ?? false;
  }

  isFirstClass() {
    return this.ticketTypeCode?.isFirstClass ?? false;
  }

  isDayPass() {
    return this.ticketTypeCode?.isDayPass() ?? false;
  }

  isPlusBus() {
    return this.ticketTypeCode?.isPlusBus() ?? false;
  }

  isOpenGolf() {
    return this.ticketTypeCode?.isOpenGolf() ?? false;
  }

  isOpenReturn() {
    return this.ticketTypeCode?.isOpenReturn() ?? false;
  }

  isSmartCarnet() {
    return this.ticketTypeCode?.isSmartCarnet() ?? false;
  }

  isRoversRangers() {
    return this.ticketTypeCode?.isRoversRangers() ?? false;
  }

  /**
   * Whatever is not excluded can be reordered. That includes a fare with no ticket type, and a new
   * kind of ticket until it is listed here.
   */
  isReorderable() {
    return !(
      this.isPlusBus() ||
      this.isAdvance() ||
      this.isDayPass() ||
      this.isRoversRangers() ||
      this.isOpenGolf()
    );
  }

  fareClass() {
    return this.isFirstClass() ? 'first-class' : 'standard';
  }

  adultTickets() {
    // A ticket for both adults and children appears in this list and in childTickets. The test is
    // for exactly 0, so an undefined count would also pass.
    return this.tickets.filter((ticket) => ticket.adults !== 0);
  }

  childTickets() {
    return this.tickets.filter((ticket) => ticket.children !== 0);
  }

  /** A flexi season belongs to one person, however many tickets it holds. */
  adults() {
    return this.isFlexi() ? 1 : sumOf(this.tickets, 'adults');
  }

  children() {
    // Not fixed for a flexi season, unlike the other two counts, so there adults plus children
    // need not equal passengers.
    return sumOf(this.tickets, 'children');
  }

  passengers() {
    return this.isFlexi() ? 1 : this.adults() + this.children();
  }

  /** Pence. */
  getTotalPrice(tickets = this.tickets) {
    return sumOf(tickets, 'price');
  }

  railcardCodes() {
    // A ticket without a code contributes an empty array, which flatMap drops. Codes are not made
    // unique: two tickets with NEW give NEW twice.
    return this.tickets.flatMap(({ railcard }) => railcard?.code || []);
  }

  getGroupedRailcards() {
    return groupRailcards(this.tickets);
  }

  groupedTickets() {
    return groupTickets(this.tickets);
  }

  hasAssistedTravel() {
    return this.assistedTrip ?? false;
  }

  getRefundableTickets() {
    return this.tickets.filter((ticket) => ticket.isRefundable);
  }

  hasRefundableTickets() {
    return this.tickets.some((ticket) => ticket.isRefundable);
  }

  isPrinted() {
    // True for a fare with no tickets, because every holds for an empty list.
    return this.tickets.every((ticket) => ticket.printed);
  }

  getDepartureTime() {
    return this.outwardJourney?.getDepartureTime();
  }

  getArrivalTime() {
    return this.outwardJourney?.getArrivalTime();
  }

  getValidFrom() {
    // The return journey is chosen as a whole: if it exists but has no date, the result is
    // undefined and the outward date is not used.
    return (this.returnJourney ?? this.outwardJourney)?.validFrom;
  }

  getValidFromTime() {
    return this.getValidFrom();
  }

  getValidTo() {
    return (this.returnJourney ?? this.outwardJourney)?.validTo;
  }

  getValidToTime() {
    return this.getValidTo();
  }

  getOutwardValidityPeriodDuration() {
    const period = this.outwardJourney?.validityPeriod ?? '';
    // For 0115 the slices are 01 and 15, and Number drops the leading zero: 1 month and 15 days.
    return { months: Number(period.slice(0, 2)), days: Number(period.slice(2, 4)) };
  }

  /** The validity as an ISO 8601 duration, such as "P1M15D". */
  duration() {
    const { months, days } = this.getOutwardValidityPeriodDuration();
    // Zero parts are left out: 0007 gives P7D, and 0000 leaves a bare P.
    return `P${months ? `${months}M` : ''}${days ? `${days}D` : ''}`;
  }

  getRouteCode() {
    return this.routeCode?.code;
  }

  getTicketTypeCode() {
    return this.ticketTypeCode?.code;
  }
}
