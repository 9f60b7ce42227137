import { useMemo } from 'react';
import useSWR from 'swr';
import type { StationTypes } from '@/config/stations';
import type { GatewayError } from '@/services/gateway/gatewayError';
import { type StationCodes, selectStations } from './selectStations';
import { getNearestStations, getStations, type ListedStation } from './stationRequests';

export const MIN_SEARCH_LENGTH = 3;

/** Memoised by the codes' values, as callers may pass a new array on every render. */
const useSelectedStations = (
  stations: readonly ListedStation[] | undefined,
  excludeGroupStations?: boolean,
  includeSomeGroupStationNlcs?: StationCodes,
) => {
  const included = includeSomeGroupStationNlcs?.join();
  return useMemo(
    () => selectStations(stations, excludeGroupStations, included?.split(',')),
    [stations, excludeGroupStations, included],
  );
};

/** The stations that match a text of 3 or more characters; with `compact` the whole list. */
export const useStations = (
  search: string,
  excludeGroupStations?: boolean,
  excludeOtherTOCs?: boolean,
  type?: StationTypes,
  compact = false,
  delayrepay?: boolean,
  includeSomeGroupStationNlcs?: StationCodes,
) => {
  const isRead = compact || search.length >= MIN_SEARCH_LENGTH;
  const { data, error } = useSWR<readonly ListedStation[], GatewayError>(
    isRead ? ['stations/search', search, !!excludeOtherTOCs, type, compact, delayrepay] : null,
    () => getStations(search, excludeOtherTOCs, type, compact, delayrepay),
  );
  const stations = useSelectedStations(
    data,
    excludeGroupStations && !compact,
    includeSomeGroupStationNlcs,
  );
  return { stations, isLoading: !stations && !error, error };
};

/** The five stations nearest to a position; sends no request until there is one. */
export const useNearestStations = (
  latitude: number,
  longitude: number,
  excludeGroupStations?: boolean,
  excludeOtherTOCs?: boolean,
  includeSomeGroupStationNlcs?: StationCodes,
) => {
  const { data, error } = useSWR<readonly ListedStation[], GatewayError>(
    latitude && longitude ? ['stations/search', latitude, longitude, !!excludeOtherTOCs] : null,
    () => getNearestStations(latitude, longitude, excludeOtherTOCs),
  );
  const nearestStations = useSelectedStations(
    data,
    excludeGroupStations,
    includeSomeGroupStationNlcs,
  );
  return { nearestStations, isLoading: !nearestStations && !error, error };
};
