import { createAsyncThunk, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { castDraft, type Draft } from 'immer';
import { isSameId } from '@/model/build';
import type { Order } from '@/model/order/Order';
import { getOrders } from './requests';

const PAGE_SIZE = 3;

type CustomerId = string | number | null | undefined;

export interface OrderHistoryState {
  /** The orders of all pages loaded so far. */
  readonly orders: readonly Order[];
  /** The last loaded page; 0 before the first. */
  readonly currentPage: number;
  readonly hasNextPage: boolean;
  readonly isOrderHistoryLoading: boolean;
}

const initialState: OrderHistoryState = {
  orders: [],
  currentPage: 0,
  hasNextPage: false,
  isOrderHistoryLoading: false,
};

type FirstPage = Pick<OrderHistoryState, 'orders' | 'hasNextPage'>;
type NextPage = FirstPage & { readonly page: number };

const noPage: NextPage = { orders: [], page: 1, hasNextPage: false };

export const setInitialPage = createAsyncThunk<
  FirstPage,
  { customerId: CustomerId },
  { rejectValue: NextPage }
>('orderHistory/setInitialPage', async ({ customerId }, { rejectWithValue }) => {
  try {
    const { orders, moreResultsAvailable } = await getOrders(customerId, 1, PAGE_SIZE, true);
    return { orders, hasNextPage: moreResultsAvailable };
  } catch {
    return rejectWithValue(noPage);
  }
});

export const loadNextPage = createAsyncThunk<
  NextPage,
  { customerId: CustomerId; nextPage: number },
  { rejectValue: NextPage }
>('orderHistory/loadNextPage', async ({ customerId, nextPage }, { rejectWithValue }) => {
  try {
    const { orders, moreResultsAvailable } = await getOrders(customerId, nextPage, PAGE_SIZE, true);
    return { orders, page: nextPage, hasNextPage: moreResultsAvailable };
  } catch {
    return rejectWithValue(noPage);
  }
});

type State = Draft<OrderHistoryState>;

const startLoading = (state: State) => {
  state.isOrderHistoryLoading = true;
};

/** Keeps the orders that are already listed. */
const endPaging = (state: State) => {
  state.currentPage = 1;
  state.hasNextPage = false;
  state.isOrderHistoryLoading = false;
};

const showFirstPage = (state: State, { payload }: PayloadAction<FirstPage>) => {
  state.orders = castDraft([...payload.orders]);
  state.currentPage = 1;
  state.hasNextPage = payload.hasNextPage;
  state.isOrderHistoryLoading = false;
};

const addPage = (state: State, { payload }: PayloadAction<NextPage>) => {
  state.orders.push(...castDraft([...payload.orders]));
  state.currentPage = payload.page;
  state.hasNextPage = payload.hasNextPage;
  state.isOrderHistoryLoading = false;
};

export const orderHistorySlice = createSlice({
  name: 'order-history',
  initialState,
  reducers: {
    setInitialPageAction: showFirstPage,
    setNextPagePageAction: addPage,
    dropOrdersHistoryAction: () => initialState,
    setLoadingAction: startLoading,
    updateOrder: (state, { payload: { order } }: PayloadAction<{ order: Order }>) => {
      state.orders = state.orders.map((held) =>
        isSameId(held.id, order.id) ? castDraft(order) : held,
      );
    },
  },
  extraReducers: (builder) => {
    builder
      .addCase(setInitialPage.pending, startLoading)
      .addCase(setInitialPage.fulfilled, showFirstPage)
      .addCase(setInitialPage.rejected, endPaging)
      .addCase(loadNextPage.pending, startLoading)
      .addCase(loadNextPage.fulfilled, addPage)
      .addCase(loadNextPage.rejected, endPaging);
  },
});

export const {
  setInitialPageAction,
  setNextPagePageAction,
  dropOrdersHistoryAction,
  setLoadingAction,
  updateOrder,
} = orderHistorySlice.actions;

export const dropOrdersHistory = () => dropOrdersHistoryAction();
