/*
 * Models one trip of an order and answers questions about its type, fares, times, price and
 * tickets. Most answers start from getType, which derives the type from the filled fare slots on
 * each call. The type then selects the journey fares, and totals, tickets and the printed state
 * are computed from those. Bus fares stay separate and join the journey fares only in getProducts.
 */
import { TripOrderTypes } from '@/config/ticketTypes';
import { construct, fields, Model, resolveWith } from '../build';
import { TripFaresOrder } from './TripFaresOrder';

/**
 * One empty instance is the initial value of fares for all trips, so methods can read the slots
 * without checking fares itself. Because it is shared, it must not be modified.
 */
const noFares = new TripFaresOrder();

const typesWithoutJourney: readonly TripOrderTypes[] = [
  TripOrderTypes.DAYPASS,
  TripOrderTypes.SEASON,
  TripOrderTypes.ROVERSRANGERS,
];

/**
 * FARE_ONLY is in neither this list nor the one above, so such a trip needs a journey but is not a
 * day trip.
 */
const dayTypes: readonly TripOrderTypes[] = [
  TripOrderTypes.SINGLE,
  TripOrderTypes.RETURN,
  TripOrderTypes.RETURN_SINGLE,
  TripOrderTypes.RETURN_SINGLES,
];

const getFaresOfType = (type: TripOrderTypes, fares: TripFaresOrder) => {
  switch (type) {
    case TripOrderTypes.DAYPASS:
      return [fares.getDayPassFare()];
    case TripOrderTypes.ROVERSRANGERS:
      return [fares.getRoversRangersFare()];
    case TripOrderTypes.SEASON:
      return [fares.season];
    case TripOrderTypes.RETURN:
      return [fares.return];
    case TripOrderTypes.FARE_ONLY:
      return [fares.fareOnly];
    default:
      // Covers SINGLE, RETURN_SINGLE and RETURN_SINGLES. A slot may be empty here, and
      // getJourneyFares filters it out.
      return [fares.outwardSingle, fares.returnSingle];
  }
};

export class TripOrder extends Model {
  /** A path, such as "orders/12/trips/34". */
  readonly id: string = '';
  readonly bookingStatus?: unknown;
  readonly bookingReference?: unknown;
  readonly fares: TripFaresOrder = noFares;
  /** Whether the tickets are delivered to a smartcard. */
  readonly itso?: boolean;
  readonly selfPrintPassenger?: unknown;

  constructor(record?: object) {
    super();
    construct<TripOrder>(this, record, {
      id: fields.id,
      bookingStatus: fields.identity,
      bookingReference: fields.identity,
      fares: resolveWith(TripFaresOrder),
      itso: fields.boolean,
      selfPrintPassenger: fields.identity,
    });
  }

  /**
   * The order of the checks is the precedence. Day passes and rovers come first because they are
   * recognised by their ticket and may occupy a slot such as return, which would otherwise decide
   * the type. A trip without any fares ends up as SINGLE.
   */
  getType(): TripOrderTypes {
    const { fares } = this;
    if (fares.getDayPassFare()) {
      return TripOrderTypes.DAYPASS;
    }
    if (fares.getRoversRangersFare()) {
      return TripOrderTypes.ROVERSRANGERS;
    }
    if (fares.season) {
      return TripOrderTypes.SEASON;
    }
    if (fares.return) {
      return TripOrderTypes.RETURN;
    }
    if (fares.fareOnly) {
      return TripOrderTypes.FARE_ONLY;
    }
    if (fares.returnSingle) {
      return fares.outwardSingle ? TripOrderTypes.RETURN_SINGLES : TripOrderTypes.RETURN_SINGLE;
    }
    return TripOrderTypes.SINGLE;
  }

  /** The fares without those for buses, which `getPlusBusFares` returns. */
  getJourneyFares() {
    return getFaresOfType(this.getType(), this.fares).filter((fare) => fare !== undefined);
  }

