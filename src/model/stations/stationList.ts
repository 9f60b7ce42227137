import entries from './stations.json';

export interface StationListEntry {
  readonly name: string;
  /** National location code; empty if unknown. */
  readonly nlc: string;
  /** Empty for anything but a station, such as a group of stations. */
  readonly crs: string;
}

/** All places of the national fares system; `scripts/buildStationList.js` generates the data. */
export const stations: readonly StationListEntry[] = entries.map((entry) => ({
  crs: entry.slice(0, 3).trim(),
  nlc: entry.slice(3, 7).trim(),
  name: entry.slice(7),
}));

/** If several entries share a code, the first one counts. */
const indexBy = (code: 'crs' | 'nlc') => {
  const index = new Map<string, StationListEntry>();
  for (const station of stations) {
    if (station[code] && !index.has(station[code])) {
      index.set(station[code], station);
    }
  }
  return index;
};

const stationsByCrs = indexBy('crs');
const stationsByNlc = indexBy('nlc');

export const getStationName = (crs: string) => stationsByCrs.get(crs);

export const getStationNameByNLC = (nlc: string) => stationsByNlc.get(nlc) ?? null;
