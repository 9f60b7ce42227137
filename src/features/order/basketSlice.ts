import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { castDraft } from 'immer';
import type { SelectedService } from '@/model/journeyPlan/SelectedService';
import type { Order } from '@/model/order/Order';
import type { ServiceTime } from '@/model/ServiceTime';
import type { BasketTicket } from './basketTickets';

/** The services that the customer chose for one trip. */
export interface TripServices {
  readonly outboundService?: SelectedService | null;
  readonly returnService?: SelectedService | null;
  readonly isCheapest?: boolean;
}

/** Keyed by the trip's `id`. */
export type BasketServices = Readonly<Record<string, TripServices>>;

/** A basket restored after a restart has `Date`s for times: `new ServiceTime(time)` reads both. */
export type KeptTime = ServiceTime | Date;

export interface BasketState {
  readonly orderId: string | null;
  readonly deviceToken: string | null;
  /** In pence. */
  readonly totalPrice: number;
  readonly expiry: KeptTime | null;
  readonly lastActivity: KeptTime | null;
  readonly services: BasketServices;
  /** All that the customer has put into the order, and what may still come in; missing if that is unknown. */
  readonly tickets?: readonly BasketTicket[];
  /** The journey alerts that have been made for the order, as `createAlerts` names them. */
  readonly madeAlerts: readonly string[];
  readonly paidServices: BasketServices;
  readonly hasJustAddedToBasket: boolean;
}

const noBasket = {
  orderId: null,
  deviceToken: null,
  totalPrice: 0,
  expiry: null,
  services: {},
  tickets: undefined,
  madeAlerts: [],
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
    setTickets: (state, { payload }: PayloadAction<readonly BasketTicket[] | undefined>) => {
      state.tickets = castDraft(payload);
    },
    /** The customer is told of them now. */
    forgetSurprises: (state) => {
      for (const ticket of state.tickets ?? []) {
        ticket.surprise = undefined;
      }
    },
    noteMadeAlert: (state, { payload }: PayloadAction<string>) => {
      state.madeAlerts.push(payload);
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
  setTickets,
  forgetSurprises,
  noteMadeAlert,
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
