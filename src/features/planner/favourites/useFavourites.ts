import { useState } from 'react';
import useSWR, { useSWRConfig } from 'swr';
import type { StationRecord } from '@/model/Station';
import { useSession } from '@/services/session/useSession';
import { getStation } from '@/services/stations';
import { useTicketTypes } from '../useTicketTypes';
import { removeFavourite } from './favouriteChanges';
import { type FavouriteTicket, getFavouriteTickets } from './requests';
import { useFavouriteTickets } from './useFavouriteTickets';

const readStations = (codes: readonly string[]): Promise<StationRecord[]> =>
  Promise.all(codes.map(getStation));

const getDistinct = (codes: readonly (string | undefined)[]) =>
  [...new Set(codes)].filter((code) => code !== undefined);

/** The favourite tickets, with the names behind their codes. */
export const useFavourites = () => {
  const { customerId } = useSession();
  const { mutate } = useSWRConfig();
  const { favouriteTickets, isLoading, isError, fetchFavouriteTickets } =
    useFavouriteTickets(customerId);
  const [removingId, setRemovingId] = useState<FavouriteTicket['id']>();

  const stationCodes = getDistinct(
    (favouriteTickets ?? []).flatMap(({ origin, destination }) => [origin, destination]),
  );
  const { data: stationsFromApi } = useSWR(
    stationCodes.length > 0 ? (['favourite-stations', stationCodes] as const) : null,
    ([, codes]) => readStations(codes),
    { keepPreviousData: true },
  );
  const { ticketTypes, isLoading: loadingTicketTypes } = useTicketTypes(
    favouriteTickets && getDistinct(favouriteTickets.map(({ ticketType }) => ticketType)),
  );

  /** Removes one at a time. Rejects when the removal or the reload of the list fails. */
  const remove = async (id: FavouriteTicket['id']) => {
    if (!customerId || removingId !== undefined) {
      return;
    }
    setRemovingId(id);
    try {
      await removeFavourite(customerId, id);
      // The hook's own `mutate` would give the list to whoever is signed in by now.
      await mutate(['favourites', customerId], getFavouriteTickets(customerId), {
        revalidate: false,
      });
    } finally {
      setRemovingId(undefined);
    }
  };

  return {
    favouriteTickets,
    loadingFavouriteTickets: isLoading,
    isUnread: Boolean(isError) && !favouriteTickets,
    fetchFavouriteTickets: () => fetchFavouriteTickets(),
    stationsFromApi,
    ticketTypes,
    loadingTicketTypes,
    removingId,
    removeFavourite: remove,
  };
};

export type Favourites = ReturnType<typeof useFavourites>;
