import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { castDraft } from 'immer';
import type { DeliveryOrder } from '@/model/order/DeliveryOrder';
import { Order } from '@/model/order/Order';
import type { OrderPromotionalDiscount } from '@/model/order/OrderPromotionalDiscount';
import type { TripOrder } from '@/model/order/TripOrder';

export interface OrderState {
  readonly orderId: string | null;
  readonly deviceToken: string | null;
  readonly delivery: DeliveryOrder | null;
  /** In pence. */
  readonly totalPrice: number;
  readonly trips: readonly TripOrder[];
  /** Marks a saved record as an order. */
  readonly stateId: 'Order';
  readonly paidOrder: Order;
  /** True during a card payment, when nothing may replace or clear the open order. */
  readonly isLocked: boolean;
  readonly promotionalDiscount?: OrderPromotionalDiscount | null;
}

const noOrder = {
  orderId: null,
  deviceToken: null,
  delivery: null,
  totalPrice: 0,
  trips: [],
  stateId: 'Order',
  promotionalDiscount: undefined,
} as const;

export const emptyOrderState: OrderState = { ...noOrder, paidOrder: new Order(), isLocked: false };

/** A missing `delivery` or `promotionalDiscount` keeps the earlier value; null clears it. */
export type OpenOrder = Pick<Order, 'id' | 'deviceToken' | 'totalPrice' | 'trips'> &
  Partial<Pick<OrderState, 'delivery' | 'promotionalDiscount'>>;

const orderSlice = createSlice({
  name: 'order',
  initialState: emptyOrderState,
  reducers: {
    setOrder: (state, { payload }: PayloadAction<OpenOrder>) => {
      if (state.isLocked) {
        return;
      }
      const { id, deviceToken, totalPrice, trips, delivery, promotionalDiscount } = payload;
      state.orderId = id;
      state.deviceToken = deviceToken;
      state.totalPrice = totalPrice;
      state.trips = castDraft(trips);
      state.stateId = 'Order';
      if (delivery !== undefined) {
        state.delivery = delivery;
      }
      if (promotionalDiscount !== undefined) {
        state.promotionalDiscount = promotionalDiscount;
      }
    },
    resetOrderState: (state) => {
      if (!state.isLocked) {
        Object.assign(state, noOrder);
      }
    },
    setPaidOrder: (state, { payload }: PayloadAction<Pick<OrderState, 'paidOrder'>>) => {
      state.paidOrder = castDraft(payload.paidOrder);
    },
    lockOrder: (state) => {
      state.isLocked = true;
    },
    unlockOrder: (state) => {
      state.isLocked = false;
    },
  },
});

export const { setOrder, resetOrderState, setPaidOrder, lockOrder, unlockOrder } =
  orderSlice.actions;
export const orderReducer = orderSlice.reducer;

interface StateWithOrder {
  readonly order: OrderState;
}

/** Returns a new object each time: select it with `shallowEqual`. */
export const getOrderState = ({ order }: StateWithOrder) => ({ ...order });

export const getOrderDeviceToken = ({ order }: StateWithOrder) => order.deviceToken;
