import useSWR from 'swr';
import { getBestFares, getBestFaresPrices } from './requests';

const read = async (origin: string, limit: number) => {
  const destinations = await getBestFares(origin, limit);
  return destinations.length > 0
    ? getBestFaresPrices(
        origin,
        destinations.map(({ nlc }) => nlc),
      )
    : [];
};

/** The cheapest fares from a station. Nothing is read before there is one. */
export const useBestFares = (origin: string, limit: number) =>
  useSWR(origin ? ['best-fares', origin, limit] : null, () => read(origin, limit));
