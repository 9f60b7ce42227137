import { createAction, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { castDraft, type Draft } from 'immer';
import type { FareOrder } from '@/model/order/FareOrder';
import type { Order } from '@/model/order/Order';
import type { TicketOrder } from '@/model/order/TicketOrder';
import type { Calculation } from '@/model/refunds/Calculation';
import {
  type RefundConfig,
  type RefundReason,
  RefundReasons,
  type UtnDetails,
} from './refundRecords';
import { getItsoOrderFare } from './seasonRefund';

export interface SelectedFare {
  readonly fare: FareOrder;
  readonly tickets: readonly TicketOrder[];
}

/** Keyed by fare id. */
type SelectedTickets = Readonly<Record<number, SelectedFare>>;

export interface RefundDetails {
  readonly order: Order | null;
  readonly config: RefundConfig | null;
  readonly calculations: readonly Calculation[];
  readonly utnDetails?: UtnDetails | null;
}

export interface RefundsState {
  readonly details: RefundDetails;
  readonly request: {
    /** The order whose refund is open. Answers for another one come too late. */
    readonly orderId: string | null;
    readonly note: string | null;
    readonly selectedTicketsByFares: SelectedTickets;
    /** The same for bus fares. */
    readonly plusBusTicketsByFares: SelectedTickets;
    readonly reason: RefundReason | null;
    /** The order is refunded as a season ticket. */
    readonly isSmartcard: boolean;
    /** The result of the last request, or null before the first. */
    readonly isRefunded: boolean | null;
    /**
     * The tickets of the last request if it had no answer and they did not look refunded
     * afterwards. Nothing more may be asked for until `checkRefund` has found out.
     */
    readonly unsettledTicketIds: readonly number[];
    /** The order as it was before its refund, to show what came back of each payment. */
    readonly refundedOrder: Order | null;
  };
  readonly loading: { readonly details: boolean; readonly refund: boolean };
  readonly error: { readonly details: string | null; readonly refund: string | null };
}

const initialState: RefundsState = {
  details: { order: null, config: null, calculations: [], utnDetails: null },
  request: {
    orderId: null,
    note: null,
    selectedTicketsByFares: {},
    plusBusTicketsByFares: {},
    reason: null,
    isSmartcard: false,
    isRefunded: null,
    unsettledTicketIds: [],
    refundedOrder: null,
  },
  loading: { details: false, refund: false },
  error: { details: null, refund: null },
};

export interface RefundFailure {
  readonly message: string;
  readonly unsettledTicketIds?: readonly number[];
  /** Then the customer can ask again once they are back: nothing was decided. */
  readonly hasSignInExpired?: boolean;
}

/** The steps of an operation on one order. The operation itself imports the slice. */
const orderSteps = <Argument, Result>(type: string) => {
  const step = <Payload>(name: string) =>
    createAction(`${type}/${name}`, (payload: Payload, arg: Argument) => ({
      payload,
      meta: { arg },
    }));
  return {
    type,
    pending: step<undefined>('pending'),
    fulfilled: step<Result>('fulfilled'),
    rejected: step<RefundFailure | undefined>('rejected'),
  };
};

export interface OfOrder {
  readonly orderId: string;
}

export interface OfRefund {
  readonly order: Order;
  readonly isItso: boolean;
}

export const fetchRefundDetailsSteps = orderSteps<OfOrder, RefundDetails>(
  'refunds/fetchRefundsDetails',
);
/** The result is the order after the refund, if it could be read. */
export const requestRefundSteps = orderSteps<OfRefund, Order | undefined>('refunds/requestRefund');

type State = Draft<RefundsState>;
type TicketChoice = PayloadAction<{ readonly fare: FareOrder; readonly ticket: TicketOrder }>;

const changeTickets = (
  { request }: State,
  fare: FareOrder,
  change: (tickets: readonly TicketOrder[]) => readonly TicketOrder[],
) => {
  const fareId = Number(fare.fareId);
  const lists = fare.isPlusBus()
    ? [request.selectedTicketsByFares, request.plusBusTicketsByFares]
    : [request.selectedTicketsByFares];
  for (const selected of lists as Record<number, SelectedTickets[number]>[]) {
    selected[fareId] = { fare, tickets: change(selected[fareId]?.tickets ?? []) };
  }
};

const addTicketTo = (state: State, { payload: { fare, ticket } }: TicketChoice) =>
  changeTickets(state, fare, (tickets) => [...tickets, ticket]);

/** Day tickets and season tickets have different reasons and fees. */
const fitReasonToTickets = ({ details, request }: State) => {
  const { reason } = request;
  const hasSeason = Object.values(request.selectedTicketsByFares as SelectedTickets).some(
    ({ fare, tickets }) => fare.isSeason() && tickets.length > 0,
  );
  if (reason?.isSeasonTicket === hasSeason) {
    return;
  }
  const isOfEitherKind = !reason && !hasSeason;
  request.reason =
    details.config?.reasons.find(
      ({ code, itso, isSeasonTicket }) =>
        !itso &&
        code === RefundReasons.UNUSED_TICKETS &&
        (isOfEitherKind || isSeasonTicket === hasSeason),
    ) ?? null;
};

/** The reason for a season ticket depends on whether any of it was used. */
const chooseFirstReason = ({ request }: State, { order, config, calculations }: RefundDetails) => {
  const wanted =
    (calculations[0]?.totalUsed ?? 0) > 0
      ? RefundReasons.PART_USED_TICKETS
      : RefundReasons.UNUSED_TICKETS;
  const hasSeason = (getItsoOrderFare(order)?.tickets.length ?? 0) > 0;
  const reason = hasSeason && config?.reasons.find(({ itso, code }) => itso && code === wanted);
  request.reason = castDraft(reason || null);
  request.isSmartcard = Boolean(reason);
};

export const refundsSlice = createSlice({
  name: 'refunds',
  initialState,
  reducers: {
    resetRefunds: () => initialState,
    addTicket: (state, action: TicketChoice) => {
      addTicketTo(state, action);
    },
    removeTicket: (state, { payload: { fare, ticket } }: TicketChoice) => {
      changeTickets(state, fare, (tickets) => tickets.filter(({ id }) => id !== ticket.id));
    },
    addTicketWithAppliedFee: (state, action: TicketChoice) => {
      addTicketTo(state, action);
      fitReasonToTickets(state);
    },
    changeReason: (state, { payload }: PayloadAction<RefundReason | null>) => {
      state.request.reason = payload;
    },
  },
  extraReducers: (builder) => {
    builder
      .addCase(fetchRefundDetailsSteps.pending, ({ loading, error, request }, { meta }) => {
        loading.details = true;
        error.details = null;
        request.orderId = meta.arg.orderId;
        request.isRefunded = null;
        request.unsettledTicketIds = [];
        request.refundedOrder = null;
        request.selectedTicketsByFares = {};
        request.plusBusTicketsByFares = {};
      })
      .addCase(fetchRefundDetailsSteps.fulfilled, (state, { payload, meta }) => {
        if (meta.arg.orderId !== state.request.orderId) {
          return;
        }
        chooseFirstReason(state, payload);
        state.loading.details = false;
        state.details = castDraft(payload);
      })
      .addCase(fetchRefundDetailsSteps.rejected, ({ loading, error, request }, action) => {
        if (action.meta.arg.orderId === request.orderId) {
          loading.details = false;
          error.details = action.payload?.message ?? error.details;
        }
      })
      .addCase(requestRefundSteps.pending, ({ loading, request }, { meta }) => {
        loading.refund = true;
        request.isSmartcard = meta.arg.isItso;
      })
      .addCase(requestRefundSteps.fulfilled, ({ loading, request, details }, action) => {
        const { order } = action.meta.arg;
        loading.refund = false;
        if (order.id === request.orderId) {
          request.isRefunded = true;
          request.unsettledTicketIds = [];
          request.refundedOrder = castDraft(order);
          details.order = action.payload ? castDraft(action.payload) : details.order;
        }
      })
      .addCase(requestRefundSteps.rejected, ({ loading, request, error }, { payload, meta }) => {
        loading.refund = false;
        if (meta.arg.order.id === request.orderId) {
          request.unsettledTicketIds = [...(payload?.unsettledTicketIds ?? [])];
          const isOpen = request.unsettledTicketIds.length > 0 || payload?.hasSignInExpired;
          request.isRefunded = isOpen ? null : false;
          error.refund = payload?.message ?? error.refund;
        }
      });
  },
});

export const { resetRefunds, addTicket, removeTicket, addTicketWithAppliedFee, changeReason } =
  refundsSlice.actions;
