import useSWR from 'swr';
import { Config } from '@/config/Config';
import { readLive } from '@/services/liveReads';
import { getRoutes, getTflRoutes } from './requests';

/** How the operator's routes run, while somebody looks. */
export const useRoutes = (isRead = true) => {
  const { data, error } = useSWR(
    isRead ? ['routes'] : null,
    getRoutes,
    readLive(Config.routesRefreshInterval),
  );
  return { routes: data, loading: !data && !error, error };
};

/** The same for the lines of London. */
export const useTflRoutes = (isRead = true) => {
  const { data, error } = useSWR(
    isRead ? ['tflRoutes'] : null,
    getTflRoutes,
    readLive(Config.tflRefreshInterval),
  );
  return { tflRoutes: data, loading: !data && !error, error };
};
