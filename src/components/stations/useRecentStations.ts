/*
 * Loads the stored stations and filters them for one field. The result is undefined until the read
 * ends, and stays so if nothing is stored or the first read fails.
 */
import { useEffect, useState } from 'react';
import { getRecentStations } from './recentStations';
import { type StationCodes, selectStations } from './selectStations';
import type { ListedStation } from './stationRequests';

/** The recent stations, read once when the component mounts. */
export const useRecentStations = (
  excludeGroupStations?: boolean,
  includeSomeGroupStationNlcs?: StationCodes,
) => {
  const [stations, setStations] = useState<readonly ListedStation[]>();
  // As a text, equal codes compare as equal, so a new array at each render does not start another
  // read.
  const included = includeSomeGroupStationNlcs?.join();

  useEffect(() => {
    getRecentStations().then(
      (recent) => setStations(selectStations(recent, excludeGroupStations, included?.split(','))),
      () => {},
    );
  }, [excludeGroupStations, included]);

  return stations;
};
