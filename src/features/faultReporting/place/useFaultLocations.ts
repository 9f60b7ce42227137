import useSWR from 'swr';
import { apiGateway } from '@/services/gateway/apiGateway';
import { toPathSegment } from '@/services/gateway/pathSegment';
import { isFaultLocation } from './faultLocations';

const getFaultLocations = async (crs: string) => {
  const { data } = await apiGateway.get(`/fault-report/locations/${toPathSegment(crs)}`);
  const locations: readonly string[] | undefined = data?.locations;
  if (!locations) {
    throw new Error('The answer names no locations');
  }
  return locations.filter(isFaultLocation);
};

/** The places of a station where a fault can be. */
export const useFaultLocations = (crs: string) => {
  const { data, error } = useSWR(crs ? (['getFaultLocations', crs] as const) : null, ([, code]) =>
    getFaultLocations(code),
  );
  return { locations: data, loading: !data && !error, error };
};
