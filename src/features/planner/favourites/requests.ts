import { FAFOURITE_TICKETS_FLEXI_TYPE } from '@/config/seasonTickets';
import { construct, fields } from '@/model/build';
import { apiGateway } from '@/services/gateway/apiGateway';
import type { FareRecord } from './fareRecord';

export type FavouriteTicket = FareRecord & { readonly id: string | number };
type CustomerId = string | number;

const TIMEOUT_MS = 5000;

const getPath = (customerId: CustomerId) =>
  `/favourite-ticket/customer/${encodeURIComponent(customerId)}/one-click`;

/** Newest first. */
export const getFavouriteTickets = async (
  customerId?: CustomerId | null,
): Promise<FavouriteTicket[]> => {
  if (!customerId) {
    return [];
  }
  const { data } = await apiGateway.get(getPath(customerId));
  return fields
    .records<FavouriteTicket>(data.result)
    .map((ticket) => ({
      ...construct<FavouriteTicket>({ ...ticket, railcards: [] }, ticket, {
        origin: fields.string,
        destination: fields.string,
        route: fields.string,
        railcards: fields.strings,
      }),
      isFlexi: ticket.ticketType === FAFOURITE_TICKETS_FLEXI_TYPE,
    }))
    .reverse();
};

export const postFavouriteTicket = async (customerId: CustomerId, ticket: FareRecord) => {
  const { data } = await apiGateway.post(getPath(customerId), ticket, { timeout: TIMEOUT_MS });
  return data;
};

export const deleteFavouriteTicket = async (customerId: CustomerId, id: FavouriteTicket['id']) => {
  const { data } = await apiGateway.delete(`${getPath(customerId)}/${encodeURIComponent(id)}`, {
    timeout: TIMEOUT_MS,
  });
  return data.result;
};
