import { useStationCarParkingApcoaOperator } from './useStationCarParkingApcoaOperator';

/** Where parking can be bought on the web; not every operator of car parks offers that. */
export const useStationCarParking = (operator?: string) => {
  const { isApcoaOperator, getApcoaBuyParkingUrl } = useStationCarParkingApcoaOperator(operator);
  return { isBuyParkingAvailable: isApcoaOperator, getBuyParkingUrl: getApcoaBuyParkingUrl };
};
