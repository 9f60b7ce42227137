import type { AdditionFailure } from '@/features/order/additionFailure';
import type { ServiceSelection } from '@/features/order/serviceSelection';
import type { ApiErrorResponse } from '@/model/journeyPlan/ApiErrorResponse';
import type { Search } from '@/model/journeyPlan/Search';
import type { Services } from '@/model/journeyPlan/Services';

export interface PointToPointState {
  readonly search: Search;
  readonly services: Services;
  readonly noEarlierResults: boolean;
  readonly isLaterAvailable: boolean;
  /** Null while the outward journeys are listed. */
  readonly outboundService: ServiceSelection | null;
  readonly returnService: ServiceSelection | null;
  /** How much less a return fare costs than the two singles, in pence. */
  readonly cheaperTicketDiff: number;
  /** The price of the two singles in pence. */
  readonly fullPrice: number;
  /** The back end's words about the last order, if it was refused. */
  readonly lastApiError: ApiErrorResponse;
  /** Null unless the last order failed. */
  readonly failureReason: AdditionFailure['reason'] | null;
  /** Whether the customer has left the Plan tab, or the results. */
  readonly isAway: boolean;
  /** When the back end last gave the list, in milliseconds. */
  readonly listedAt: number;
}

type SearchEvent<Type extends string> = { readonly type: Type; readonly search: Search };

interface OutboundEvent<Type extends string> {
  readonly type: Type;
  readonly outboundService: ServiceSelection;
}

interface ReturnEvent<Type extends string> {
  readonly type: Type;
  readonly returnService: ServiceSelection;
}

export type PointToPointEvent =
  | {
      readonly type:
        | 'RESET_TICKET_TYPE'
        | 'LATER_UNAVAILABLE'
        | 'LIST_SHOWN'
        | 'LIST_LEFT'
        | 'DISMISS_CHEAPER_MODAL'
        | 'ORDER_DISMISS_ERROR';
    }
  | SearchEvent<'SINGLE_SERVICES_REQUESTED'>
  | SearchEvent<'RETURN_SERVICES_REQUESTED'>
  | SearchEvent<'EARLIER_REQUESTED'>
  | SearchEvent<'LATER_REQUESTED'>
  | SearchEvent<'REALTIME_REQUESTED'>
  | SearchEvent<'EARLIER_RETURN_REQUESTED'>
  | SearchEvent<'LATER_RETURN_REQUESTED'>
  | OutboundEvent<'OUTBOUND_SERVICE_SELECTED'>
  | OutboundEvent<'OUTBOUND_SERVICE_ORDERED'>
  | OutboundEvent<'PURCHASE_CHEAPER_TICKET'>
  | ReturnEvent<'RETURN_SERVICE_ORDERED'>
  | (ReturnEvent<'RETURN_SERVICE_CHEAPER_DETECTED'> &
      Pick<PointToPointState, 'cheaperTicketDiff' | 'fullPrice'>);
