/*
 * Wraps one journey and its fares, and answers questions about price, punctuality, cancellation
 * and ticket collection. Price questions pass to the fares and cancellation questions to the
 * journey, so the rules for them live in those models. The time checks are worked out here from
 * the journey's departure, and some compare it with the current clock, so their answers change as
 * time passes.
 */
import { differenceInMinutes } from 'date-fns';
import type { JourneyDirections } from '@/config/journeyPlanner';
import { SEVERE_DELAY_IN_MINS_THRESHOLD } from '@/config/journeys';
import { construct, fields, Model, resolveWith } from '../build';
import type { Fare } from './Fare';
import { Fares } from './Fares';
import { Journey } from './Journey';

const MINUTE = 60_000;

/** Reads the minutes of a duration such as "PT5M"; hours are ignored. */
const readMinutes = (duration: string) => Number(/T.*?(\d+)M/.exec(duration)?.[1] ?? 0);

/** A journey on offer, with its fares. */
export class Service extends Model {
  readonly journey: Journey = new Journey();
  readonly fares: Fares = new Fares();
  /** The pay-as-you-go price in pence. */
  readonly oysterPrice?: number;

  constructor(record?: object) {
    super();
    construct<Service>(this, record, {
      journey: resolveWith(Journey),
      fares: resolveWith(Fares),
      oysterPrice: fields.number,
    });
  }

  getCheapestFare(direction: JourneyDirections) {
    return this.getCheapestForDirection(direction);
  }

  getCheapestForDirection(direction: JourneyDirections) {
    return this.fares.getCheapestForDirection(direction);
  }

  getCheapestInwardSinglePrice() {
    return this.fares.getCheapestInwardSinglePrice();
  }

  getCheapestTotalPrice() {
    return this.fares.getCheapestTotalPrice();
  }

  /** Negative when the train leaves early. */
  getDepartureDelayInMinutes() {
    const scheduled = this.journey.getDepartureDateTime(false);
    const adjusted = this.journey.getDepartureDateTime();
    // Whole minutes, cut towards zero: 10:09:59 instead of 10:00 gives 9, and 09:58:30 gives -1.
    // Without both times the delay is 0.
    return scheduled && adjusted ? differenceInMinutes(adjusted.toDate(), scheduled.toDate()) : 0;
  }

  isCancelled() {
    return this.journey.isCancelled ?? false;
  }

  isDelayed() {
    return this.journey.isAdjustedDepartureTime();
  }

  isDisrupted() {
    return this.journey.isDisrupted();
  }

  /**
   * Whether there is time to collect a ticket before the train leaves; collecting takes `duration`,
   * such as "PT5M".
   */
  isCollectable(duration: string) {
    const departure = this.journey.getDepartureDateTime()?.getTimestamp() ?? 0;
    // Strictly less: at 10:00 with "PT5M", a train leaving at 10:05 is too early, one at 10:06 is
    // not. A missing departure became 0 and so gives false.
    return Date.now() + readMinutes(duration) * MINUTE < departure;
  }

  isHistoric() {
    const departure = this.journey.getDepartureDateTime();
    return departure !== undefined && departure.getTimestamp() < Date.now();
  }

  isSeverelyDelayed(minutes?: number) {
    // `||` rather than `??`, so 0 as well as undefined falls back to the service's own delay.
    return (minutes || this.getDepartureDelayInMinutes()) >= SEVERE_DELAY_IN_MINS_THRESHOLD;
  }

  isValidWithFare(fare: Fare) {
    // Compares ids, so a fare that came from another service matches if its `id` is in the list of
    // the same kind.
    const candidates = fare.isReturn() ? this.fares.returns : this.fares.singles;
    return candidates.some(({ id }) => id === fare.id);
  }

  isCancelledAtOrigin() {
    return this.journey.isCancelledAtOrigin();
  }

  isCancelledAtDestination() {
    return this.journey.isCancelledAtDestination();
  }

  isPartiallyCancelledAtOrigin() {
    return this.journey.isPartiallyCancelledAtOrigin();
  }

  isPartiallyCancelledAtDestination() {
    return this.journey.isPartiallyCancelledAtDestination();
  }

  isPartiallyCancelled() {
    return this.journey.isPartiallyCancelled();
  }

  isFullyCancelled() {
    return this.journey.isFullyCancelled();
  }
}
