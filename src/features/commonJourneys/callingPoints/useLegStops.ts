import { useMemo } from 'react';
import useSWR from 'swr';
import { JOURNEYS_UPDATE_DELAY_MS } from '@/config/journeys';
import { parseLocations } from '@/model/live/plannedLegs';
import { getCallingPoints } from '@/services/callingPoints';
import { readLive } from '@/services/liveReads';
import { useDeparturesService } from '../useDeparturesService';
import type { FutureCallingPointsParameters } from './callingPointsParameters';

/** The stops of a leg's train: live ones or, until those are loaded, the planned ones. */
export const useLegStops = ({
  leg,
  journeyService: { journey },
  departureServiceId,
}: FutureCallingPointsParameters) => {
  const [origin] = leg.origin;
  const [destination] = leg.destination;
  const { departureService, departureServiceReadAt } = useDeparturesService(
    departureServiceId,
    [
      origin?.station?.crs,
      destination?.station?.crs,
      origin?.time?.scheduledTime,
      departureServiceId,
    ].join(''),
  );
  const { data, error } = useSWR(
    ['getCallingPointsFromService', journey.callingPoints] as const,
    ([, link]) => getCallingPoints(link),
    readLive(JOURNEYS_UPDATE_DELAY_MS),
  );
  const planned = useMemo(
    () => data && parseLocations(data.getRoute(leg), leg).locations,
    [data, leg],
  );
  const live = departureService?.locations;
  return live?.length
    ? { stops: live, readAt: departureServiceReadAt, isFailed: false }
    : { stops: planned, isFailed: Boolean(error) };
};
