/*
 * Models one journey of a plan and derives its times, duration, changes and state of cancellation.
 * The constructor builds the stops and legs from a plain record and then computes the number of
 * changes from the legs. Time questions go to the first and last stop, and questions about the
 * route go to the legs. The cancellation queries share one filtered list of legs, which stays
 * empty unless the journey is marked as cancelled.
 */
import { differenceInMinutes } from 'date-fns';
import { JourneyStatus, TransitModes } from '@/config/journeys';
import { construct, fields, Model, resolveAllWith, resolveWith } from '../build';
import { CancellationReason } from './CancellationReason';
import { Leg } from './Leg';
import { StationStop } from './StationStop';

export interface Bulletin {
  readonly title?: string;
  readonly description?: string;
  readonly url?: string;
  readonly category?: string;
  readonly severity?: 'P1' | 'P2' | 'P3';
  readonly alert?: boolean;
  readonly disruption?: boolean;
}

export class Journey extends Model {
  readonly id?: string;
  /** Where the journey departs first. */
  readonly origin?: StationStop;
  /** Where the journey arrives last. */
  readonly destination?: StationStop;
  /**
   * Derived from the legs; a value for it in the record is not used.
   */
  readonly changes: number;
  readonly legs?: readonly Leg[];
  readonly bulletins?: readonly Bulletin[];
  /** The path of the request for the calling points. */
  readonly callingPoints?: string;
  readonly isOvertaken?: boolean;
  /** True for a partly cancelled journey as well. */
  readonly isCancelled?: boolean;
  readonly status?: JourneyStatus;
  readonly cancellationReason?: CancellationReason;
  readonly isCheapest?: boolean;

  constructor(record?: object) {
    super();
    construct<Journey>(this, record, {
      id: fields.string,
      origin: resolveWith(StationStop),
      destination: resolveWith(StationStop),
      legs: resolveAllWith(Leg),
      bulletins: fields.records,
      callingPoints: fields.identity,
      isOvertaken: fields.boolean,
      isCancelled: fields.boolean,
      status: fields.identity,
      cancellationReason: resolveWith(CancellationReason),
      isCheapest: fields.boolean,
    });
    // Must come after construct(), which fills in the legs. Three legs give 2 changes, and the
    // lower bound keeps a journey without legs at 0.
    this.changes = Math.max((this.legs?.length ?? 0) - 1, 0);
  }

  /**
   * Gives the expected time by default; pass false for the scheduled one.
   */
  getDepartureDateTime(adjusted = true) {
    return this.origin?.time?.getTime(adjusted);
  }

  getArrivalDateTime(adjusted = true) {
    return this.destination?.time?.getTime(adjusted);
  }

  /** `hours` is 24 or more for a journey that takes longer than a day. */
  getTripDuration() {
    const minutes = this.getTripDurationInMinutes();
    // For example, 1529 minutes become 25 hours and 29 minutes.
    return minutes === undefined
      ? undefined
      : { hours: Math.trunc(minutes / 60), minutes: minutes % 60 };
  }

  /**
   * Uses the expected times at both ends and drops an incomplete minute. If either time is missing
   * there is no duration, which is not the same as 0.
   */
  getTripDurationInMinutes() {
    const departure = this.getDepartureDateTime();
    const arrival = this.getArrivalDateTime();
    return departure && arrival
      ? differenceInMinutes(arrival.toDate(), departure.toDate())
      : undefined;
  }

  isAdjustedDepartureTime() {
    return this.origin?.isAdjustedTime() ?? false;
  }

  isAdjustedArrivalTime() {
    return this.destination?.isAdjustedTime() ?? false;
  }

  /**
   * A missing status counts as disrupted too, since only the successful one is excluded.
   */
  isDisrupted() {
    return this.status !== JourneyStatus.SUCCESSFUL;
  }

  /**
   * Not the opposite of isMultileg(): a journey without legs is neither.
   */
  isSingleLeg() {
    return this.legs?.length === 1;
  }

  isMultileg() {
    return this.changes > 0;
  }

  getFirstLeg() {
    return this.legs?.[0];
  }

  getLastLeg() {
    return this.legs?.at(-1);
  }

  hasBusReplacement() {
    const isBus = (leg: Leg) => leg.serviceDetails?.mode === TransitModes.REPLACEMENT_BUS;
    return this.legs?.some(isBus) ?? false;
  }

  /** Empty while the journey still runs, even if single stops are cancelled. */
  private get cancelledLegs() {
    return this.isCancelled ? (this.legs ?? []) : [];
  }

  /**
   * Answers for direct journeys only, and requires every boarding stop of the leg to be cancelled.
   */
  isCancelledAtOrigin() {
    return this.isSingleLeg() && this.cancelledLegs.some((leg) => leg.isFullyCancelledAtOrigin());
  }

  isCancelledAtDestination() {
    return (
      this.isSingleLeg() && this.cancelledLegs.some((leg) => leg.isFullyCancelledAtDestination())
    );
  }

  /**
   * Looks at the whole first leg, so a cancelled last stop of that leg counts as well. On a direct
   * journey this gives the same answer as isPartiallyCancelledAtDestination().
   */
  isPartiallyCancelledAtOrigin() {
    return this.cancelledLegs[0]?.isPartiallyCancelled() ?? false;
  }

  isPartiallyCancelledAtDestination() {
    return this.cancelledLegs.at(-1)?.isPartiallyCancelled() ?? false;
  }

  /**
   * True if any leg of a journey with changes has a cancelled stop, even when all its legs are
   * fully cancelled; it does not exclude isFullyCancelled().
   */
  isPartiallyCancelled() {
    return !this.isSingleLeg() && this.cancelledLegs.some((leg) => leg.isPartiallyCancelled());
  }

  isFullyCancelled() {
    // The first check is needed because every() is true for an empty list, so a running journey
    // would otherwise count as fully cancelled. For the same reason a cancelled journey without
    // legs does count.
    return this.isCancelled === true && this.cancelledLegs.every((leg) => leg.isFullyCancelled());
  }
}
