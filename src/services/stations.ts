import useSWR from 'swr';
import { resolveAllWith } from '@/model/build';
import { Station } from '@/model/Station';
import { apiGateway } from '@/services/gateway/apiGateway';

/** Loads a station by its CRS or NLC code. */
export const getStation = async (code?: string | null): Promise<object> => {
  if (!code) {
    return {};
  }
  const { data } = await apiGateway.get(`data/stations/${encodeURIComponent(code)}`);
  return { ...data.result };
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
