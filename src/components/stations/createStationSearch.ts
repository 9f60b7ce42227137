import type { ListedStation } from './stationRequests';
import { MIN_SEARCH_LENGTH } from './useStations';

const MAX_MATCHES = 15;

/**
 * Searches a fixed list by any part of the name or the beginning of the CRS. The list is prepared
 * once, so that each key press only compares texts.
 */
export const createStationSearch = (stations: readonly ListedStation[]) => {
  const entries = stations.map((station) => ({
    station,
    name: station.name?.toLowerCase() ?? '',
    crs: station.crs?.toLowerCase() ?? '',
  }));

  return (text: string, maxMatches = MAX_MATCHES) => {
    const matches: ListedStation[] = [];
    // Phones' keyboards put a blank behind a suggested word.
    const wanted = text.trim().toLowerCase();
    if (text.length < MIN_SEARCH_LENGTH || !wanted) {
      return matches;
    }
    for (const { station, name, crs } of entries) {
      if (matches.length === maxMatches) {
        break;
      }
      if (name.includes(wanted) || crs.startsWith(wanted)) {
        matches.push(station);
      }
    }
    return matches;
  };
};
