/*
 * Posts a search to the journey planner, times the request with a tracer and wraps the answer in
 * `Services` for the list. `searchServices` does the work and passes a failure on to its caller.
 * `fetchServices` calls it and turns a failure into an empty result, for callers that have no old
 * list to keep.
 */
import { Config } from '@/config/Config';
import { JourneyDirections, TimeTypes } from '@/config/journeyPlanner';
import type { ServiceSelection } from '@/features/order/serviceSelection';
import type { Search } from '@/model/journeyPlan/Search';
import { Services } from '@/model/journeyPlan/Services';
import { createPerfTracer } from '@/services/telemetry/performanceTracer';
import { getServices } from './requests';

export interface SearchInput {
  readonly search: Search;
  /** Once this is set, the return journeys are listed. */
  readonly outboundService: ServiceSelection | null;
  /** The event that started the search. */
  readonly event: { readonly type: string };
}

export interface SearchResult {
  readonly services: Services;
  readonly noEarlierResults: boolean;
  /** When they were found, in milliseconds; missing if the request failed. */
  readonly listedAt?: number;
}

const nameOf = (station: Search['origin']) => station?.name ?? station?.nlc ?? '';

/**
 * Counts the direction that is being listed: inward once an outbound service is chosen, outward
 * before that.
 */
const countListed = (services: Services, { search, outboundService }: SearchInput) =>
  services.getList(
    outboundService ? JourneyDirections.INWARD : JourneyDirections.OUTWARD,
    search.sortByDeparture ? TimeTypes.DEPART : TimeTypes.ARRIVE,
    outboundService?.fare,
  ).length;

/** Rejects if the request does. */
export const searchServices = async (input: SearchInput): Promise<SearchResult> => {
  const { search, event } = input;
  const tracer = createPerfTracer('jp_search_results');
  tracer.start({
    origin: nameOf(search.origin),
    destination: nameOf(search.destination),
    season: 'false',
    return: `${search.isReturn() || search.isOpenReturn()}`,
  });
  try {
    const body = search.getRequestBody(Config.appTenant);
    const services = new Services(await getServices(body));
    tracer.stop();
    // Fewer journeys than were asked for means that nothing earlier is left: with 5 asked for and
    // 3 listed, `noEarlierResults` is true. Events other than EARLIER_REQUESTED give false.
    return {
      services,
      noEarlierResults:
        event.type === 'EARLIER_REQUESTED' && countListed(services, input) < body.numJourneys,
      listedAt: Date.now(),
    };
  } catch (failure) {
    // A failed request must end the trace too.
    tracer.stop('error');
    throw failure;
  }
};

/** Never rejects: if the request fails, there are no services. */
export const fetchServices = async (input: SearchInput): Promise<SearchResult> => {
  try {
    return await searchServices(input);
  } catch {
    // Without `listedAt`, merging this result into a context keeps the time of the last real
    // answer.
    return { services: new Services(), noEarlierResults: true };
  }
};
