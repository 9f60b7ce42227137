import { WalletTicketStatus } from '@/config/orders';
import type { FareOrder } from '@/model/order/FareOrder';
import { ServiceTime } from '@/model/ServiceTime';
import type { TicketWallet } from '../TicketWallet';

const DELAY_REPAY_DAYS = 28;

const getDays = (later: ServiceTime, earlier: ServiceTime) => later.diff(earlier, 'days').days;

const getPeriod = (fare: FareOrder, secondFare: FareOrder | undefined) => {
  const validFrom = fare.getValidFromTime();
  const validTo = (secondFare ?? fare).getValidToTime();
  const returnArrival = fare.isOpenReturn()
    ? (secondFare?.getArrivalTime() ?? fare.returnJourney?.getArrivalTime())
    : undefined;
  return {
    validTo,
    start: returnArrival ? fare.getDepartureTime() : validFrom,
    end: returnArrival ?? validTo,
    isShort: Boolean(validFrom && validTo && getDays(validTo, validFrom) < 1),
  };
};

/**
 * What the card shows of a wallet item. `secondFare` is the way back of a return that was bought as two
 * singles. Undefined for an item without fares.
 */
export const describeWalletTicket = ({ fares }: Pick<TicketWallet, 'fares'>) => {
  const inOrder = [...fares].sort((one, other) => (one.fareId ?? 0) - (other.fareId ?? 0));
  const [fare = inOrder[0], secondFare] = inOrder.filter((one) => !one.isPlusBus());
  if (!fare) {
    return undefined;
  }
  const isOutwardExpired = fare.outwardJourney?.isExpired() ?? false;
  const inward = secondFare ? secondFare.outwardJourney : fare.returnJourney;
  return {
    fare,
    secondFare,
    plusBusFares: fares.filter((one) => one !== fare && one.isPlusBus()),
    isReturn: fare.isReturn() || secondFare !== undefined,
    isOutwardExpired,
    isReturnExpired: inward?.isExpired() ?? true,
    ...getPeriod(fare, secondFare),
  };
};

export type WalletTicketDetails = NonNullable<ReturnType<typeof describeWalletTicket>>;

/** The journey in the direction that the card shows. */
export const getShownJourney = (
  { fare, secondFare, isOutwardExpired, isReturnExpired }: WalletTicketDetails,
  isReturnShown: boolean,
) => {
  const shownFare = isReturnShown && secondFare ? secondFare : fare;
  const isWayBackOfFare = isReturnShown && !secondFare;
  const journey = isWayBackOfFare ? fare.returnJourney : shownFare.outwardJourney;
  return {
    shownFare,
    from: journey?.getOrigin() ?? (isWayBackOfFare ? fare.destination : shownFare.origin),
    to: journey?.getDestination() ?? (isWayBackOfFare ? fare.origin : shownFare.destination),
    departure: journey?.getDepartureTime(),
    arrival: journey?.getArrivalTime(),
    isExpired: isReturnShown ? isReturnExpired : isOutwardExpired,
  };
};

/** What the card's main button does. */
export type WalletAction = 'reorder' | 'loadAndView' | 'viewETicket';

export const getWalletAction = (
  { ticketState, smartTicketFlexiPassRemaining, eticketData }: TicketWallet,
  { fare }: Pick<WalletTicketDetails, 'fare'>,
  isETicketExpected: boolean,
): WalletAction | undefined => {
  if (ticketState === WalletTicketStatus.EXPIRED || ticketState === WalletTicketStatus.REFUNDED) {
    return fare.isAdvance() ? undefined : 'reorder';
  }
  if (smartTicketFlexiPassRemaining !== undefined) {
    return 'loadAndView';
  }
  return eticketData.length > 0 || isETicketExpected ? 'viewETicket' : undefined;
};

export type WalletOption =
  'orderDetails' | 'viewETicket' | 'refund' | 'delayRepay' | 'reorder' | 'amend';

/** Claims are taken for some weeks after the ticket was valid. */
export const isDelayRepayOpen = ({ outwardJourney }: FareOrder) =>
  outwardJourney?.validTo !== undefined &&
  getDays(outwardJourney.validTo, ServiceTime.now()) > -DELAY_REPAY_DAYS;

/** What the card offers below its main button, in the order shown. */
export const getWalletOptions = (
  { ticketState, eticketData }: TicketWallet,
  { fare }: Pick<WalletTicketDetails, 'fare'>,
  isDelayRepayEnabled: boolean,
): readonly WalletOption[] => {
  const isActive = ticketState === WalletTicketStatus.ACTIVE;
  const offers: readonly [WalletOption, boolean][] = [
    ['orderDetails', true],
    ['viewETicket', !isActive && eticketData.length > 0],
    ['refund', ticketState !== WalletTicketStatus.REFUNDED && fare.hasRefundableTickets()],
    ['delayRepay', isDelayRepayEnabled && isDelayRepayOpen(fare)],
    ['reorder', isActive && !fare.isAdvance()],
    ['amend', fare.isAdvance()],
  ];
  return offers.filter(([, isOffered]) => isOffered).map(([option]) => option);
};
