import { type RefundReason, RefundReasons } from './refundRecords';

export interface ReasonOptions {
  readonly hasSeasonTrip: boolean;
  /** Whether the brand offers reasons of their own for e-tickets. */
  readonly isHVL: boolean;
  readonly isETicketOrder: boolean;
  readonly enableETicketRefundAdminFee?: boolean;
  readonly enableDayTicketsAdminFee?: boolean;
}

const isOfSeason = ({ code, isSeasonTicket }: RefundReason) =>
  code === RefundReasons.UNUSED_TICKETS && isSeasonTicket;

/** The reasons to choose from, with the fees that the brand takes. */
export const chooseReasons = (
  reasons: readonly RefundReason[],
  {
    hasSeasonTrip,
    isHVL,
    isETicketOrder,
    enableETicketRefundAdminFee,
    enableDayTicketsAdminFee,
  }: ReasonOptions,
) => {
  const isFreeETicket = isHVL && isETicketOrder && !enableETicketRefundAdminFee;
  const offered = reasons
    .filter(({ itso, isEticket }) => !itso && (!isHVL || isEticket === isETicketOrder))
    .map((reason) => (isFreeETicket ? reason.setFee(0) : reason))
    .map((reason) => (isOfSeason(reason) ? reason.setHidden(true) : reason));
  return enableDayTicketsAdminFee || !hasSeasonTrip
    ? offered.filter(({ isHidden }) => !isHidden)
    : offered.map((reason) => reason.setFee(0));
};
