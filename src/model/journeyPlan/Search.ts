/*
 * Holds what a customer searches for, turns it into the body of a request and derives follow-up
 * searches. The body is computed from the fields and the current time, so the same search can give
 * different ranges later on. The follow-up methods never change the search they are called on:
 * each returns a copy made with immer. Earlier and later searches take their new time from the
 * services already found, or shift the window if there are none.
 */
import { addMinutes, differenceInHours, subHours, subMinutes } from 'date-fns';
import { castDraft, produce } from 'immer';
import {
  INBOUND_TIME_DIFF,
  JourneyDirections,
  JP_MAX_BACK_SEARCH_HOURS,
  JP_WINDOW_TIME_HOURS,
  NUM_JOURNEYS_PER_SCREEN,
  TicketTypes,
  TimeTypes,
} from '@/config/journeyPlanner';
import { AppTenants } from '@/config/tenants';
import { construct, fields, Model, resolveAllWith, resolveWith } from '../build';
import { Railcard } from '../order/Railcard';
import { ServiceTime } from '../ServiceTime';
import { Station } from '../Station';
import type { Services } from './Services';
import { Timeband } from './Timeband';

/**
 * Gives null, not an empty list, when there is no station or it has no code.
 */
const toNlcList = (station?: Station) => (station?.nlc ? [station.nlc] : null);

export class Search extends Model {
  readonly id?: string;
  readonly origin?: Station;
  readonly destination?: Station;
  readonly via?: Station;
  readonly avoid?: Station;
  readonly ticketType: TicketTypes = TicketTypes.SINGLE;
  readonly outboundTimeband?: Timeband;
  readonly returnTimeband?: Timeband;
  readonly adults: number = 1;
  readonly children: number = 0;
  readonly groupSave: boolean = false;
  readonly showCheapest: boolean = false;
  readonly realTime: boolean = false;
  /** When false, results are sorted by arrival. */
  readonly sortByDeparture: boolean = true;
  readonly railcards: readonly Railcard[] = [];
  readonly customerId?: number;
  readonly promoCode?: string;
  /** Allows outward journeys that left in the past. */
  readonly loadEarlier?: boolean;
  /** For each direction. */
  readonly numJourneys = NUM_JOURNEYS_PER_SCREEN;

  /**
   * `numJourneys` is not among the fields taken from the record, so it keeps its fixed value.
   */
  constructor(record?: object) {
    super();
    construct<Search>(this, record, {
      id: fields.string,
      origin: resolveWith(Station),
      destination: resolveWith(Station),
      via: resolveWith(Station),
      avoid: resolveWith(Station),
      ticketType: fields.identity,
      outboundTimeband: resolveWith(Timeband),
      returnTimeband: resolveWith(Timeband),
      adults: fields.number,
      children: fields.number,
      groupSave: fields.boolean,
      showCheapest: fields.boolean,
      realTime: fields.boolean,
      sortByDeparture: fields.boolean,
      railcards: resolveAllWith(Railcard),
      customerId: fields.number,
      promoCode: fields.string,
      loadEarlier: fields.boolean,
    });
  }

  isReturn() {
    return this.ticketType === TicketTypes.RETURN;
  }

  isOpenReturn() {
    return this.ticketType === TicketTypes.OPEN_RETURN;
  }

  /** One code for each railcard, so a quantity of 2 gives the code twice. */
  serializeRailcards() {
    return this.railcards.flatMap(({ code, quantity }) => Array<string>(quantity).fill(code));
  }

  /**
   * Applies only to a return search with both times set; everything else passes. The return must
   * be strictly later, so equal times fail.
   */
  validateDepartBeforeArrive() {
    const outward = this.outboundTimeband?.datetime;
    const inward = this.returnTimeband?.datetime;
    return this.isReturn() && outward && inward ? inward > outward : true;
  }

  isValid() {
    return this.validateDepartBeforeArrive();
  }

