import { useState } from 'react';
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

  return {
    ...wallet,
    /** A page that did not come is asked for again, so that no ticket is left out. */
    loadMore: () => (wallet.isError ? wallet.fetchTickets() : setPage(page + 1)),
    refresh: () => (page === 1 ? wallet.fetchTickets() : setPage(1)),
  };
};
