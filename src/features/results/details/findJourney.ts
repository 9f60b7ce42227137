import { JourneyDirections, TimeTypes } from '@/config/journeyPlanner';
import type { PointToPointState } from '@/features/results/search/pointToPointEvents';
import type { Service } from '@/model/journeyPlan/Service';

/** The journey of a service as the results list it now; where there are no results, as it was given. */
export const findJourney = (
  results: Pick<PointToPointState, 'services' | 'outboundService' | 'search'> | undefined,
  { journey }: Service,
) => {
  if (!results) {
    return journey;
  }
  const { services, outboundService, search } = results;
  return services
    .getList(
      outboundService ? JourneyDirections.INWARD : JourneyDirections.OUTWARD,
      search.sortByDeparture ? TimeTypes.DEPART : TimeTypes.ARRIVE,
    )
    .find((service) => service.journey.id === journey.id)?.journey;
};
