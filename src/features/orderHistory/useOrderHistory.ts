import { useCallback, useEffect, useMemo, useState } from 'react';
import { useSession } from '@/services/session/useSession';
import { store } from '@/store/handle';
import { useDispatch, useSelector } from '@/store/hooks';
import {
  getOrderHistoryCurrentPage,
  getOrderHistoryHasNextPage,
  getOrderHistoryIsLoading,
  getOrderHistoryOrders,
} from './orderHistorySelectors';
import { dropOrdersHistory, loadNextPage, setInitialPage } from './orderHistorySlice';

/** Reads the past orders page by page while the screen is open. */
export const useOrderHistory = () => {
  const dispatch = useDispatch();
  const { customerId } = useSession();
  const held = useSelector(getOrderHistoryOrders);
  const currentPage = useSelector(getOrderHistoryCurrentPage);
  const hasNextPage = useSelector(getOrderHistoryHasNextPage);
  const isLoading = useSelector(getOrderHistoryIsLoading);
  const [unreadPage, setUnreadPage] = useState<number>();

  const readPage = useCallback(
    async (page: number) => {
      const { meta } = await (page === 1
        ? dispatch(setInitialPage({ customerId }))
        : dispatch(loadNextPage({ customerId, nextPage: page })));
      setUnreadPage(meta.requestStatus === 'rejected' ? page : undefined);
    },
    [dispatch, customerId],
  );

  useEffect(() => {
    readPage(1);
    return () => {
      dispatch(dropOrdersHistory());
    };
  }, [readPage, dispatch]);

  // A purchase made meanwhile moves an order from the end of one page to the next.
  const orders = useMemo(
    () => [...new Map(held.map((order) => [order.id, order])).values()],
    [held],
  );

  return {
    orders,
    isLoading,
    refresh: () => {
      if (!isLoading) {
        readPage(1);
      }
    },
    loadMore: () => {
      // The list may ask twice before it is drawn again.
      const isBusy = getOrderHistoryIsLoading(store.getState());
      if (hasNextPage && !isBusy && held.length > 0) {
        readPage(currentPage + 1);
      }
    },
    /** Reads the page that did not come, if there is one. */
    retry: unreadPage === undefined ? undefined : () => readPage(unreadPage),
  };
};
