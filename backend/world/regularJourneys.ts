import { requireStation, type Station } from './stations';

/** A journey on one day with one train counts once. */
const LIMIT = 50;

export interface NewRegularJourney {
  readonly origin: Station;
  readonly destination: Station;
  /** "monday" ... */
  readonly daysOfWeek: readonly string[];
  /** "HH:mm" */
  readonly serviceTimes: readonly string[];
  readonly journeyType: string;
}

export interface RegularJourney extends NewRegularJourney {
  readonly journeyId: number;
}

const count = (journeys: readonly NewRegularJourney[]) =>
  journeys.reduce(
    (sum, { daysOfWeek, serviceTimes }) => sum + daysOfWeek.length * serviceTimes.length,
    0,
  );

/** The journeys for whose delays One Click Delay Repay claims. */
export class RegularJourneys {
  private readonly byCustomer = new Map<number, readonly RegularJourney[]>([
    [
      100003,
      [
        {
          journeyId: 8101,
          origin: requireStation('TON'),
          destination: requireStation('LBG'),
          daysOfWeek: ['monday', 'friday'],
          serviceTimes: ['07:34'],
          journeyType: 'weekday',
        },
      ],
    ],
  ]);

  constructor(private readonly newId: () => number) {}

  of(customerId: number) {
    return this.byCustomer.get(customerId) ?? [];
  }

  countLeft(customerId: number) {
    return LIMIT - count(this.of(customerId));
  }

  /** Adds a journey, or replaces the one with this id. Beyond the limit it does nothing. */
  save(customerId: number, journey: NewRegularJourney, journeyId = this.newId()) {
    const journeys = this.of(customerId);
    const saved = { ...journey, journeyId };
    const isKnown = journeys.some((one) => one.journeyId === journeyId);
    const next = isKnown
      ? journeys.map((one) => (one.journeyId === journeyId ? saved : one))
      : [...journeys, saved];
    const isWithinLimit = count(next) <= LIMIT;
    if (isWithinLimit) {
      this.byCustomer.set(customerId, next);
    }
    return isWithinLimit;
  }

  remove(customerId: number, journeyId: number) {
    const left = this.of(customerId).filter((one) => one.journeyId !== journeyId);
    this.byCustomer.set(customerId, left);
  }
}
