import type { StationRecord } from '@/model/Station';
import { getStation, usePreloadedStations } from '@/services/stations';
import type { OCDRFavoriteJourney } from './requests';

/**
 * Reads the stations of a journey that is edited: the list may lack their CRS, which is needed to save it.
 * Returns a function that gives a station with its CRS, and asks for it again if need be.
 */
export const useSavedStations = (journey?: OCDRFavoriteJourney) => {
  const { preloadedStations } = usePreloadedStations(
    journey && [journey.origin, journey.destination].map(({ nlc = '' }) => nlc),
  );
  return async (station: StationRecord = {}): Promise<StationRecord> =>
    station.crs
      ? station
      : (preloadedStations?.find(({ nlc }) => nlc === station.nlc) ?? getStation(station.nlc));
};
