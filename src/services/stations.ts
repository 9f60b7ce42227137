import useSWR from 'swr';
import { resolveAllWith } from '@/model/build';
import { Station } from '@/model/Station';
import { apiGateway } from '@/services/gateway/apiGateway';

/** The back end's record of a station, by CRS or NLC code. */
export const getStation = async (code?: string | null): Promise<object> => {
  if (!code) {
    return {};
  }
  const { data } = await apiGateway.get(`data/stations/${encodeURIComponent(code)}`);
  return { ...data.result };
};

const readStations = async (codes: readonly string[]) =>
  resolveAllWith(Station)(await Promise.all(codes.map(getStation)));

/** While paused no read begins, but an answer on its way is still taken. */
export const usePreloadedStations = (codes?: readonly string[], isPaused = false) => {
  const key = codes?.length ? codes : null;
  useSWR(isPaused ? null : key, readStations);
  const { data, error } = useSWR<Station[] | undefined>(key, null);
  return { preloadedStations: data, error };
};
