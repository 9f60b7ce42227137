import { useMemo } from 'react';
import { TicketTypes, TimeTypes } from '@/config/journeyPlanner';
import type { Service } from '@/model/journeyPlan/Service';
import { useCheapestService } from './fares/cheapestFares';
import type { SearchState } from './search/useSearch';

const findFastest = (services: readonly Service[]) => {
  const minutesOf = ({ journey }: Service) =>
    journey.getTripDurationInMinutes() ?? Number.POSITIVE_INFINITY;
  return services
    .filter((service) => !service.isCancelled() && !service.journey.hasBusReplacement())
    .reduce<Service | undefined>(
      (fastest, service) =>
        fastest && minutesOf(fastest) <= minutesOf(service) ? fastest : service,
      undefined,
    );
};

const findCheapestInwardPrice = (services: readonly Service[]) => {
  const prices = services
    .map((service) => service.getCheapestInwardSinglePrice())
    .filter((price) => price !== undefined);
  return prices.length > 0 ? Math.min(...prices) : undefined;
};

/**
 * The services in the direction being chosen, and the values that their cards are compared with.
 */
export const useServiceList = ({
  planner: { ticketType },
  services,
  direction,
  outboundService,
  search: { sortByDeparture },
}: SearchState) => {
  const outwardFare = outboundService?.fare;
  const listed = useMemo(
    () =>
      services.getList(
        direction,
        sortByDeparture ? TimeTypes.DEPART : TimeTypes.ARRIVE,
        outwardFare,
      ),
    [services, direction, sortByDeparture, outwardFare],
  );
  const fastest = useMemo(() => findFastest(listed), [listed]);
  const cheapestInwardPrice = useMemo(() => findCheapestInwardPrice(services.inward), [services]);
  const [cheapestPrice = 0] = useCheapestService(outwardFare, services, direction);

  const isReturn = ticketType === TicketTypes.RETURN;
  const oysterPrice = services.getOysterTotalPrice(
    isReturn || ticketType === TicketTypes.OPEN_RETURN,
  );
  return {
    listed,
    fastest,
    isReturn,
    cheapestInwardPrice,
    cheapestPrice,
    oysterPrice,
    isOysterCheaper: oysterPrice < cheapestPrice,
  };
};

export type ServiceListState = ReturnType<typeof useServiceList>;
