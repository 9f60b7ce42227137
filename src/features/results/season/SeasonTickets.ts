import { produce } from 'immer';
import { construct, Model, resolveAllWith } from '@/model/build';
import { SeasonTicket } from './SeasonTicket';

const byPrice = (one: SeasonTicket, other: SeasonTicket) => one.getPrice() - other.getPrice();

const isSameSeason = (one: SeasonTicket, other: SeasonTicket) =>
  one.origin?.nlc === other.origin?.nlc &&
  one.destination?.nlc === other.destination?.nlc &&
  one.getRouteCode() === other.getRouteCode() &&
  one.isFlexi() === other.isFlexi() &&
  one.outwardValidity?.from === other.outwardValidity?.from &&
  one.outwardValidity?.until === other.outwardValidity?.until;

const withTwin = (fare: SeasonTicket, twin?: SeasonTicket) =>
  twin ? produce(fare, (copy) => Object.assign(copy, { ticketToCompareWith: twin })) : fare;

/** Makes one choice per key, in the order in which the keys first occur. */
const chooseAll = <Choice extends object>(
  choices: readonly (Choice | undefined)[],
  getKey: (choice: Choice) => string | undefined,
) => {
  const byKey = new Map<string | undefined, Choice & { selected: boolean }>();
  for (const choice of choices) {
    if (choice) {
      byKey.set(getKey(choice), { ...choice, selected: true });
    }
  }
  return [...byKey.values()];
};

/** The response to a season ticket search. */
export class SeasonTickets extends Model {
  readonly fares: readonly SeasonTicket[] = [];

  constructor(record?: object) {
    super();
    construct<SeasonTickets>(this, record, { fares: resolveAllWith(SeasonTicket) });
  }

  getFirstClassFares() {
    return this.fares.filter((fare) => fare.isFirstClass()).sort(byPrice);
  }

  /**
   * Sorts by price and pairs each standard fare with its first-class one. First-class fares without
   * a standard fare come last.
   */
  getFares() {
    const standard = this.fares.filter((fare) => !fare.isFirstClass()).sort(byPrice);
    const twins = new Map<SeasonTicket, SeasonTicket>();
    const unpaired = this.getFirstClassFares().filter((fare) => {
      const match = standard.find((candidate) => isSameSeason(candidate, fare));
      if (match) {
        twins.set(match, fare);
      }
      return !match;
    });
    return [...standard.map((fare) => withTwin(fare, twins.get(fare))), ...unpaired];
  }

  hasFlexiFares() {
    return this.fares.some((fare) => fare.isFlexi());
  }

  getCheapestFirstClass() {
    return this.getFirstClassFares().at(0);
  }

  getRoutes() {
    return chooseAll(
      this.getFares().map(({ route }) => route),
      ({ code }) => code,
    );
  }

  getDurations() {
    return chooseAll(
      this.getFares().map(({ ticketType }) => ticketType),
      ({ name }) => name,
    );
  }
}
