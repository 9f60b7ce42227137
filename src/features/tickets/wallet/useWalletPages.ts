import { useEffect, useMemo, useState } from 'react';
import { useSession } from '@/services/session/useSession';
import { useWalletTickets } from '../useWalletTickets';

interface WalletList {
  readonly expired: boolean;
  readonly isFocused: boolean;
  readonly orderId?: string;
}

/** A list of the wallet that grows page by page. */
export const useWalletPages = ({ expired, isFocused, orderId }: WalletList) => {
  const { customerId } = useSession();
  const [page, setPage] = useState(1);
  const wallet = useWalletTickets(customerId, expired, isFocused, page, orderId);

  const { heldTickets, pagination, isError } = wallet;

  // What was on the screen without a network stays there once the first page has come.
  const [shownCount, setShownCount] = useState(heldTickets.length);
  if (isError && shownCount < heldTickets.length) {
    setShownCount(heldTickets.length);
  }
  const count = Math.max(wallet.tickets.length, shownCount);
  const tickets = useMemo(() => heldTickets.slice(0, count), [heldTickets, count]);

  // New tickets come on the first page, which is read at each return. Meanwhile the list keeps its length.
  const [wasFocused, setWasFocused] = useState(isFocused);
  if (isFocused !== wasFocused) {
    setWasFocused(isFocused);
    setShownCount(tickets.length);
    setPage(1);
  }

  // The next page may only hold what the phone has shown from the beginning.
  const [wantedCount, setWantedCount] = useState(0);
  const isNextPageDue =
    pagination.moreResultsAvailable &&
    tickets.length < wantedCount &&
    !isError &&
    !wallet.isLoading;
  useEffect(() => {
    if (isNextPageDue) {
      setPage((latest) => latest + 1);
    }
  }, [isNextPageDue]);

  // The phone may show more pages than were read since the last return.
  const areAllShown =
    tickets.length === heldTickets.length &&
    pagination.totalCount > 0 &&
    tickets.length >= pagination.totalCount;

  return {
    ...wallet,
    tickets,
    pagination: {
      ...pagination,
      moreResultsAvailable: pagination.moreResultsAvailable && !areAllShown,
      totalCount: Math.max(pagination.totalCount || 0, tickets.length),
    },
    loadMore: () => {
      setWantedCount(tickets.length + 1);
      if (isError) {
        // A page that did not come is asked for again, so that no ticket is left out.
        wallet.fetchTickets();
      }
    },
    refresh: () => {
      setWantedCount(0);
      return page === 1 ? wallet.fetchTickets() : setPage(1);
    },
  };
};
