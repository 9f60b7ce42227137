import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { castDraft } from 'immer';
import type { AnalyticsPurchaseTrigger } from '@/config/analyticsNames';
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
  /** Set if another ticket, asked for earlier, may still come in and look like this one. */
  readonly isAmbiguous?: boolean;
}

/** A trip that the customer has put into the order. */
export interface ChosenTrip {
  /** By `describeTicket`. */
  readonly ticket: string;
  /** By `describeTrip`. */
  readonly trip: string;
  /** Set if the customer has taken it out again. */
  readonly isRemoved?: boolean;
}

/** The names of a trip's stations. */
export interface TripStations {
  readonly origin: string;
  readonly destination: string;
}

/** A trip that is taken out of the order, to be added again with seats. */
export interface ReplacedTrip extends TripStations {
  readonly id: string;
  /** By `describeTrip`. */
  readonly description: string;
  /** The ids of the trips that the order held before. */
  readonly tripIds: readonly string[];
  readonly isOpenReturn: boolean;
  readonly promoCode?: string;
  readonly trigger?: AnalyticsPurchaseTrigger;
}

export interface BasketState {
  readonly orderId: string | null;
  readonly deviceToken: string | null;
  /** In pence. */
  readonly totalPrice: number;
  readonly expiry: KeptTime | null;
  readonly lastActivity: KeptTime | null;
  readonly services: BasketServices;
  /** All that the order should hold; missing if that is unknown. */
  readonly chosenTrips?: readonly ChosenTrip[];
  /** Set until the back end has answered, also after a restart. */
  readonly unansweredTrip?: UnansweredTrip;
  /** Trips that are in the order after all, until the customer has been told. */
  readonly unexpectedTrips?: readonly TripStations[];
  /** Set until the trip is known to be in the order again, or lost; also after a restart. */
  readonly replacedTrip?: ReplacedTrip;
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
  chosenTrips: undefined,
  unansweredTrip: undefined,
  unexpectedTrips: undefined,
  replacedTrip: undefined,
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
    setChosenTrips: (state, { payload }: PayloadAction<readonly ChosenTrip[]>) => {
      state.chosenTrips = castDraft(payload);
    },
    setUnansweredTrip: (state, { payload }: PayloadAction<UnansweredTrip | undefined>) => {
      state.unansweredTrip = castDraft(payload);
    },
    setUnexpectedTrips: (
      state,
      { payload }: PayloadAction<readonly TripStations[] | undefined>,
    ) => {
      state.unexpectedTrips = castDraft(payload);
    },
    setReplacedTrip: (state, { payload }: PayloadAction<ReplacedTrip | undefined>) => {
      state.replacedTrip = castDraft(payload);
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
  setChosenTrips,
  setUnansweredTrip,
  setUnexpectedTrips,
  setReplacedTrip,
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
