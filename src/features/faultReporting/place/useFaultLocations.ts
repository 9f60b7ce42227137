import useSWR from 'swr';
import { fields } from '@/model/build';
import { apiGateway } from '@/services/gateway/apiGateway';
import { toPathSegment } from '@/services/gateway/pathSegment';
import { isFaultLocation } from './faultLocations';

const getFaultLocations = async (crs: string) => {
  const { data } = await apiGateway.get(`/fault-report/locations/${toPathSegment(crs)}`);
  return fields.strings(data.locations).filter(isFaultLocation);
};

/** The places of a station where a fault can be. */
export const useFaultLocations = (crs: string) => {
  const { data, error } = useSWR(crs ? (['getFaultLocations', crs] as const) : null, ([, code]) =>
    getFaultLocations(code),
  );
  return { locations: data, loading: !data && !error, error };
};
