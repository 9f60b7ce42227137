import { useDeparturesService } from '@/features/commonJourneys/useDeparturesService';
import { useServiceOutlook } from '@/features/commonJourneys/useServiceOutlook';
import type { Leg } from '@/model/journeyPlan/Leg';
import type { LiveCallingPoint, TimeText } from '@/model/live/records';
import { ServiceTime } from '@/model/ServiceTime';

/** Converts a London time to the UTC format of the outlook request; empty without a time. */
const toUtcText = (time: TimeText) => {
  const moment = time ? new ServiceTime(time) : undefined;
  return moment?.isValid ? moment.getISOString() : '';
};

const findStop = (stops: readonly LiveCallingPoint[] | undefined, crs: string | undefined) =>
  stops?.filter((stop) => stop.crs === crs).at(-1);

/** Live information about a planned train, and how full and well equipped it usually is. */
export const useLiveLeg = ({ id, origin, destination, serviceDetails }: Leg) => {
  const from = origin[0]?.station?.crs;
  const to = destination[0]?.station?.crs;
  const { departureService } = useDeparturesService(serviceDetails?.trainRid, id, true, false);
  const { data, loading } = useServiceOutlook(
    from,
    to,
    toUtcText(findStop(departureService?.locations, from)?.std),
    toUtcText(findStop(departureService?.locations, to)?.sta),
    id,
  );
  return { bulletin: departureService?.bulletin, outlook: data, isLoading: loading };
};
