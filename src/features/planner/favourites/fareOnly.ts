import { fields } from '@/model/build';
import { Fare } from '@/model/journeyPlan/Fare';
import { apiGateway } from '@/services/gateway/apiGateway';

interface KnownFareQuery {
  /** NLC codes. */
  readonly origin?: string;
  readonly destination?: string;
  /** "yyyy-MM-dd"; both dates are the day of travel. */
  readonly outward: string;
  readonly return: string;
  readonly searchPreferences: {
    readonly routeCode?: string;
    readonly ticketTypes: readonly (string | undefined)[];
    readonly duration?: string;
  };
  readonly smartCard: boolean;
  readonly railcards: readonly string[];
}

export interface FareOnlyQuery extends KnownFareQuery {
  readonly adults: number;
  readonly children: number;
}

export interface SeasonFareOnlyQuery extends KnownFareQuery {
  /** True for an adult's ticket, false for a child's. */
  readonly adult: boolean;
}

const search = async (path: string, query: KnownFareQuery) => {
  // Errors without a result: there is no such fare on that day.
  const { data } = await apiGateway.post(path, query, { readsErrors: true });
  return fields.records(data.result).map((record) => new Fare(record));
};

/** Finds the fares for one day without searching for journeys. */
export const postFareOnly = (query: FareOnlyQuery) => search('jp/tickets/fare-only', query);

export const postSeasonFareOnly = (query: SeasonFareOnlyQuery) =>
  search('jp/season-tickets/fare-only', query);
