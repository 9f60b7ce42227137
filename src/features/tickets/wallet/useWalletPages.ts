import { useMemo, useState } from 'react';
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

  return {
    ...wallet,
    tickets,
    pagination: {
      ...pagination,
      moreResultsAvailable:
        pagination.moreResultsAvailable && tickets.length < pagination.totalCount,
    },
    /** A page that did not come is asked for again, so that no ticket is left out. */
    loadMore: () => (isError ? wallet.fetchTickets() : setPage(page + 1)),
    refresh: () => (page === 1 ? wallet.fetchTickets() : setPage(1)),
  };
};
