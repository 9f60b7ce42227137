import type { ListedStation } from './stationRequests';

/** NLCs, as numbers or texts. */
export type StationCodes = readonly (number | string)[];

/**
 * With `excludeGroupStations`, leaves out groups of stations and places off the national network,
 * except those with the given NLCs.
 */
export const selectStations = <List extends readonly ListedStation[] | undefined>(
  stations: List,
  excludeGroupStations?: boolean,
  includeSomeGroupStationNlcs: StationCodes = [],
) => {
  if (!stations || !excludeGroupStations) {
    return stations;
  }
  const included = new Set(includeSomeGroupStationNlcs.map(Number));
  return stations.filter(
    ({ nlc, crs, categories }) =>
      included.has(Number(nlc)) || (crs && categories?.includes('NationalRail')),
  );
};
