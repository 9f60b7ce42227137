import useSWR from 'swr';
import { useConfig } from '@/config/Config';
import { resolveAllWith } from '@/model/build';
import { Station } from '@/model/Station';
import { apiGateway } from '@/services/gateway/apiGateway';
import { toPathSegment } from '@/services/gateway/pathSegment';
import { readLive } from './liveReads';

/** Loads a station by its CRS or NLC code. */
export const getStation = async (code?: string | null): Promise<object> => {
  if (!code) {
    return {};
  }
  const { data } = await apiGateway.get(`data/stations/${toPathSegment(code)}`);
  return { ...data.result };
};

const readOnce = {
  revalidateIfStale: false,
  revalidateOnFocus: false,
  revalidateOnReconnect: false,
} as const;

/** Reads a station by its CRS or NLC code, and again from time to time unless `refresh` is false. */
export const useStation = (code: string, enabled = true, refresh = true) => {
  const { stationsRefreshInterval } = useConfig();
  const { data, error } = useSWR(
    enabled ? (['stations', code] as const) : null,
    async ([, id]) => new Station(await getStation(id)),
    refresh ? readLive(stationsRefreshInterval) : readOnce,
  );
  return { data, loading: !data && !error, error };
};

const readStations = async (codes: readonly string[]) =>
  resolveAllWith(Station)(await Promise.all(codes.map(getStation)));

/** A paused hook starts no request, but still takes the response to one that is running. */
export const usePreloadedStations = (codes?: readonly string[], isPaused = false) => {
  const key = codes?.length ? codes : null;
  useSWR(isPaused ? null : key, readStations);
  const { data, error } = useSWR<Station[] | undefined>(key, null);
  return { preloadedStations: data, error };
};
