import useSWR from 'swr';
import type { TicketType } from '@/model/order/TicketType';
import { apiGateway } from '@/services/gateway/apiGateway';

export type TicketTypeRecord = Pick<TicketType, 'code' | 'name'>;

export const getTicketType = async (code: string): Promise<TicketTypeRecord | undefined> => {
  const { data } = await apiGateway.get(`data/ticket-types/${encodeURIComponent(code)}`);
  return data?.result;
};

const getTicketTypes = (codes: readonly string[]) =>
  Promise.all([...new Set(codes)].map(getTicketType));

/** Loads each ticket type once, and nothing until there are codes. */
export const useTicketTypes = (codes?: readonly string[] | null) => {
  const { data, error, isLoading, mutate } = useSWR(
    codes ? (['ticket-types', codes] as const) : null,
    ([, wanted]) => getTicketTypes(wanted),
  );
  return {
    ticketTypes: data,
    isLoading: isLoading && !error,
    isError: error,
    fetchTicketTypes: mutate,
  };
};
