import useSWR, { type SWRConfiguration } from 'swr';
import { useConfig } from '@/config/Config';
import type { GatewayError } from '@/services/gateway/gatewayError';
import { readLive } from '@/services/liveReads';
import { useFailureEvent } from '@/services/telemetry/useFailureEvent';
import {
  getArrivalsDepartureBoard,
  getDeparturesDepartureBoard,
  type ServiceBoard,
} from './serviceBoards';

type Key = [name: string, at: string, other: string, rid: string];
type Options = SWRConfiguration<ServiceBoard, GatewayError>;

/** Reads nothing until the train and both stations are known. */
const useServiceBoard = (
  [name, at, other, rid]: [string, string?, string?, string?],
  read: typeof getDeparturesDepartureBoard,
  enabled: boolean,
  options?: Options,
) => {
  const { liveDeparturesArrivalsRefreshInterval } = useConfig();
  const key: Key | null = enabled && at && other && rid ? [name, at, other, rid] : null;
  const { data, error, mutate } = useSWR<ServiceBoard, GatewayError, Key | null>(
    key,
    ([, ...ride]: Key) => read(...ride),
    { ...readLive(liveDeparturesArrivalsRefreshInterval), ...options },
  );

  useFailureEvent(error);

  return {
    departureBoard: data,
    isLoading: key !== null && data === undefined && !error,
    error,
    updateLiveDepartures: () => mutate(),
  };
};

export const useDeparturesDepartureBoards = (
  at?: string,
  to?: string,
  rid?: string,
  enabled = true,
) => useServiceBoard(['live-departures', at, to, rid], getDeparturesDepartureBoard, enabled);

export const useArrivalsDepartureBoards = (
  at?: string,
  from?: string,
  rid?: string,
  shouldFetch = true,
) => useServiceBoard(['live-arrivals', at, from, rid], getArrivalsDepartureBoard, shouldFetch);

/** For the tracked journey on Home. */
export const useTMJDeparturesDepartureBoards = (
  at: string,
  to: string,
  rid: string,
  enabled: boolean,
  options: Options,
) =>
  useServiceBoard(['tmj-departures', at, to, rid], getDeparturesDepartureBoard, enabled, options);
