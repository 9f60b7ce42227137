import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { castDraft } from 'immer';
import type { SelectedService } from '@/model/journeyPlan/SelectedService';
import type { Order } from '@/model/order/Order';
import type { ServiceTime } from '@/model/ServiceTime';

/** What the customer chose in the journey plan for one trip. */
export interface TripServices {
  readonly outboundService?: SelectedService | null;
  readonly returnService?: SelectedService | null;
  readonly isCheapest?: boolean;
}

/** By the trip's `id`, exactly as the back end writes it. */
export type BasketServices = Readonly<Record<string, TripServices>>;

/** The basket outlives a restart, after which its times are plain dates: `new ServiceTime(time)` reads both. */
export type KeptTime = ServiceTime | Date;

export interface BasketState {
  readonly orderId: string | null;
  readonly deviceToken: string | null;
  /** Pence. */
  readonly totalPrice: number;
  readonly expiry: KeptTime | null;
  readonly lastActivity: KeptTime | null;
  readonly services: BasketServices;
  readonly paidServices: BasketServices;
  readonly hasJustAddedToBasket: boolean;
}

const noBasket = {
  orderId: null,
  deviceToken: null,
  totalPrice: 0,
  expiry: null,
  services: {},
} as const;

const initialState: BasketState = {
  ...noBasket,
  lastActivity: null,
  paidServices: {},
  hasJustAddedToBasket: false,
};

const basketSlice = createSlice({
  name: 'basket',
  initialState,
  reducers: {
    setBasket: (
      state,
      { payload }: PayloadAction<Pick<Order, 'id' | 'deviceToken' | 'totalPrice' | 'expiry'>>,
    ) => {
      state.orderId = payload.id;
      state.deviceToken = payload.deviceToken;
      state.totalPrice = payload.totalPrice;
      state.expiry = payload.expiry;
    },
    setServices: (state, { payload }: PayloadAction<BasketServices>) => {
      Object.assign(state.services, payload);
    },
    setPaidServices: (state, { payload }: PayloadAction<Pick<BasketState, 'paidServices'>>) => {
      state.paidServices = castDraft({ ...payload.paidServices });
    },
    setLastActivity: (state, { payload }: PayloadAction<KeptTime | null>) => {
      state.lastActivity = payload;
    },
    setHasJustAddedToBasket: (state, { payload }: PayloadAction<boolean>) => {
      state.hasJustAddedToBasket = payload;
    },
    resetBasketState: (state) => {
      Object.assign(state, noBasket);
    },
  },
});

export const {
  setBasket,
  setServices,
  setPaidServices,
  setLastActivity,
  setHasJustAddedToBasket,
  resetBasketState,
} = basketSlice.actions;
export const basketReducer = basketSlice.reducer;

interface StateWithBasket {
  readonly basket: BasketState;
}

/** A new copy each time, as is that of `getLastActivity`: read them with `shallowEqual`. */
export const getBasket = ({ basket }: StateWithBasket) => ({ ...basket });

export const getLastActivity = ({ basket }: StateWithBasket) => ({
  lastActivity: basket.lastActivity,
});
