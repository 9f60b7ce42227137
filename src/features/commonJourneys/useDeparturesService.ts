import useSWR from 'swr';
import type { ServiceNotice } from '@/components/bulletins/bulletinRules';
import { useConfig } from '@/config/Config';
import type { LiveCallingPoint } from '@/model/live/records';
import { ServiceTime } from '@/model/ServiceTime';
import { withoutNulls } from '@/model/withoutNulls';
import { apiGateway } from '@/services/gateway/apiGateway';
import { toPathSegment } from '@/services/gateway/pathSegment';
import { readLive } from '@/services/liveReads';
import { useFailureEvent } from '@/services/telemetry/useFailureEvent';

/** A train as it runs today. */
export interface LiveTrain {
  /** The operator's full name. */
  readonly operator?: string;
  /** All stops, in running order. */
  readonly locations?: readonly LiveCallingPoint[];
  readonly bulletin?: ServiceNotice | null;
}

export const getDeparturesService = async (serviceId: string): Promise<LiveTrain> => {
  const { data } = await apiGateway.get(`/departure-boards/service/${toPathSegment(serviceId)}`);
  return withoutNulls(data);
};

interface Reading {
  readonly train: LiveTrain;
  readonly readAt: string;
}

/**
 * Requests nothing without a service id. Callers with the same id and `extraKey` share one record; a
 * failure keeps the record from before. Until the first answer, which may not come without a signal,
 * it is the one that another caller read last.
 */
export const useDeparturesService = (
  serviceId: string | undefined,
  extraKey: string | undefined,
  shouldFetch = true,
  refresh = true,
) => {
  const { stationsRefreshInterval } = useConfig();
  const { data: latest, mutate: setLatest } = useSWR<Reading>(
    shouldFetch && serviceId ? ['latest-departing-service', serviceId] : null,
    null,
  );
  const {
    data = latest,
    error,
    mutate,
  } = useSWR<Reading>(
    shouldFetch && serviceId ? ['departing-service', serviceId, extraKey] : null,
    async ([, id]: [string, string]) => ({
      train: await getDeparturesService(id),
      readAt: ServiceTime.now().formatISOForAPI(),
    }),
    {
      ...readLive(stationsRefreshInterval, refresh),
      onSuccess: (reading) => setLatest(reading, { revalidate: false }),
    },
  );

  useFailureEvent(error);

  return {
    departureService: data?.train,
    departureServiceReadAt: data?.readAt,
    departureServiceLoading: Boolean(serviceId) && data === undefined && !error,
    departureServiceError: error,
    readDepartureServiceAgain: () => mutate(),
  };
};
