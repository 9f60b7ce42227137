import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { castDraft, type Draft } from 'immer';
import type { FareOrder } from '@/model/order/FareOrder';
import type { Order } from '@/model/order/Order';
import type { TicketOrder } from '@/model/order/TicketOrder';
import { operationSteps } from '@/store/operationSteps';
import {
  type CalculationRecord,
  type RefundConfigRecord,
  type RefundReasonRecord,
  RefundReasons,
  type UtnDetailsRecord,
} from './refundRecords';
import { getItsoOrderFare } from './seasonRefund';

/** Keyed by fare id. */
type SelectedTickets = Readonly<
  Record<number, { readonly fare: FareOrder; readonly tickets: readonly TicketOrder[] }>
>;

export interface RefundDetails {
  readonly order: Order | null;
  readonly config: RefundConfigRecord | null;
  readonly calculations: readonly CalculationRecord[];
  readonly utnDetails?: UtnDetailsRecord | null;
}

export interface RefundsState {
  readonly details: RefundDetails;
  readonly request: {
    readonly note: string | null;
    readonly selectedTicketsByFares: SelectedTickets;
    /** The same for bus fares. */
    readonly plusBusTicketsByFares: SelectedTickets;
    readonly reason: RefundReasonRecord | null;
    /** The order is refunded as a season ticket. */
    readonly isSmartcard: boolean;
    /** The result of the last request, or null before the first. */
    readonly isRefunded: boolean | null;
  };
  readonly loading: { readonly details: boolean; readonly refund: boolean };
  readonly error: { readonly details: string | null; readonly refund: string | null };
}

const initialState: RefundsState = {
  details: { order: null, config: null, calculations: [], utnDetails: null },
  request: {
    note: null,
    selectedTicketsByFares: {},
    plusBusTicketsByFares: {},
    reason: null,
    isSmartcard: false,
    isRefunded: null,
  },
  loading: { details: false, refund: false },
  error: { details: null, refund: null },
};

interface Failure {
  readonly message: string;
}

export const fetchRefundDetailsSteps = operationSteps<RefundDetails, Failure>(
  'refunds/fetchRefundsDetails',
);
/** The result is the order after the refund. */
const requestRefundSteps = operationSteps<Order | undefined, Failure>('refunds/requestRefund');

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
  const seasonFare = getItsoOrderFare(order);
  if (!seasonFare) {
    request.reason = null;
    return;
  }
  const reasons = config?.reasons.filter(({ itso }) => itso) ?? [];
  if (seasonFare.tickets.length > 0 && reasons.length > 0) {
    const wanted =
      (calculations[0]?.totalUsed ?? 0) > 0
        ? RefundReasons.PART_USED_TICKETS
        : RefundReasons.UNUSED_TICKETS;
    request.reason = castDraft(reasons.find(({ code }) => code === wanted) ?? null);
    request.isSmartcard = true;
  }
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
    changeReason: (state, { payload }: PayloadAction<RefundReasonRecord | null>) => {
      state.request.reason = payload;
    },
  },
  extraReducers: (builder) => {
    builder
      .addCase(fetchRefundDetailsSteps.pending, ({ loading, error, request }) => {
        loading.details = true;
        error.details = null;
        request.isRefunded = null;
        request.selectedTicketsByFares = {};
        request.plusBusTicketsByFares = {};
      })
      .addCase(fetchRefundDetailsSteps.fulfilled, (state, { payload }) => {
        chooseFirstReason(state, payload);
        state.loading.details = false;
        state.details = castDraft(payload);
      })
      .addCase(fetchRefundDetailsSteps.rejected, ({ loading, error }, { payload }) => {
        loading.details = false;
        error.details = payload?.message ?? error.details;
      })
      .addCase(requestRefundSteps.pending, ({ loading }) => {
        loading.refund = true;
      })
      .addCase(requestRefundSteps.fulfilled, ({ loading, request, details }, { payload }) => {
        loading.refund = false;
        request.isRefunded = true;
        details.order = payload ? castDraft(payload) : details.order;
      })
      .addCase(requestRefundSteps.rejected, ({ loading, request, error }, { payload }) => {
        loading.refund = false;
        request.isRefunded = false;
        error.refund = payload?.message ?? error.refund;
      });
  },
});

export const { resetRefunds, addTicket, removeTicket, addTicketWithAppliedFee, changeReason } =
  refundsSlice.actions;
