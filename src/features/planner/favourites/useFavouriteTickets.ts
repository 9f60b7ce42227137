import useSWR from 'swr';
import { getFavouriteTickets } from './requests';

export const useFavouriteTickets = (customerId?: string | number | null) => {
  const { data, error, isLoading, mutate } = useSWR(
    customerId ? (['favourites', customerId] as const) : null,
    ([, id]) => getFavouriteTickets(id),
  );
  return {
    favouriteTickets: data,
    isLoading: isLoading && !error,
    isError: error,
    fetchFavouriteTickets: mutate,
  };
};
