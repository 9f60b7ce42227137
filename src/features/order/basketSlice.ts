import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { castDraft } from 'immer';
import type { SelectedService } from '@/model/journeyPlan/SelectedService';
import type { Order } from '@/model/order/Order';
import type { ServiceTime } from '@/model/ServiceTime';

/** The services that the customer chose for one trip. */
export interface TripServices {
  readonly outboundService?: SelectedService | null;
  readonly returnService?: SelectedService | null;
  readonly isCheapest?: boolean;
}

/** Keyed by the trip's `id`, exactly as the back end writes it. */
export type BasketServices = Readonly<Record<string, TripServices>>;

/** A basket restored after a restart has `Date`s for times: `new ServiceTime(time)` reads both. */
export type KeptTime = ServiceTime | Date;

/** A trip that the back end was asked to add to the order. */
export interface UnansweredTrip {
  /** By `describeTicket`. */
  readonly ticket: string;
  /** The ids of the trips that the order held before. */
  readonly tripIds: readonly string[];
}

export interface BasketState {
  readonly orderId: string | null;
  readonly deviceToken: string | null;
  /** In pence. */
  readonly totalPrice: number;
  readonly expiry: KeptTime | null;
  readonly lastActivity: KeptTime | null;
  readonly services: BasketServices;
  /** Set until the back end has answered, also after a restart. */
  readonly unansweredTrip?: UnansweredTrip;
  readonly paidServices: BasketServices;
  readonly hasJustAddedToBasket: boolean;
}

const noBasket = {
  orderId: null,
  deviceToken: null,
  totalPrice: 0,
  expiry: null,
  services: {},
  unansweredTrip: undefined,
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
    setUnansweredTrip: (state, { payload }: PayloadAction<UnansweredTrip | undefined>) => {
      state.unansweredTrip = castDraft(payload);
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
  setUnansweredTrip,
  setPaidServices,
  setLastActivity,
  setHasJustAddedToBasket,
  resetBasketState,
} = basketSlice.actions;
export const basketReducer = basketSlice.reducer;

interface StateWithBasket {
  readonly basket: BasketState;
}

/** Returns a new object each time, as does `getLastActivity`: select both with `shallowEqual`. */
export const getBasket = ({ basket }: StateWithBasket) => ({ ...basket });

export const getLastActivity = ({ basket }: StateWithBasket) => ({
  lastActivity: basket.lastActivity,
});
