import useSWR from 'swr';
import { Config } from '@/config/Config';
import { ServiceTime } from '@/model/ServiceTime';
import { readLive } from '@/services/liveReads';
import { getRoutes, getTflRoutes } from './requests';

const readDated = async <Status>(read: () => Promise<readonly Status[]>) => ({
  statuses: await read(),
  readAt: ServiceTime.now().formatISOForAPI(),
});

/** How the operator's routes run, while somebody looks. */
export const useRoutes = (isRead = true) => {
  const { data, error } = useSWR(
    isRead ? ['routes'] : null,
    () => readDated(getRoutes),
    readLive(Config.routesRefreshInterval),
  );
  return { routes: data?.statuses, readAt: data?.readAt, loading: !data && !error, error };
};

/** The same for the lines of London. */
export const useTflRoutes = (isRead = true) => {
  const { data, error } = useSWR(
    isRead ? ['tflRoutes'] : null,
    () => readDated(getTflRoutes),
    readLive(Config.tflRefreshInterval),
  );
  return { tflRoutes: data?.statuses, readAt: data?.readAt, loading: !data && !error, error };
};
