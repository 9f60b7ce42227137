import { createSelector } from '@reduxjs/toolkit';
import type { MessageId } from '@/i18n/dictionary';
import { hasValidSelection } from './railcardRules';
import { combineCalculations, getPaymentDetails, summariseRefund } from './refundFigures';
import { chooseReasons, type ReasonOptions } from './refundReasons';
import type { RefundsState } from './refundsSlice';
import { getItsoOrderFare } from './seasonRefund';

interface State {
  readonly refunds: RefundsState;
}

export const getRefundDetails = ({ refunds }: State) => refunds.details;
export const getRefundDetailsLoading = ({ refunds }: State) => refunds.loading.details;
export const getRefundDetailsError = ({ refunds }: State) => refunds.error.details;
export const getRefundDetailsOrder = ({ refunds }: State) => refunds.details.order;
export const getRefundDetailsCalculations = ({ refunds }: State) => refunds.details.calculations;
export const getRefundRequestReason = ({ refunds }: State) => refunds.request.reason;
export const getRefundRequestIsSmartcard = ({ refunds }: State) => refunds.request.isSmartcard;
export const getRefundRequestIsRefunded = ({ refunds }: State) => refunds.request.isRefunded;
export const getRefundRequestLoading = ({ refunds }: State) => refunds.loading.refund;
export const getRefundRequestError = ({ refunds }: State) => refunds.error.refund;
export const getRefundRequestSelectedTicketsByFares = ({ refunds }: State) =>
  refunds.request.selectedTicketsByFares;
/** Whether nobody knows yet if the last request was accepted. */
export const getIsRefundUnsettled = ({ refunds }: State) =>
  refunds.request.unsettledTicketIds.length > 0;
/** The order as it was when the refund was asked for: a refund lowers the amounts of its payments. */
export const getOrderToRefund = ({ refunds }: State) =>
  refunds.request.refundedOrder ?? refunds.details.order;

/** In ascending order of the fares' ids. */
export const getRefundRequestSelectedFaresWithTickets = createSelector(
  [getRefundRequestSelectedTicketsByFares],
  (selected) => Object.values(selected),
);

export const getRefundRequestSelectedTickets = createSelector(
  [getRefundRequestSelectedFaresWithTickets],
  (fares) => fares.flatMap(({ tickets }) => tickets),
);

const getOfferedReasons = createSelector(
  [({ refunds }: State) => refunds.details.config, (_: State, options: ReasonOptions) => options],
  (config, options) => chooseReasons(config?.reasons ?? [], options),
);

export const createGetRefundUniqueReasonsSelector = (options: ReasonOptions) => (state: State) =>
  getOfferedReasons(state, options);

export const getRefundDetailsItsoOrderFare = createSelector(
  [getRefundDetailsOrder],
  getItsoOrderFare,
);

export const createGetRefundDetailsCalculationByTicketIdSelector =
  (ticketId?: number) => (state: State) =>
    getRefundDetailsCalculations(state).find((calculation) => calculation.ticketId === ticketId);

export const getRefundOrderPaymentDetails = createSelector(
  [getOrderToRefund],
  (order) => order && getPaymentDetails(order),
);

/** What the customer has to acknowledge before the refund of a season ticket. */
export const getItsoRefundCheckboxDetails = createSelector(
  [getRefundDetailsItsoOrderFare],
  (fare) => {
    if (!fare) {
      return null;
    }
    const { months, days } = fare.getOutwardValidityPeriodDuration();
    const isAnnual = months === 12 && days === 0;
    const isWithinGoldCardArea = [fare.origin, fare.destination].some(
      (station) => station?.gazetteer?.withinGoldcardArea,
    );
    return {
      isWMC: !isAnnual,
      isAnnual,
      shouldSurrenderGoldCard: isAnnual && isWithinGoldCardArea,
    };
  },
);

export const getRefundRequestSummary = createSelector(
  [
    getOrderToRefund,
    getRefundDetailsCalculations,
    getRefundRequestIsSmartcard,
    getRefundRequestSelectedTickets,
    getRefundRequestReason,
  ],
  (order, calculations, isSmartcard, tickets, reason) =>
    summariseRefund({
      order,
      used: combineCalculations(calculations, tickets),
      isSmartcard,
      tickets,
      reason,
    }),
);

export const getRefundRequest = createSelector(
  [
    ({ refunds }: State) => refunds.request.note,
    getRefundRequestReason,
    getRefundRequestSummary,
    getRefundRequestSelectedTickets,
  ],
  (note, reason, { amount, fee, bookingFee, voucherAmount }, selectedTickets) => ({
    reason,
    note,
    amount,
    administrationFee: fee,
    bookingFee,
    voucherAmount,
    selectedTickets,
  }),
);

export type RefundRequest = ReturnType<typeof getRefundRequest>;

export const getRefundValidationError = createSelector(
  [getRefundRequestSelectedTickets, getRefundRequestSummary],
  (tickets, { total }): MessageId | null => {
    if (tickets.length === 0) {
      return 'menuScreen.refunds.error.tickets';
    }
    return total > 0 ? null : 'menuScreen.refunds.error.total';
  },
);

export const getRefundIsValidRequest = createSelector(
  [
    getRefundValidationError,
    getRefundRequestReason,
    getRefundDetailsOrder,
    getRefundRequestSelectedFaresWithTickets,
  ],
  (error, reason, order, selection) =>
    error === null &&
    reason !== null &&
    order !== null &&
    reason.availableOnline() &&
    selection.every(
      ({ fare, tickets }) => tickets.length === 0 || reason.isApplicable(fare.getTicketTypeCode()),
    ) &&
    order.trips.every((trip) => hasValidSelection(trip, selection)),
);
