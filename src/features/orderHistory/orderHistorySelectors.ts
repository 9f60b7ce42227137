import { createSelector } from '@reduxjs/toolkit';
import { isSameId } from '@/model/build';
import type { RootState } from '@/store/state';

type WithHistory = Pick<RootState, 'orderHistory'>;

export const getOrderHistoryOrders = ({ orderHistory }: WithHistory) => orderHistory.orders;

export const getOrderHistoryCurrentPage = ({ orderHistory }: WithHistory) =>
  orderHistory.currentPage;

export const getOrderHistoryHasNextPage = ({ orderHistory }: WithHistory) =>
  orderHistory.hasNextPage;

export const getOrderHistoryIsLoading = ({ orderHistory }: WithHistory) =>
  orderHistory.isOrderHistoryLoading;

const findOrder = createSelector(
  [getOrderHistoryOrders, (_state: WithHistory, orderId?: string) => orderId],
  (orders, orderId) => orders.find(({ id }) => isSameId(id, orderId)),
);

export const createGetOrderHistoryByIdSelector = (orderId?: string) => (state: WithHistory) =>
  findOrder(state, orderId);
