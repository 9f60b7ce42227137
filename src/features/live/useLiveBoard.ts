import useSWR, { useSWRConfig } from 'swr';
import { useConfig } from '@/config/Config';
import { ServiceTime } from '@/model/ServiceTime';
import type { StationRecord } from '@/model/Station';
import type { GatewayError } from '@/services/gateway/gatewayError';
import { readLive } from '@/services/liveReads';
import { useFailureEvent } from '@/services/telemetry/useFailureEvent';
import { type LiveBoard, mergeArrivals, mergeDepartures } from './liveBoard';
import { getArrivals, getDepartures } from './requests';

interface Reading {
  readonly board: LiveBoard;
  readonly readAt: string;
}

const emptyBoard: LiveBoard = { departures: [] };

/**
 * Without a key, nothing is read. `stations` tells which boards are the same: each search has a key of
 * its own, but the newest answer holds for all of them.
 */
const useLiveBoard = (
  key: readonly unknown[] | null,
  stations: string,
  read: () => Promise<LiveBoard>,
) => {
  const { liveDeparturesArrivalsRefreshInterval } = useConfig();
  const { mutate: store } = useSWRConfig();
  const latestKey = ['latest-live-board', stations];
  const { data: latest } = useSWR<Reading>(latestKey, null);
  const { data, error, mutate } = useSWR<Reading, Partial<GatewayError>>(
    key,
    async () => {
      const reading = { board: await read(), readAt: ServiceTime.now().formatISOForAPI() };
      await store(latestKey, reading, { revalidate: false });
      return reading;
    },
    {
      ...readLive(liveDeparturesArrivalsRefreshInterval),
      // Only a read that fails shows that the phone is offline.
      refreshWhenOffline: true,
    },
  );
  useFailureEvent(error);
  const reading = data || error ? latest : undefined;
  return {
    board: reading?.board ?? emptyBoard,
    readAt: reading?.readAt,
    isLoading: key !== null && !data && !error,
    isError: error,
    /** What was asked for has not come; a board shown nevertheless is an older one. */
    hasFailed: Boolean(error) && !data,
    isOffline: Boolean(error) && error?.isNetworkReachable !== true,
    updateLiveDepartures: mutate,
  };
};

const isSameStation = (origin?: StationRecord, destination?: StationRecord) =>
  origin?.crs === destination?.crs;

/**
 * The trains that leave `origin`, read again from time to time. A new `refreshStamp` asks for them anew,
 * with `isLoading`.
 */
export const useDepartures = (
  origin?: StationRecord,
  destination?: StationRecord,
  refreshStamp = '',
  shouldFetch = true,
) => {
  const isRead = shouldFetch && origin?.crs && !isSameStation(origin, destination);
  const { board, ...state } = useLiveBoard(
    isRead ? ['live-departures', origin, destination ?? '', refreshStamp] : null,
    `from ${origin?.crs} to ${destination?.crs}`,
    () => getDepartures(origin, destination),
  );
  return {
    ...state,
    departuresResponse: { ...board, departures: mergeDepartures(board.departures ?? []) },
  };
};

/** The trains that arrive at `destination`, in the same way. */
export const useArrivals = (
  origin?: StationRecord,
  destination?: StationRecord,
  refreshStamp = '',
  shouldFetch = true,
) => {
  const isRead = shouldFetch && destination?.crs && !isSameStation(origin, destination);
  const { board, ...state } = useLiveBoard(
    // Not "live-arrivals": that is the key of a single train's arrivals.
    isRead ? ['live-arivals', origin ?? '', destination, refreshStamp] : null,
    `at ${destination?.crs} from ${origin?.crs}`,
    () => getArrivals(destination, origin),
  );
  return {
    ...state,
    departuresResponse: { ...board, departures: mergeArrivals(board.departures ?? []) },
  };
};
