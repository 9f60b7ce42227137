import useSWR from 'swr';
import { JOURNEYS_UPDATE_DELAY_MS } from '@/config/journeys';
import type { StationStop } from '@/model/journeyPlan/StationStop';
import type { LiveCallingPoint } from '@/model/live/records';
import type { ServiceTime } from '@/model/ServiceTime';
import { getCallingPoints } from '@/services/callingPoints';
import { useDeparturesService } from '../useDeparturesService';
import type { FutureCallingPointsParameters } from './callingPointsParameters';

const toText = (time?: ServiceTime) => (time?.isValid ? time.formatISOForAPI() : undefined);

const toLivePoint = ({ station, platform, cancelled, time }: StationStop): LiveCallingPoint => {
  const scheduled = toText(time?.getTime(false));
  const expected = toText(time?.getTime());
  return {
    crs: station?.crs,
    locationName: station?.name,
    platform,
    isCancelled: cancelled,
    isDelayed: time?.delayed,
    sta: scheduled,
    std: scheduled,
    eta: expected,
    etd: expected,
  };
};

/** The stops of a leg's train: live ones or, until those are loaded, the planned ones. */
export const useLegStops = ({
  leg,
  journeyService,
  departureServiceId,
}: FutureCallingPointsParameters) => {
  const { departureService } = useDeparturesService(departureServiceId, leg.id);
  const { data: planned, error } = useSWR(
    ['getCallingPointsFromService', journeyService.journey.callingPoints] as const,
    ([, link]) => getCallingPoints(link),
    { refreshInterval: JOURNEYS_UPDATE_DELAY_MS },
  );
  return {
    stops: departureService?.locations ?? planned?.route[leg.id ?? '']?.map(toLivePoint),
    isFailed: Boolean(error),
  };
};
