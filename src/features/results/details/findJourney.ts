import { JourneyDirections, TimeTypes } from '@/config/journeyPlanner';
import type { PointToPointState } from '@/features/results/search/pointToPointEvents';
import type { Service } from '@/model/journeyPlan/Service';

/** The latest version of the journey in the results, or the given one if there are no results. */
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
