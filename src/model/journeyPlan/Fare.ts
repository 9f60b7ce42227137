/*
 * Models one fare on offer and answers questions about its passengers, price, class and validity.
 * The constructor copies the listed fields out of a plain record and turns the two end stations
 * into Station objects. After that nothing here changes the fare: each method derives its answer
 * from the fields on every call. The yes-or-no questions rest on the ticket type, while the
 * passenger and railcard counts come from the list of tickets, and both may be missing.
 */
import { FareClass } from '@/config/journeyPlanner';
import { dayPassTypes, roversRangersTypes } from '@/config/ticketTypes';
import { construct, fields, Model, resolveWith } from '../build';
import type { ServiceTime } from '../ServiceTime';
import { Station } from '../Station';

/**
 * Every flag is optional, and the methods of Fare that read these flags take a missing one as
 * false.
 */
export interface FareTicketType {
  readonly code?: string;
  readonly name?: string;
  readonly description?: string;
  readonly isReturn?: boolean;
  readonly isSeason?: boolean;
  readonly isFlexi?: boolean;
  readonly isAdvance?: boolean;
  readonly isFirstClass?: boolean;
}

/** One ticket type of a fare, with the number of passengers who get it. */
export interface FareTicket {
  readonly adults?: number;
  readonly children?: number;
  /** Pence. */
  readonly price?: number;
  /**
   * Not consulted by Fare.isFirstClass() or fareClass(), which go by the flag of the ticket type.
   */
  readonly isFirstClass?: boolean;
  readonly railcard?: { readonly code?: string; readonly name?: string };
}

export interface FareValidity {
  readonly from?: string;
  readonly until?: string;
  /** Whether the passenger may leave the train on the way and continue later. */
  readonly break?: boolean | null;
}

/**
 * Only the outward part carries a period, so Fare.duration() reads it from here and ignores the
 * return validity.
 */
export interface OutwardValidity extends FareValidity {
  readonly period?: { readonly months?: number; readonly days?: number };
}

type NamedStations = readonly { readonly name?: string }[];

/** A fare on offer; amounts are in pence. */
export class Fare extends Model {
  /** Orders refer to the fare by this id. */
  readonly id?: string;
  readonly category?: string;
  readonly origin?: Station;
  readonly destination?: Station;
  readonly alternateOrigins?: NamedStations;
  readonly alternateDestinations?: NamedStations;
  readonly ticketType?: FareTicketType;
  readonly tickets?: readonly FareTicket[];
  readonly route?: { readonly code?: string; readonly description?: string };
  readonly outwardValidity?: OutwardValidity;
  readonly returnValidity?: FareValidity;
  /**
   * getPrice() does not read this amount; it returns totalPrice.
   */
  readonly price?: number;
  /** Before a discount. */
  readonly originalTotalPrice?: number;
  /** What the customer pays. */
  readonly totalPrice?: number;
  readonly discountCode?: string;
  readonly discountName?: string;
  readonly discountPercent?: number;
  readonly discountDescription?: string;
  /** Must be sent back with the order. */
  readonly promotionalDiscountId?: number;
  readonly numberOfPasses?: number;
  readonly priceComparison?: { readonly numberOfTickets?: number };
  /** The first-class fare to show beside a standard season fare. */
  readonly ticketToCompareWith?: { readonly id?: string };
  readonly restriction?: string;
  readonly seatAvailability?: unknown;
  readonly utsZones?: unknown;
  readonly validFrom?: ServiceTime;
  readonly validUntil?: ServiceTime;

  constructor(record?: object) {
    super();
    construct<Fare>(this, record, {
      id: fields.string,
      category: fields.string,
      origin: resolveWith(Station),
      destination: resolveWith(Station),
      alternateOrigins: fields.records,
      alternateDestinations: fields.records,
      ticketType: fields.identity,
      tickets: fields.records,
      route: fields.identity,
      outwardValidity: fields.identity,
      returnValidity: fields.identity,
      price: fields.number,
      originalTotalPrice: fields.number,
      totalPrice: fields.number,
      discountCode: fields.identity,
      discountName: fields.identity,
      discountPercent: fields.identity,
      discountDescription: fields.string,
      promotionalDiscountId: fields.number,
      numberOfPasses: fields.number,
      priceComparison: fields.identity,
      ticketToCompareWith: fields.identity,
      restriction: fields.identity,
      seatAvailability: fields.identity,
      utsZones: fields.identity,
      validFrom: fields.serviceTime,
      validUntil: fields.serviceTime,
    });
  }

  /**
   * A count of 0 is dropped just like a missing one, so a ticket for children only does not appear
   * here.
   */
  adultTickets() {
    return (this.tickets ?? []).filter((ticket) => ticket.adults);
  }

  childTickets() {
    return (this.tickets ?? []).filter((ticket) => ticket.children);
  }

  /** A flexi season belongs to one person, however many passes it holds. */
  adults() {
    // Tickets for 2, 1 and 0 adults add up to 3; with a flexi ticket type the same list gives 1.
    return this.isFlexi()
      ? 1
      : this.adultTickets().reduce((total, { adults = 0 }) => total + adults, 0);
  }

  /**
   * Unlike adults(), this has no special case for a flexi season.
   */
  children() {
    return this.childTickets().reduce((total, { children = 0 }) => total + children, 0);
  }

  /**
   * A missing total becomes 0, which Fares.getCheapestOutwardAny() takes to mean "no price". Code
   * that must tell the two apart has to read totalPrice itself, as Fares.getCheapestFromList()
   * does.
   */
  getPrice() {
    return this.totalPrice ?? 0;
  }

  isReturn() {
    return this.ticketType?.isReturn ?? false;
  }

  isSeason() {
    return this.ticketType?.isSeason ?? false;
  }

  isFlexi() {
    return this.ticketType?.isFlexi ?? false;
  }

  isFirstClass() {
    return this.ticketType?.isFirstClass ?? false;
  }

  /**
   * Decided by the ticket type's code alone, looked up in the configured list; no flag of the
   * ticket type is involved.
   */
  isRoversRangers() {
    return roversRangersTypes.includes(this.getTicketTypeCode() ?? '');
  }

  isDayPass() {
    return dayPassTypes.includes(this.getTicketTypeCode() ?? '');
  }

  fareClass(): FareClass {
    return this.isFirstClass() ? FareClass.FIRST_CLASS : FareClass.STANDARD;
  }

  /** The fare's validity as an ISO 8601 duration, such as "P1M7D". */
  duration() {
    const { months, days } = this.outwardValidity?.period ?? {};
    // A part that is zero or missing is left out: 1 month and 0 days give "P1M", 0 months and 7
    // days give "P7D".
    return `P${months ? `${months}M` : ''}${days ? `${days}D` : ''}`;
  }

  getRouteCode() {
    return this.route?.code;
  }

  getTicketTypeCode() {
    return this.ticketType?.code;
  }

  /**
   * Gives one code for each ticket that has a railcard, not for each passenger, and keeps
   * duplicates. The empty array makes flatMap skip tickets without a code.
   */
  railcardCodes() {
    return (this.tickets ?? []).flatMap(({ railcard }) => railcard?.code ?? []);
  }
}