  /**
   * The precedence differs from that of getType: with both return and fareOnly filled, the type is
   * RETURN but this gives the fareOnly fare. A trip with only a returnSingle has no outward fare.
   */
  getOutwardFare() {
    const { fares } = this;
    return (
      fares.fareOnly ??
      fares.getDayPassFare() ??
      fares.season ??
      fares.return ??
      fares.outwardSingle
    );
  }

  /**
   * A return fare covers both directions, so getOutwardFare can give the same fare.
   */
  getInwardFare() {
    return this.fares.returnSingle ?? this.fares.return;
  }

  getOutwardJourney() {
    return this.getOutwardFare()?.outwardJourney;
  }

  getEarliestTime() {
    const journey = this.getOutwardJourney();
    // A day pass, season or rover is not tied to a train, so its start of validity counts even if
    // the journey has a departure. Other trips use validFrom only when no departure time is known.
    return (this.needsJourney() ? journey?.getDepartureTime() : undefined) ?? journey?.validFrom;
  }

  needsJourney() {
    return !typesWithoutJourney.includes(this.getType());
  }

  isDay() {
    return dayTypes.includes(this.getType());
  }

  isSingle() {
    return this.getType() === TripOrderTypes.SINGLE;
  }

  isFareOnly() {
    return this.getType() === TripOrderTypes.FARE_ONLY;
  }

  isSeason() {
    return this.getType() === TripOrderTypes.SEASON;
  }

  isFlexi() {
    return this.fares.season?.isFlexi() ?? false;
  }

  getTotalMaxAdults() {
    // Takes the largest fare and not the sum, since the same people travel out and back: fares for
    // 1 and 2 adults give 2. The leading 0 is the result without fares, where Math.max alone would
    // give -Infinity.
    return Math.max(0, ...this.getJourneyFares().map((fare) => fare.adults()));
  }

  getTotalMaxChildren() {
    return Math.max(0, ...this.getJourneyFares().map((fare) => fare.children()));
  }

  /** In pence, without bus fares. */
  getTotalPrice() {
    return this.getJourneyFares().reduce((total, fare) => total + fare.getTotalPrice(), 0);
  }

  getTickets() {
    return this.getJourneyFares().flatMap((fare) => fare.tickets);
  }

  getDayPassFare() {
    return this.fares.getDayPassFare();
  }

  getSeasonFare() {
    return this.fares.season;
  }

  getFareOnlyFare() {
    return this.fares.fareOnly;
  }

  getSmartCarnetFare() {
    return this.fares.getSmartCarnetFare();
  }

  hasDayPassFare() {
    return this.getDayPassFare() !== undefined;
  }

  hasSeasonFare() {
    return this.getSeasonFare() !== undefined;
  }

  hasFareOnlyFare() {
    return this.getFareOnlyFare() !== undefined;
  }

  hasSmartCarnetFare() {
    return this.getSmartCarnetFare() !== undefined;
  }

  getPlusBusFares() {
    return this.fares.plusBus?.getFares() ?? [];
  }

  getProducts() {
    return [...this.getJourneyFares(), ...this.getPlusBusFares()];
  }

  isSmartcard() {
    return this.itso ?? false;
  }

  isPrinted() {
    // Tickets on a smartcard never count as printed. Without journey fares, every gives true, so
    // such a trip counts as printed unless it is on a smartcard.
    return !this.isSmartcard() && this.getJourneyFares().every((fare) => fare.isPrinted());
  }

  hasRefundableTicket() {
    // Looks at bus fares too, unlike getTickets and getTotalPrice, so a trip can qualify through a
    // bus ticket alone.
    return this.getProducts().some((fare) => fare.hasRefundableTickets());
  }

  getCleanId() {
    // Takes what follows the last "/trips/" after "orders/", with or without a leading slash:
    // "orders/12/trips/34" gives "34". An id of any other form is returned unchanged.
    return /orders\/.*\/trips\/(.*)$/.exec(this.id)?.[1] ?? this.id;
  }
}
