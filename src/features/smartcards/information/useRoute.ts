import useSWR from 'swr';
import { apiGateway } from '@/services/gateway/apiGateway';
import { toPathSegment } from '@/services/gateway/pathSegment';

interface RouteDescription {
  /** "." if there is nothing to say about the route. */
  readonly description: string;
}

export const getRoute = async (routeCode: string | number): Promise<RouteDescription> => {
  const { data } = await apiGateway.get(`/data/routes/${toPathSegment(routeCode)}`);
  return data.result;
};

/** By which way a ticket may be used. */
export const useRoute = (routeCode?: string | number) => {
  const { data, error } = useSWR(
    routeCode === undefined || routeCode === '' ? null : (['getRoute', routeCode] as const),
    ([, code]) => getRoute(code),
  );
  return { data, loading: !data && !error, error };
};