  /**
   * Many values may be undefined, and those keys vanish when the body becomes JSON. The range for
   * the return is included only for a return search, not for an open return.
   */
  getRequestBody(tenant: AppTenants) {
    const railcards = this.serializeRailcards();
    return {
      customerId: this.customerId,
      origin: this.origin?.nlc,
      destination: this.destination?.nlc,
      outward: this.outboundTimeband?.toRange({ truncateStart: this.getEarliestDeparture() }),
      openReturn: this.isOpenReturn(),
      adults: this.adults,
      children: this.children,
      disableGroupSavings: this.groupSave,
      numJourneys: this.numJourneys,
      showCheapest: this.showCheapest,
      doRealTime: this.realTime,
      keepAllZoneFares: false,
      filterFares: true,
      preferences: {
        avoid: toNlcList(this.avoid),
        via: toNlcList(this.via),
        loadEarlier: this.loadEarlier,
      },
      channel: 'app',
      promoCode: this.promoCode,
      serviceProviders: tenant === AppTenants.PEMBERLO ? ['pb'] : undefined,
      return: this.isReturn() ? this.getReturnRange() : undefined,
      railcards: railcards.length > 0 ? railcards : undefined,
    };
  }

  /**
   * With loadEarlier at 10:00 and a limit of four hours this gives 06:01; the extra minute keeps
   * the start inside the limit. A return search is never let into the past.
   */
  private getEarliestDeparture() {
    const now = new Date();
    return this.loadEarlier && !this.isReturn()
      ? addMinutes(subHours(now, JP_MAX_BACK_SEARCH_HOURS), 1)
      : now;
  }

  /**
   * The return may not start before the outward window's own start plus the minimum gap. That
   * start is the one requested, not the one cut to the current time: 09:00 gives 09:15 even at
   * 10:00.
   */
  private getReturnRange() {
    const outwardStart = this.outboundTimeband?.getStart();
    return this.returnTimeband?.toRange({
      truncateStart: outwardStart && addMinutes(outwardStart, INBOUND_TIME_DIFF),
    });
  }

  /**
   * The search for journeys before the first one listed, no further back than the back end allows.
   */
  searchEarlier(services: Services, direction: JourneyDirections) {
    return this.moveTimeband(direction, (timeband) => {
      // Passing false takes the scheduled arrival, whereas searchLater() goes by the expected
      // departure.
      const arrival = services.getFirstService(direction)?.journey.getArrivalDateTime(false);
      // Asks for arrivals up to a minute after the first one listed, so 12:30 gives 12:31. Without
      // services the window moves back as a whole.
      const earlier = arrival
        ? timeband.setArriveDepart(TimeTypes.ARRIVE).setTime(arrival.plus({ minutes: 1 }))
        : timeband.setEarlier();
      const now = new Date();
      // The difference is rounded down to full hours, so with a three-hour window 3 hours 58
      // minutes still pass and 4 hours do not. Beyond that, the search restarts with departures
      // from half an hour ago.
      return differenceInHours(now, earlier.getStart()) > JP_WINDOW_TIME_HOURS
        ? earlier.setArriveDepart(TimeTypes.DEPART).setTime(new ServiceTime(subMinutes(now, 30)))
        : earlier;
    });
  }

  /** The search for journeys after the last one listed. */
  searchLater(services: Services, direction: JourneyDirections) {
    return this.moveTimeband(direction, (timeband) => {
      // The new window starts at this departure itself, so the last service listed can turn up
      // again.
      const departure = services.getLastService(direction)?.journey.getDepartureDateTime();
      return departure
        ? timeband.setArriveDepart(TimeTypes.DEPART).setTime(departure)
        : timeband.setLater();
    });
  }

  /**
   * Replaces the timeband of one direction in a copy and leaves the other one shared with this
   * search. If that direction has no timeband, `move` is not called and the field stays undefined.
   */
  private moveTimeband(direction: JourneyDirections, move: (timeband: Timeband) => Timeband) {
    const name = direction === JourneyDirections.OUTWARD ? 'outboundTimeband' : 'returnTimeband';
    const timeband = this[name];
    return produce<Search>(this, (search) => {
      search[name] = timeband && castDraft(move(timeband));
    });
  }

  /**
   * Called without an argument, it switches live times off.
   */
  searchRealTime(realTime = false) {
    return produce<Search>(this, (search) => {
      search.realTime = realTime;
    });
  }
}
