/*
 * Turns the answer of a journey search into two lists of services and answers questions about
 * them. The constructor drops null records, sorts the rest by scheduled departure and builds a
 * `Service` from each, then takes the lowest pay-as-you-go price of either direction from the
 * built services. `getFirstService` and `getLastService` rely on that order and do not sort again,
 * while `getList` sorts a copy by departure or arrival.
 */
import { JourneyDirections, TimeTypes } from '@/config/journeyPlanner';
import { construct, Model, resolveAllWith } from '../build';
import type { ServiceTime } from '../ServiceTime';
import { Error as JourneyPlanError } from './Error';
import type { Fare } from './Fare';
import { Service } from './Service';

/** The fields that are read before the models are built. */
interface ServiceRecord {
  readonly journey?: {
    readonly origin?: { readonly time?: { readonly scheduledTime?: string | ServiceTime } };
  };
}

type ServiceRecords = readonly (ServiceRecord | null)[];

export interface JourneyPlanAnswer {
  readonly result?: {
    readonly outward?: ServiceRecords | null;
    readonly return?: ServiceRecords | null;
  } | null;
  readonly errors?: unknown;
}

const scheduledDeparture = ({ journey }: ServiceRecord) =>
  journey?.origin?.time?.scheduledTime ?? '';

const build = (records?: ServiceRecords | null) => {
  const inOrder = (records ?? [])
    .filter((record) => record !== null)
    .sort((a, b) => {
      // The times are compared as they stand, so ISO texts of one format sort by time. A missing
      // time becomes an empty text and goes before the other texts.
      const [first, second] = [scheduledDeparture(a), scheduledDeparture(b)];
      return first < second ? -1 : first > second ? 1 : 0;
    });
  return inOrder.map((record) => new Service(record));
};

/** Infinity means that there is no price, so any other price is lower. */
const getLowestOysterPrice = (services: readonly Service[]) =>
  Math.min(...services.map(({ oysterPrice }) => oysterPrice ?? Number.POSITIVE_INFINITY)) ||
  Number.POSITIVE_INFINITY;

/** A journey plan: the services of both directions, sorted by scheduled departure. */
export class Services extends Model {
  readonly outward: readonly Service[] = [];
  readonly inward: readonly Service[] = [];
  readonly errors?: readonly JourneyPlanError[];
  readonly outwardOysterPrice: number = Number.POSITIVE_INFINITY;
  readonly inwardOysterPrice: number = Number.POSITIVE_INFINITY;

  constructor(answer?: JourneyPlanAnswer | null) {
    super();
    // Built first because the prices are read from the finished services, and because the answer
    // holds these lists under `result`, with the inward one named `return`.
    const outward = build(answer?.result?.outward);
    const inward = build(answer?.result?.return);
    construct<Services>(this, answer, {
      outward,
      inward,
      errors: resolveAllWith(JourneyPlanError),
      outwardOysterPrice: getLowestOysterPrice(outward),
      inwardOysterPrice: getLowestOysterPrice(inward),
    });
  }

  hasOutwardServices() {
    return this.outward.length > 0;
  }

  hasInwardServices() {
    return this.inward.length > 0;
  }

  hasServices() {
    return this.hasOutwardServices() || this.hasInwardServices();
  }

  /**
   * If a return fare was selected for the outward journey, only the return journeys on which it is
   * valid.
   */
  getServicesForDirection(direction: JourneyDirections, fare?: Fare) {
    // The values of `direction` double as the names of the two list fields, so they must be
    // renamed together.
    return direction === JourneyDirections.INWARD && fare?.isReturn()
      ? this.inward.filter((service) => service.isValidWithFare(fare))
      : this[direction];
  }

  getList(direction: JourneyDirections, timeType: TimeTypes = TimeTypes.DEPART, fare?: Fare) {
    const scheduledTime = ({ journey }: Service) =>
      (timeType === TimeTypes.DEPART
        ? journey.getDepartureDateTime(false)
        : journey.getArrivalDateTime(false)
      )?.getTimestamp() ?? 0;
    // The copy matters: `sort` works in place and would otherwise reorder the model's own list. A
    // service without the time counts as 0.
    return [...this.getServicesForDirection(direction, fare)].sort(
      (a, b) => scheduledTime(a) - scheduledTime(b),
    );
  }

  getFirstService(direction: JourneyDirections) {
    return this[direction][0];
  }

  getLastService(direction: JourneyDirections) {
    return this[direction].at(-1);
  }

  getOysterTotalPrice(withInward = false) {
    // Infinity plus a price stays infinity, so the total has no price as soon as one direction
    // that it includes lacks one.
    return this.outwardOysterPrice + (withInward ? this.inwardOysterPrice : 0);
  }

  isEarliestReturn() {
    return this.errors?.some((error) => error.isEarlyReturnError()) ?? false;
  }

  hasDisruptedServices() {
    return [...this.outward, ...this.inward].some((service) => service.isDisrupted());
  }
}
