import type { OrderDetails } from '@/features/order/ordering';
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
  /** Why the last order was refused. */
  readonly lastApiError: ApiErrorResponse;
  /** The last order got no response, so the open order and its basket were left as they were. */
  readonly isOrderKept: boolean;
}

type SearchEvent<Type extends string> = { readonly type: Type; readonly search: Search };

/** With the open order, if there is one, and the customer, unless it is a guest. */
type OrderEvent<Type extends string, Chosen = unknown> = { readonly type: Type } & OrderDetails &
  Chosen;

interface ChosenOutbound {
  readonly outboundService: ServiceSelection;
}

interface ChosenReturn {
  readonly returnService: ServiceSelection;
}

export type PointToPointEvent =
  | { readonly type: 'RESET_TICKET_TYPE' | 'LATER_UNAVAILABLE' | 'ORDER_DISMISS_ERROR' }
  | SearchEvent<'SINGLE_SERVICES_REQUESTED'>
  | SearchEvent<'RETURN_SERVICES_REQUESTED'>
  | SearchEvent<'EARLIER_REQUESTED'>
  | SearchEvent<'LATER_REQUESTED'>
  | SearchEvent<'REALTIME_REQUESTED'>
  | SearchEvent<'EARLIER_RETURN_REQUESTED'>
  | SearchEvent<'LATER_RETURN_REQUESTED'>
  | OrderEvent<'OUTBOUND_SERVICE_SELECTED', ChosenOutbound>
  | OrderEvent<'OUTBOUND_SERVICE_ORDERED', ChosenOutbound>
  | OrderEvent<'RETURN_SERVICE_ORDERED', ChosenReturn>
  | OrderEvent<
      'RETURN_SERVICE_CHEAPER_DETECTED',
      ChosenReturn & Pick<PointToPointState, 'cheaperTicketDiff' | 'fullPrice'>
    >
  | OrderEvent<'DISMISS_CHEAPER_MODAL'>
  | OrderEvent<'PURCHASE_CHEAPER_TICKET', ChosenOutbound>;
