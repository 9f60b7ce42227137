import { confirmChange } from '@/services/gateway/confirmChange';
import { proveNewRecord } from '@/services/gateway/newRecord';
import { type FareRecord, isSameTicket } from './fareRecord';
import {
  deleteFavouriteTicket,
  type FavouriteTicket,
  getFavouriteTickets,
  postFavouriteTicket,
} from './requests';

export const addFavourite = (customerId: number, ticket: FareRecord) =>
  confirmChange(() => postFavouriteTicket(customerId, ticket), {
    read: () => getFavouriteTickets(customerId),
    ...proveNewRecord<FavouriteTicket>({
      isWanted: (favourite) => isSameTicket(favourite, ticket),
      getId: ({ id }) => id,
      remove: ({ id }) => removeFavourite(customerId, id),
    }),
    key: ['addFavourite', customerId, ticket],
  });

export const removeFavourite = (customerId: number, id: FavouriteTicket['id']) =>
  confirmChange(() => deleteFavouriteTicket(customerId, id), {
    read: () => getFavouriteTickets(customerId),
    isDone: (favourites) => favourites.every((favourite) => favourite.id !== id),
    doubtsRefusal: true,
    key: ['removeFavourite', customerId, id],
  });
