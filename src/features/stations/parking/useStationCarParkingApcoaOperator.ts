/*
 * Tells from the name of an operator whether parking is sold on the web, and builds the address
 * that searches for a station there.
 */
import { useConfig } from '@/config/Config';
import { CarParkingOperator } from '@/config/stations';

/** Null when the setting holds no whole address. */
const addStation = (address: string | undefined, stationName: string) => {
  try {
    const url = new URL(address ?? '');
    // Encodes the name and keeps a query already in the address: `Ashford International` adds
    // `location_search=Ashford+International`.
    url.searchParams.append('location_search', stationName);
    return url.href;
  } catch {
    return null;
  }
};

export const useStationCarParkingApcoaOperator = (operator?: string) => {
  const { carParkingApcoaLocationsUrl } = useConfig();
  const isApcoaOperator = Boolean(operator?.includes(CarParkingOperator.APCOA));
  return {
    isApcoaOperator,
    getApcoaBuyParkingUrl: (stationName: string) =>
      isApcoaOperator && stationName ? addStation(carParkingApcoaLocationsUrl, stationName) : null,
  };
};
