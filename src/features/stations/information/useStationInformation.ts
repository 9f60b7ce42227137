/*
 * Reads the information record of one station and shares it through SWR under a key that holds its
 * code. The fetch drops nulls from the answer before the model is built, and the hook stores the
 * moment of the read beside it.
 */
import useSWR from 'swr';
import { useConfig } from '@/config/Config';
import { ServiceTime } from '@/model/ServiceTime';
import { withoutNulls } from '@/model/withoutNulls';
import { apiGateway } from '@/services/gateway/apiGateway';
import { toPathSegment } from '@/services/gateway/pathSegment';
import { readLive } from '@/services/liveReads';
import { toStationInformation } from './StationInformation';

export const getStationInformation = async (crs: string) => {
  const { data } = await apiGateway.get(`station-information/${toPathSegment(crs)}`);
  return toStationInformation(withoutNulls(data));
};

/** A failure keeps the record from before. */
export const useStationInformation = (crs: string, shouldFetch = true) => {
  const { stationsRefreshInterval } = useConfig();
  const { data, error } = useSWR(
    // `['stations', crs]` is the station itself.
    shouldFetch ? (['station-information', crs] as const) : null,
    async ([, code]) => ({
      station: await getStationInformation(code),
      readAt: ServiceTime.now().formatISOForAPI(),
    }),
    readLive(stationsRefreshInterval),
  );
  // `loading` lasts until the first data or error, so it is also true while `shouldFetch` is false
  // and the null key keeps SWR from asking.
  return {
    data: { station: data?.station, readAt: data?.readAt },
    loading: !data && !error,
    error,
  };
};
