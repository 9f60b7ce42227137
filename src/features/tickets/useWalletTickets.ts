import { useMemo } from 'react';
import useSWR from 'swr';
import { isSameId } from '@/model/build';
import { ServiceTime } from '@/model/ServiceTime';
import { getCustomerId } from '@/services/session/sessionSlice';
import { useDispatch, useSelector } from '@/store/hooks';
import type { AppDispatch, RootState } from '@/store/state';
import { getOrderTickets } from './getOrderTickets';
import { holdFurtherPages } from './holdFurtherPages';
import { getWalletTickets } from './requests';
import { TicketWallet } from './TicketWallet';
import { getTickets, setExpiredTickets, setOrderTickets, setTickets } from './ticketsSlice';
import { addItems, type WalletItemRecord, type WalletPage } from './WalletPage';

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
const addPage = (held: WalletPage, answer: WalletPage, page: number): WalletPage =>
  page === 1 ? answer : { ...answer, result: addItems(held.result, answer.result) };

/** The phone can then show the tickets of a new order without a network, also before the wallet was opened. */
const holdOrderTickets =
  ({ result }: WalletPage) =>
  (dispatch: AppDispatch, getState: () => RootState) => {
    const held = getTickets(getState()).tickets;
    const renew = (item: WalletItemRecord) =>
      result.find(({ id }) => isSameId(id, item.id)) ?? item;
    const shown = held.result.map(renew);
    const others = addItems(result, held.further?.map(renew));
    const isShown = ({ id }: WalletItemRecord) => shown.some((item) => isSameId(item.id, id));
    dispatch(
      setTickets({ ...held, result: shown, further: others.filter((item) => !isShown(item)) }),
    );
  };

/** Does nothing once the customer has gone. */
const storePage =
  (customerId: number, name: ListName, answer: WalletPage, page: number) =>
  (dispatch: AppDispatch, getState: () => RootState) => {
    if (getCustomerId(getState()) === customerId) {
      const held = getTickets(getState())[name];
      const list = addPage(held, answer, page);
      const isMoreToHold = name !== 'orderTickets' && answer.pagination.moreResultsAvailable;
      const further = isMoreToHold ? addItems(held.result, held.further) : [];
      dispatch(setPage[name]({ ...list, further, readAt: ServiceTime.now().formatISOForAPI() }));
      if (isMoreToHold && name === 'tickets' && page === 1) {
        dispatch(holdFurtherPages(customerId, answer));
      }
      if (name === 'orderTickets') {
        dispatch(holdOrderTickets(answer));
      }
    }
  };

/** Reads all that the wallet holds of an order onto the phone. */
export const readOrderTickets =
  (customerId: number, orderId: string) =>
  async (dispatch: AppDispatch, getState: () => RootState) => {
    const { limit } = getTickets(getState()).tickets.pagination;
    const answer = await getOrderTickets(customerId, orderId, limit);
    dispatch(storePage(customerId, 'orderTickets', answer, 1));
    return answer;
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
  const { pagination, result, further, readAt } = useSelector((state) => getTickets(state)[name]);
  const limit = useSelector((state) => getTickets(state).tickets.pagination.limit);

  const { data, error, isValidating, mutate } = useSWR(
    customerId && focused
      ? (['wallet-tickets', customerId, expired, page, orderId] as const)
      : null,
    async ([, customer]) => {
      if (orderId) {
        return dispatch(readOrderTickets(customer, orderId));
      }
      const answer = await getWalletTickets(customer, { expired, page, limit });
      dispatch(storePage(customer, name, answer, page));
      return answer;
    },
    // A ticket just bought may be missing in the last answer, so each return reads anew.
    { dedupingInterval: 0 },
  );

  const heldTickets = useMemo(
    () => addItems(result, further).map((item) => new TicketWallet(item)),
    [result, further],
  );

  return {
    pagination,
    /** Undefined for a list that was never read. */
    readAt,
    tickets: useMemo(() => heldTickets.slice(0, result.length), [heldTickets, result]),
    /** Begins with `tickets`; what follows is of pages that were not asked for. */
    heldTickets,
    isLoading: isValidating || (!data && !error),
    isError: error,
    fetchTickets: () => mutate(),
  };
};
