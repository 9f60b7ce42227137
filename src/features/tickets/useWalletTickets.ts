import { useEffect, useMemo } from 'react';
import useSWR from 'swr';
import { ServiceTime } from '@/model/ServiceTime';
import { getCustomerId } from '@/services/session/sessionSlice';
import { useDispatch, useSelector } from '@/store/hooks';
import type { AppDispatch, RootState } from '@/store/state';
import { getOrderTickets } from './getOrderTickets';
import { getWalletTickets } from './requests';
import { TicketWallet } from './TicketWallet';
import { getTickets, setExpiredTickets, setOrderTickets, setTickets } from './ticketsSlice';
import type { WalletPage } from './WalletPage';

const setPage = {
  tickets: setTickets,
  expiredTickets: setExpiredTickets,
  orderTickets: setOrderTickets,
};
type ListName = keyof typeof setPage;

const getListName = (expired: boolean, orderId: string | undefined): ListName => {
  if (orderId) {
    return 'orderTickets';
  }
  return expired ? 'expiredTickets' : 'tickets';
};

/** The first page replaces the list; each further one appends the items that the list lacks. */
const addPage = (held: WalletPage, answer: WalletPage, page: number): WalletPage => {
  if (page === 1) {
    return answer;
  }
  const heldIds = new Set(held.result.map(({ id }) => id));
  return {
    ...answer,
    result: [...held.result, ...answer.result.filter(({ id }) => !heldIds.has(id))],
  };
};

/** Does nothing once the customer has gone. */
const storePage =
  (customerId: number, name: ListName, answer: WalletPage, page: number) =>
  (dispatch: AppDispatch, getState: () => RootState) => {
    if (getCustomerId(getState()) === customerId) {
      const list = addPage(getTickets(getState())[name], answer, page);
      dispatch(setPage[name]({ ...list, readAt: ServiceTime.now().formatISOForAPI() }));
    }
  };

/**
 * One list of the customer's wallet, with all pages read so far. The screen asks for the next page by
 * `page`, which counts from 1. With an order's id the list holds that order's items only, and all of them.
 */
export const useWalletTickets = (
  customerId: number | null | undefined,
  expired: boolean,
  focused: boolean,
  page: number,
  orderId?: string,
) => {
  const dispatch = useDispatch();
  const name = getListName(expired, orderId);
  const { pagination, result, readAt } = useSelector((state) => getTickets(state)[name]);
  const limit = useSelector((state) => getTickets(state).tickets.pagination.limit);

  const { data, error, isValidating, mutate } = useSWR(
    customerId && focused
      ? (['wallet-tickets', customerId, expired, page, orderId] as const)
      : null,
    ([, customer]) =>
      orderId
        ? getOrderTickets(customer, orderId, limit)
        : getWalletTickets(customer, { expired, page, limit }),
  );

  useEffect(() => {
    if (customerId && data && !error && !isValidating) {
      dispatch(storePage(customerId, name, data, page));
    }
  }, [customerId, data, error, isValidating, name, page, dispatch]);

  return {
    pagination,
    /** Undefined for a list that was never read. */
    readAt,
    tickets: useMemo(() => result.map((item) => new TicketWallet(item)), [result]),
    isLoading: isValidating || (!data && !error),
    isError: error,
    fetchTickets: () => mutate(),
  };
};
